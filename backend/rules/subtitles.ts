interface Cue {
  text: string;
  start: number;
  end: number;
}

/** Returns how many seconds a subtitle is shown: enough to read it without haste, and to look at the film. */
const secondsFor = (sentence: string) =>
  Math.round(Math.min(7.5, Math.max(3, 1.5 + sentence.length / 16)) * 4) / 4;

/**
 * Returns when each sentence of a film begins and ends, in seconds. Each begins when the previous one ends.
 */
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

/** Returns the subtitles in the SubRip format (.srt). */
export const writeSubtitles = (cues: readonly Cue[]): string =>
  cues
    .map(({ text, start, end }, place) => `${place + 1}\n${timeOf(start)} --> ${timeOf(end)}\n${text}\n`)
    .join('\n');
