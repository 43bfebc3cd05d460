import { collection } from './collection.ts';

export interface Incident {
  id: string;
  name: string;
  message: string;
  updatedAt: string;
}

export const incidents = collection<Incident>('incident');
