/** British texts of the first load; most families have none. */
export const britishStartTexts = {};
