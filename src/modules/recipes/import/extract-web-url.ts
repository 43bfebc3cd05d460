const ADDRESS =
  /https?:\/\/(www\.)?[-a-zA-Z0-9@:%._+~#=]{1,256}\.[a-zA-Z0-9()]{1,6}\b([-a-zA-Z0-9()@:%_+.~#?&/=]*)/;

/** The web address that a text is, with or without its beginning, or else the first one in it. */
export function extractWebUrl(text: string): URL {
  try {
    const url = new URL(text.startsWith('http') ? text : `https://${text}`);
    // The words or the line before an address can be taken for a part of its host.
    if (/%|https?$/.test(url.hostname)) throw new TypeError('Invalid URL');
    return url;
  } catch (cause) {
    const [found] = ADDRESS.exec(text) ?? [];
    if (!found) throw cause;
    return new URL(found);
  }
}
