import { DSGrid, DSScreenColumn, VerticalFlatList } from 'design-system';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { sentryService } from '~/platform/crash-reports/sentry-service';
import type { UserContent } from '~/services/learning-journey/types';

import { getContentAccessState } from '../access-state';
import { LearningMetaContent } from '../LearningMetaContent';
import { learningReport } from '../learning-report';
import { useSelectLearningContent } from '../use-select-content';
import { LearningCollectionCard } from './LearningCollectionCard';

interface Props {
  /** Id of the content that contains the collections. Missing at the top level. */
  parentContentId?: string;
  collections: UserContent[];
}

/**
 * Lists collections to choose from. If there is only one and it is open, shows its contents on this screen
 * instead.
 */
export function LearningCollectionsContent({ parentContentId, collections }: Props) {
  const { bottom } = useSafeAreaInsets();
  const selectContent = useSelectLearningContent(parentContentId);
  const [first] = collections;
  const onlyChoice =
    first && collections.length === 1 && getContentAccessState(first)?.isLocked === false ? first : undefined;

  const look = useEffectEvent(() => {
    if (onlyChoice) selectContent(onlyChoice, { replaceScreen: true });
    if (first) return;
    sentryService.captureException({ ...learningReport, message: 'No available Collections' });
  });
  useEffect(() => look(), [collections]);

  if (!first) return <LearningMetaContent variant="error" />;
  if (onlyChoice) return <LearningMetaContent variant="loading" />;
  return (
    <VerticalFlatList
      data={collections}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <LearningCollectionCard content={item} parentContentId={parentContentId} />}
      contentContainerStyle={[styles.list, { paddingBottom: Math.max(bottom, DSGrid[24]) }]}
      testID="learning-overview-list"
    />
  );
}

const styles = StyleSheet.create({
  list: { ...DSScreenColumn, paddingHorizontal: DSGrid[16], paddingTop: DSGrid[8] },
});
