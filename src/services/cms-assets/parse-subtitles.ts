export interface SubtitleCue {
  startSeconds: number;
  endSeconds: number;
  text: string;
}

const TIMES = /^(\d+):(\d\d):(\d\d)[,.](\d{3}) --> (\d+):(\d\d):(\d\d)[,.](\d{3})/;

const toSeconds = ([hours, minutes, seconds, thousandths]: number[]): number =>
  Number(hours) * 3600 + Number(minutes) * 60 + Number(seconds) + Number(thousandths) / 1000;

/**
 * Parses a SubRip file. Each block contains a number, the start and end time, and the text. Skips blocks
 * without times.
 */
export function parseSubtitles(file: string): SubtitleCue[] {
  return file
    .replace(/^\uFEFF/, '')
    .replace(/\r\n?/g, '\n')
    .split(/\n{2,}/)
    .flatMap((block) => {
      const lines = block.trim().split('\n');
      const place = lines.findIndex((line) => TIMES.test(line));
      const [, ...numbers] = (TIMES.exec(lines[place] ?? '') ?? []).map(Number);
      if (numbers.length === 0) return [];
      return {
        startSeconds: toSeconds(numbers.slice(0, 4)),
        endSeconds: toSeconds(numbers.slice(4)),
        text: lines.slice(place + 1).join('\n'),
      };
    });
}
