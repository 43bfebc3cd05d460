import { DSText } from 'design-system';
import type { ReactNode } from 'react';

import { useGetAssessmentsQuery } from '~/services/user-health-assessment/endpoints';
import { Loaded } from '~/shared/lists/Loaded';
import '~/translations/en/results-playback';
import { t } from '~/translations/i18n';

import { Separator } from '../shared/Separator';
import { ResultsPlaybackContentBubble } from './ResultsPlaybackContentBubble';

interface Props {
  /** Set this if the children begin with a separator of their own. */
  shouldHideSeparator?: boolean;
  children: ReactNode;
}

/** A panel for a list of factors, which appears once the member's answers have loaded. */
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
