// What others are sent, in letters. The backend refuses more.

export const LONGEST_NAME = 50;
export const LONGEST_POST = 10_000;
export const LONGEST_MESSAGE = 5000;
