import type { UserProgram } from '../rules/program-progress.ts';
import { collection } from './collection.ts';

export const userPrograms = collection<UserProgram>('user_program', ['username']);
