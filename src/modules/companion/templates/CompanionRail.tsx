import { DSText, Touchable } from 'design-system';
import { useEffect, useRef, useState, type ReactElement } from 'react';
import { FlatList, StyleSheet, View, type ViewToken } from 'react-native';

import {
  COMPANION_HORIZONTAL_PADDING_TOKEN,
  COMPANION_RAIL_ITEM_GAP,
  companionListItemDimensions,
} from '~/shared/companion/layout';
import '~/translations/en/companion';
import { t } from '~/translations/i18n';

import { useCompanionComponent } from '../list/component-context';
import { CompanionListItemHeader } from './CompanionListItemHeader';

interface RailItem {
  id: string;
  title?: string;
  name?: string;
  /** In seconds. */
  duration?: number;
  expert?: { name: string };
  /** What the service wants its events to carry. */
  optionalFields?: Record<string, string>;
}

interface Props<Item extends RailItem> {
  title: string;
  subtitle?: string;
  /** Opens all of the items. */
  onPress?: () => void;
  data: Item[];
  renderContent: (item: Item, index: number) => ReactElement;
  /** Hears which item leads those in view. */
  onFirstVisibleChanged?: (index: number) => void;
}

/** Items side by side, to the edges of the screen. */
export function CompanionRail<Item extends RailItem>({
  title,
  subtitle,
  onPress,
  data,
  renderContent,
  onFirstVisibleChanged,
}: Props<Item>) {
  const { handleCompanionComponentTapped } = useCompanionComponent();
  const onViewableItemsChanged = useViewReports(onFirstVisibleChanged);
  return (
    <View>
      <CompanionListItemHeader title={title} subtitle={subtitle} onPress={onPress} />
      <FlatList
        horizontal
        data={data}
        initialNumToRender={2}
        maxToRenderPerBatch={1}
        windowSize={3}
        keyExtractor={({ id }) => id}
        renderItem={({ item, index }) => (
          <View style={index < data.length - 1 && styles.spaced}>{renderContent(item, index)}</View>
        )}
        ListFooterComponent={
          onPress && data.length > 0 ? (
            <Touchable
              accessibilityRole="button"
              testID="CompanionRail_view_all"
              style={styles.viewAll}
              onPress={() => {
                handleCompanionComponentTapped('view_all_rail_item');
                onPress();
              }}
            >
              <DSText typography="p2Light">{t('companion.view-all')}</DSText>
            </Touchable>
          ) : null
        }
        viewabilityConfig={IN_VIEW}
        onViewableItemsChanged={onViewableItemsChanged}
        showsHorizontalScrollIndicator={false}
        snapToInterval={companionListItemDimensions.width + COMPANION_RAIL_ITEM_GAP}
        decelerationRate="fast"
        style={styles.rail}
        contentContainerStyle={styles.content}
      />
    </View>
  );
}

const IN_VIEW = { itemVisiblePercentThreshold: 50 };

/** A list takes one such function for good, so what it calls is looked up each time. */
function useViewReports(onFirstVisibleChanged?: (index: number) => void) {
  const { handleCompanionComponentContentViewed } = useCompanionComponent();
  const report = (tokens: ViewToken<RailItem>[]) => {
    for (const { item, index } of tokens) {
      if (index === null) continue;
      handleCompanionComponentContentViewed({
        contentId: item.id,
        contentIndex: index,
        contentTitle: item.title ?? item.name,
        contentTimeSeconds: item.duration,
        extra: { expert_name: item.expert?.name, ...item.optionalFields },
      });
    }
    const first = tokens[0]?.index;
    if (typeof first === 'number') onFirstVisibleChanged?.(first);
  };
  const latest = useRef(report);
  useEffect(() => {
    latest.current = report;
  });
  const [onViewableItemsChanged] = useState(
    () =>
      ({ viewableItems }: { viewableItems: ViewToken<RailItem>[] }) =>
        latest.current(viewableItems),
  );
  return onViewableItemsChanged;
}

const styles = StyleSheet.create({
  rail: { marginHorizontal: -COMPANION_HORIZONTAL_PADDING_TOKEN },
  content: { paddingHorizontal: COMPANION_HORIZONTAL_PADDING_TOKEN },
  spaced: { marginRight: COMPANION_RAIL_ITEM_GAP },
  viewAll: {
    alignItems: 'center',
    flex: 1,
    justifyContent: 'center',
    marginLeft: COMPANION_RAIL_ITEM_GAP,
    width: 96,
  },
});
