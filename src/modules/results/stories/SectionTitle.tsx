import { DSText } from 'design-system';

import type { PlaybackModule } from '~/shared/results/factor-impact';
import { t } from '~/translations/i18n';

import { storyTexts } from './story-texts';

/** Names the result at the top of each page. */
export const SectionTitle = ({ playbackModule }: { playbackModule: PlaybackModule }) => (
  <DSText typography="p2Light">{t(storyTexts[playbackModule].sectionTitle)}</DSText>
);
