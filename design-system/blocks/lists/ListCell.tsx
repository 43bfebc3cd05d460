/** A phone reads rows by where they stand. */
export const ListCell = undefined;
