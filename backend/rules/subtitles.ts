interface Cue {
  text: string;
  start: number;
  end: number;
}

/** Seconds in which a sentence is read without haste, with time to look at what it shows. */
const secondsFor = (sentence: string) =>
  Math.round(Math.min(7.5, Math.max(3, 1.5 + sentence.length / 16)) * 4) / 4;

/** When each sentence of a film is on: one after the other. */
export function cuesOf(sentences: readonly string[]): Cue[] {
  let end = 0;
  return sentences.map((text) => {
    const start = end;
    end += secondsFor(text);
    return { text, start, end };
  });
}

export const lengthOf = (sentences: readonly string[]) => cuesOf(sentences).at(-1)?.end ?? 0;

const timeOf = (seconds: number): string =>
  new Date(seconds * 1000).toISOString().slice(11, 23).replace('.', ',');

/** A SubRip file. */
export const writeSubtitles = (cues: readonly Cue[]): string =>
  cues
    .map(({ text, start, end }, place) => `${place + 1}\n${timeOf(start)} --> ${timeOf(end)}\n${text}\n`)
    .join('\n');
