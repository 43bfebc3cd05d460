import { collection } from './collection.ts';

/** A member's answers to one form. */
export interface FormResponse {
  id: string;
  username: string;
  formId: string;
  completedAt: string;
  answers: { id: string; answerNumeric?: number }[];
}

export const formResponses = collection<FormResponse>('form_response', ['username']);
