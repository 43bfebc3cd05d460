/** Foods that the developer tools open. The local backend has them, too. */
export const sampleFoodIds = {
  scored: '60aa7eb7-0e69-49cd-9661-8e578c289ecc',
  unscored: '25c7c485-bf4b-49ab-a449-6aa931f75bb7',
} as const;
