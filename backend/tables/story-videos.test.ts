import { readFileSync } from 'node:fs';

import { lengthOf } from '../rules/subtitles.ts';
import { storyVideos } from './story-videos.ts';

/** Reads the length of a film from its header, in seconds. */
function secondsOf(name: string) {
  const file = readFileSync(`assets/films/${name}.mp4`);
  const header = file.indexOf('mvhd');
  return file.readUInt32BE(header + 20) / file.readUInt32BE(header + 16);
}

test('every film lasts as long as its subtitles', () => {
  // If a film is listed here, draw it again with assets/drawing/build-films.mts.
  const wrong = storyVideos.filter(
    ({ name, sentences }) => Math.abs(secondsOf(name) - lengthOf(sentences)) > 0.1,
  );
  expect(wrong.map(({ name }) => name)).toEqual([]);
});
