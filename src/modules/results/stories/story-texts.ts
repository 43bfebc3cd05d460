import '~/translations/en/results-playback';
import type { TranslationKey } from '~/translations/types';

import type { PlaybackModule } from '../shared/factor-impact';

interface StoryTexts {
  sectionTitle: TranslationKey;
  makingSense: { title: TranslationKey; before: TranslationKey; after: TranslationKey };
  outsideControl: TranslationKey;
  someControl: { title: TranslationKey; body: TranslationKey };
  insideControl: TranslationKey;
  /** Introduces the factors about which the member hasn't told us anything. */
  otherAreas: TranslationKey;
}

/** The texts on the pages of each result's story. */
export const storyTexts: Record<PlaybackModule, StoryTexts> = {
  bloodSugar: {
    sectionTitle: 'results-playback.bs-playback.section-title',
    makingSense: {
      title: 'results-playback.bs-playback.making-sense.title',
      before: 'results-playback.bs-playback.making-sense.body-1',
      after: 'results-playback.bs-playback.making-sense.body-2',
    },
    outsideControl: 'results-playback.bs-playback.factors-outside-control.title',
    someControl: {
      title: 'results-playback.bs-playback.factors-with-some-control.title',
      body: 'results-playback.bs-playback.factors-with-some-control.body',
    },
    insideControl: 'results-playback.bs-playback.factors-inside-control.title',
    otherAreas: 'results-playback.contributing-factors.other-areas-explanation-bs',
  },
  bloodFat: {
    sectionTitle: 'results-playback.bf-playback.section-title',
    makingSense: {
      title: 'results-playback.bf-playback.making-sense.title',
      before: 'results-playback.bf-playback.making-sense.body-1',
      after: 'results-playback.bf-playback.making-sense.body-2',
    },
    outsideControl: 'results-playback.bf-playback.factors-outside-control.title',
    someControl: {
      title: 'results-playback.bf-playback.factors-with-some-control.title',
      body: 'results-playback.bf-playback.factors-with-some-control.body',
    },
    insideControl: 'results-playback.bf-playback.factors-inside-control.title',
    otherAreas: 'results-playback.contributing-factors.other-areas-explanation-bf',
  },
  microbiome: {
    sectionTitle: 'results-playback.gh-playback.section-title',
    makingSense: {
      title: 'results-playback.gh-playback.making-sense.title',
      before: 'results-playback.gh-playback.making-sense.body-1',
      after: 'results-playback.gh-playback.making-sense.body-2',
    },
    outsideControl: 'results-playback.bf-playback.factors-outside-control.title',
    someControl: {
      title: 'results-playback.bf-playback.factors-with-some-control.title',
      body: 'results-playback.gh-playback.factors-with-some-control.body',
    },
    insideControl: 'results-playback.bf-playback.factors-inside-control.title',
    otherAreas: 'results-playback.contributing-factors.other-areas-explanation-gh',
  },
};
