import AsyncStorage from '@react-native-async-storage/async-storage';

// Phones save entries of more than 2 MB without an error, but can't read them. So a longer text is split into
// parts with keys of their own, and its entry only contains their number.

/** In characters, which take up to four bytes each. */
const LONGEST_PART = 450_000;
const PARTS = /^#parts:(\d+)$/;

const partKeys = (key: string, count: number) =>
  Array.from({ length: count }, (_, place) => `${key}#${place}`);

/** Never splits an emoji in two, because a phone would lose both halves. */
const split = (text: string) => text.match(new RegExp(`.{1,${LONGEST_PART}}`, 'gsu')) ?? [];

/** Returns the keys of all parts in the storage, including those left over from an earlier, longer text. */
async function findParts(keys: readonly string[]): Promise<string[]> {
  const present = await AsyncStorage.getAllKeys();
  return present.filter((other) => keys.some((key) => other.startsWith(`${key}#`)));
}

async function multiRemove(keys: readonly string[]) {
  await AsyncStorage.multiRemove([...keys, ...(await findParts(keys))]);
}

/** The phone's key-value storage. */
export const storage = {
  async getItem(key: string): Promise<string | null> {
    const text = await AsyncStorage.getItem(key);
    const count = PARTS.exec(text ?? '')?.[1];
    if (count === undefined) return text;
    const parts = partKeys(key, Number(count));
    return (await Promise.all(parts.map((part) => AsyncStorage.getItem(part)))).join('');
  },
  async setItem(key: string, value: string) {
    const texts = value.length <= LONGEST_PART ? [] : split(value);
    const keys = partKeys(key, texts.length);
    const parts = keys.map((part, place): [string, string] => [part, texts[place]!]);
    // Saves all entries or none.
    await AsyncStorage.multiSet([[key, texts.length === 0 ? value : `#parts:${texts.length}`], ...parts]);
    const stale = (await findParts([key])).filter((part) => !keys.includes(part));
    if (stale.length > 0) await AsyncStorage.multiRemove(stale);
  },
  removeItem: (key: string) => multiRemove([key]),
  getAllKeys: () => AsyncStorage.getAllKeys(),
  multiRemove,
  /** Does nothing: only browsers have several tabs. */
  onWrittenElsewhere: (_listener: (key: string) => void): void => undefined,
};
