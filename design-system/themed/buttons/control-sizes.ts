/** Names of the button sizes in the theme's `spacing`. */
export const controlSizes = { S: 'small', M: 'medium', L: 'large' } as const;
