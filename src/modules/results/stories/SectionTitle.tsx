import { DSText } from 'design-system';

import { t } from '~/translations/i18n';

import type { PlaybackModule } from '../shared/factor-impact';
import { storyTexts } from './story-texts';

/** Names the result at the top of each page. */
export const SectionTitle = ({ playbackModule }: { playbackModule: PlaybackModule }) => (
  <DSText typography="p2Light">{t(storyTexts[playbackModule].sectionTitle)}</DSText>
);
