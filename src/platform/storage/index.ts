import AsyncStorage from '@react-native-async-storage/async-storage';

// A phone reads no entry of more than 2 MB back, and writes it without a word. A longer text stands in parts beside its
// entry, which then only counts them.

/** A sign takes up to four bytes. */
const LONGEST_PART = 450_000;
const PARTS = /^#parts:(\d+)$/;

const partKeys = (key: string, count: number) =>
  Array.from({ length: count }, (_, place) => `${key}#${place}`);

/** The parts that the text of an entry counts. */
const partsOf = (key: string, text: string | null) => partKeys(key, Number(PARTS.exec(text ?? '')?.[1] ?? 0));

/** No emoji is cut in two: a phone would keep neither half. */
const split = (text: string) => text.match(new RegExp(`.{1,${LONGEST_PART}}`, 'gsu')) ?? [];

async function multiRemove(keys: readonly string[]) {
  const parts = await Promise.all(keys.map(async (key) => partsOf(key, await AsyncStorage.getItem(key))));
  await AsyncStorage.multiRemove([...keys, ...parts.flat()]);
}

/** The phone's key-value storage. */
export const storage = {
  async getItem(key: string): Promise<string | null> {
    const text = await AsyncStorage.getItem(key);
    const parts = partsOf(key, text);
    if (parts.length === 0) return text;
    return (await Promise.all(parts.map((part) => AsyncStorage.getItem(part)))).join('');
  },
  async setItem(key: string, value: string) {
    if (value.length <= LONGEST_PART) return AsyncStorage.setItem(key, value);
    const texts = split(value);
    const keys = partKeys(key, texts.length);
    const parts = keys.map((part, place): [string, string] => [part, texts[place]!]);
    // All of them or none.
    await AsyncStorage.multiSet([[key, `#parts:${keys.length}`], ...parts]);
  },
  removeItem: (key: string) => multiRemove([key]),
  getAllKeys: () => AsyncStorage.getAllKeys(),
  multiRemove,
};
