/** From the size of a button to the measures of the theme's controls. */
export const controlSizes = { S: 'small', M: 'medium', L: 'large' } as const;
