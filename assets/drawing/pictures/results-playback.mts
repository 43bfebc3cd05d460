/** The stories that tell members their results. */
import { at, disc, emoji, type Picture } from '../parts/kit.mts';
import { lumo } from '../parts/lumo.mts';
import { patch, sparkle } from '../parts/props.mts';

export const resultsPlaybackPictures: Record<string, Picture> = {
  'diet-feedback-playback-10.png': {
    width: 720,
    height: 402,
    body:
      patch(360, 206, 660, 370, 'cream') +
      at({ x: 230, y: 356, scale: 0.8 }, lumo({ gaze: [1, 0], rightArm: 96 })) +
      disc(486, 196, 104, '#FFFFFF') +
      emoji('green-salad', 150, { x: 486, y: 196 }) +
      sparkle(600, 96, 20) +
      sparkle(420, 66, 14),
  },
};
