/** A number from 0 to 1 that is always the same for the same text: what a laboratory would measure. */
export function measure(text: string): number {
  let hash = 2166136261;
  for (const character of text) hash = Math.imul(hash ^ character.charCodeAt(0), 16777619);
  // The last characters alone would change little: this spreads them over the whole number.
  hash = Math.imul(hash ^ (hash >>> 15), 2246822507);
  return ((hash ^ (hash >>> 13)) >>> 0) / 2 ** 32;
}
