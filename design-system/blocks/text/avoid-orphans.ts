const NO_BREAK_SPACE = '\u00A0';

/** Keeps the last two words of a text on one line, if it has more than three words. */
export const AvoidOrphans = (text: string) =>
  text.split(' ').length <= 3 ? text : text.replace(/[^\S\r\n]+(?=\S+$)/, NO_BREAK_SPACE);
