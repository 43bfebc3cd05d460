// One @, no spaces, and a domain with a dot. Only an email to the address can show whether it exists.
const EMAIL_ADDRESS = /^[^\s@]+@[^\s@.]+(?:\.[^\s@.]+)+$/;

export const isEmailAddress = (text: string) => EMAIL_ADDRESS.test(text);
