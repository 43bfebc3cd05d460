const ADDRESS =
  /https?:\/\/(www\.)?[-a-zA-Z0-9@:%._+~#=]{1,256}\.[a-zA-Z0-9()]{1,6}\b([-a-zA-Z0-9()@:%_+.~#?&/=]*)/;

/**
 * Returns the text as a URL, and adds "https://" if that is missing. If the text isn't a URL, returns the
 * first one in it. Throws if there is none.
 */
export function extractWebUrl(text: string): URL {
  try {
    const url = new URL(text.startsWith('http') ? text : `https://${text}`);
    // Text before a URL may have become part of the host. For example, "Chilli" on the line before gives
    // "chillihttps".
    if (/%|https?$/.test(url.hostname)) throw new TypeError('Invalid URL');
    return url;
  } catch (cause) {
    const [found] = ADDRESS.exec(text) ?? [];
    if (!found) throw cause;
    return new URL(found);
  }
}
