import { addTexts } from '../tables';

/** Labels and hints for the controls of videos and stories. */
const designSystem = {
  'design-system': {
    'video-thumbnail-card': { play: 'Play' },
    'story-video-page': {
      film: 'Video',
      controls: 'Show video controls',
      play: 'Play video',
      pause: 'Pause video',
      replay: 'Play again',
      position: 'Position in the video',
      'mute-button': { 'accessibility-label': 'Mute video' },
      'unmute-button': { 'accessibility-label': 'Unmute video' },
      'subtitles-on-button': { 'accessibility-label': 'Turn on subtitles' },
      'subtitles-off-button': { 'accessibility-label': 'Turn off subtitles' },
    },
    'story-carousel': {
      'previous-page-button': {
        'accessibility-hint': 'Goes back to previous page.',
        'accessibility-label': 'Previous page',
      },
      'next-page-button': {
        'accessibility-hint': 'Goes forward to next page.',
        'accessibility-label': 'Next page',
      },
    },
    'vertical-carousel-header': { 'close-button': { 'accessibility-label': 'Close' } },
    'back-button': { 'accessibility-label': 'Back' },
  },
} as const;

addTexts(designSystem);

type Texts = typeof designSystem;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
