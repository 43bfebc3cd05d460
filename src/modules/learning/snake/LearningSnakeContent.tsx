import { DSGrid, DSRenderHtml, DSScreenColumn, VerticalFlatList } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { UserContent } from '~/services/learning-journey/types';

import { useSelectLearningContent } from '../use-select-content';
import { LearningItemSteppingStone } from './LearningItemSteppingStone';
import { LearningSnakeContentCard } from './LearningSnakeContentCard';

interface Props {
  content: UserContent;
  childContent: UserContent[];
}

/** Shows lessons along a path, in turn on the left and on the right. */
export function LearningSnakeContent({ content: { id, schema }, childContent }: Props) {
  const { bottom } = useSafeAreaInsets();
  const selectContent = useSelectLearningContent(id);
  return (
    <VerticalFlatList
      data={childContent}
      keyExtractor={(child) => child.id}
      gap={0}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.list, { paddingBottom: Math.max(bottom, DSGrid[24]) }]}
      ListHeaderComponent={
        <View style={styles.head}>
          <DSRenderHtml typography="nantesH3Light" textAlign="center" accessibilityRole="header">
            {schema?.title ?? ''}
          </DSRenderHtml>
          {schema?.type === 'COLLECTION' && schema.description ? (
            <DSRenderHtml typography="p2Light" color="textSecondary" textAlign="center">
              {schema.description}
            </DSRenderHtml>
          ) : null}
        </View>
      }
      renderItem={({ item, index }) => (
        <>
          <LearningSnakeContentCard
            alignment={index % 2 === 0 ? 'left' : 'right'}
            content={item}
            selectContent={() => selectContent(item)}
          />
          {index < childContent.length - 1 ? (
            <LearningItemSteppingStone isCompleted={item.progress.status === 'COMPLETED'} />
          ) : null}
        </>
      )}
    />
  );
}

const styles = StyleSheet.create({
  head: { gap: DSGrid[8], paddingBottom: DSGrid[24] },
  list: { ...DSScreenColumn, paddingHorizontal: DSGrid[16], paddingTop: DSGrid[8] },
});
