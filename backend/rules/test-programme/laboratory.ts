/** Returns a number from 0 to 1 that depends only on the text. It replaces a laboratory's measurement. */
export function measure(text: string): number {
  let hash = 2166136261;
  for (const character of text) hash = Math.imul(hash ^ character.charCodeAt(0), 16777619);
  // Without this, texts that differ only in their last characters would give similar numbers.
  hash = Math.imul(hash ^ (hash >>> 15), 2246822507);
  return ((hash ^ (hash >>> 13)) >>> 0) / 2 ** 32;
}
