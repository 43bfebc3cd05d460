// One @, no blanks, and a domain with a dot: whether it exists, only a mail to it can tell.
const EMAIL_ADDRESS = /^[^\s@]+@[^\s@.]+(?:\.[^\s@.]+)+$/;

export const isEmailAddress = (text: string) => EMAIL_ADDRESS.test(text);
