import { addTexts } from '../tables';

const storyVideo = {
  'story-carousel': {
    'video-not-found': 'The selected video could not be found. Our engineers have been notified.',
  },
} as const;

addTexts(storyVideo);

type Texts = typeof storyVideo;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
