import { DSText } from 'design-system';
import type { ReactNode } from 'react';

import { useGetAssessmentsQuery } from '~/services/user-health-assessment/endpoints';
import { Loaded } from '~/shared/lists/Loaded';
import '~/translations/en/results-playback';
import { t } from '~/translations/i18n';

import { Separator } from '../shared/Separator';
import { ResultsPlaybackContentBubble } from './ResultsPlaybackContentBubble';

interface Props {
  /** Where each group of factors begins with a line of its own. */
  shouldHideSeparator?: boolean;
  children: ReactNode;
}

/** The panel that lists factors behind a result, once it is known what the member has told. */
export const ContributingFactorsTemplate = ({ shouldHideSeparator = false, children }: Props) => (
  <ResultsPlaybackContentBubble>
    <DSText typography="p1Regular" accessibilityRole="header">
      {t('results-playback.contributing-factors.title')}
    </DSText>
    <DSText typography="p2Light">{t('results-playback.contributing-factors.sub-text')}</DSText>
    {shouldHideSeparator ? null : <Separator />}
    <Loaded query={useGetAssessmentsQuery()} isPart>
      {() => children}
    </Loaded>
  </ResultsPlaybackContentBubble>
);
