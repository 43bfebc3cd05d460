// Maximum lengths of texts that other members see, in characters. The backend refuses longer ones.

export const LONGEST_NAME = 50;
export const LONGEST_POST = 10_000;
export const LONGEST_MESSAGE = 5000;
