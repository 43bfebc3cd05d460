import { addTexts } from '../tables';

const resultsTimeline = { 'results-timeline': { link: 'When will my results be ready?' } } as const;

addTexts(resultsTimeline);

type Texts = typeof resultsTimeline;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
