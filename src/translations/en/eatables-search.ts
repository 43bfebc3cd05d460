export const eatablesSearch = {
  'eatables-search': { errors: { generic: 'The search didn’t work. Please try again' } },
};
