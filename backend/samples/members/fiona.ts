import type { Sample } from '../sample-members.ts';

export const fiona: Sample = {
  username: 'fiona',
  firstName: 'Fiona',
  about: 'free, first day',
  role: 'FREE',
};
