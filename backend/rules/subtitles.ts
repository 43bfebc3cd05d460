/** Seconds of the one film that stands for all of them. */
export const FILM_SECONDS = 12;

const timeOf = (seconds: number): string =>
  new Date(seconds * 1000).toISOString().slice(11, 23).replace('.', ',');

/** A SubRip file that spreads the sentences over the film. */
export function writeSubtitles(sentences: readonly string[]): string {
  const each = FILM_SECONDS / sentences.length;
  return sentences
    .map(
      (text, place) => `${place + 1}\n${timeOf(place * each)} --> ${timeOf((place + 1) * each)}\n${text}\n`,
    )
    .join('\n');
}
