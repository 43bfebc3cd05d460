import { DSChip, DSGrid, DSRenderHtml, DSText } from 'design-system';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import type { UserContent } from '~/services/learning-journey/types';
import '~/translations/en/learning';
import { t } from '~/translations/i18n';

import { getContentAccessState } from '../access-state';
import { createLearningContentEvent } from '../learning-events';
import { useSelectLearningContent } from '../use-select-content';
import { LearningProgramBaseCard } from './LearningProgramBaseCard';

interface Props {
  content: UserContent;
  parentContentId?: string;
}

/** Limits the font size, so that each word of the title fits on the card on a small phone. */
const wholeWords = { maxFontSizeMultiplier: 1.6 };

/** Shows a collection and the member's progress in it. */
export const LearningCollectionCard = memo(function LearningCollectionCard({
  content,
  parentContentId,
}: Props) {
  const selectContent = useSelectLearningContent(parentContentId);
  const { schema, progress } = content;
  const isLocked = getContentAccessState(content)?.isLocked ?? false;

  return (
    <LearningProgramBaseCard
      backgroundImageSource={schema?.image && { uri: schema.image.src }}
      shouldSuppressPressAnimation={isLocked}
      onPress={() => {
        freemiumAnalyticsService.track(
          createLearningContentEvent('LearningContent_Collection_Tapped', content),
        );
        selectContent(content);
      }}
    >
      {progress.status === 'IN_PROGRESS' ? (
        <DSText typography="p2Regular" color="textInverse">
          {t('learning.learning-overview.continue-cta')}
        </DSText>
      ) : null}
      <View style={styles.foot}>
        <DSRenderHtml typography="nantesH3Light" color="textInverse" textNodeProps={wholeWords}>
          {schema?.title ?? ''}
        </DSRenderHtml>
        <DSChip size="M" {...describeProgress(progress, isLocked)} />
      </View>
    </LearningProgramBaseCard>
  );
});

function describeProgress({ status, completed, total }: UserContent['progress'], isLocked: boolean) {
  if (isLocked)
    return { text: t('learning.learning-overview.status.locked'), leftIconName: 'LockSquare' } as const;
  switch (status) {
    case 'IN_PROGRESS':
      return {
        text: t('learning.learning-overview.status.in-progress', { completed, total }),
        leftIconName: 'Play',
      } as const;
    case 'COMPLETED':
      return { text: t('learning.learning-overview.status.completed'), leftIconName: 'Tick' } as const;
    case 'NOT_STARTED':
      return {
        text: t('learning.learning-overview.status.not-started'),
        leftIconName: 'BigArrowRight',
      } as const;
  }
}

const styles = StyleSheet.create({ foot: { gap: DSGrid[12], marginTop: 'auto' } });
