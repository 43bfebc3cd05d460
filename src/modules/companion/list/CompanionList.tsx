import { useFocusEffect } from '@react-navigation/native';
import { DSColors, DSGrid, DSRectLoader, DSScreenColumn, DSText, Touchable } from 'design-system';
import { MoreBelow } from 'design-system/blocks/screen/FootFade';
import type { ScrollHandler } from 'design-system/blocks/screen/scroll-offset';
import { memo, useCallback, useDeferredValue, useEffect, useState } from 'react';
import { Animated, FlatList, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { ErrorBoundary } from '~/platform/crash-reports/ErrorBoundary';
import { sentryService } from '~/platform/crash-reports/sentry-service';
import type { CompanionComponent } from '~/services/companion-tab/endpoints';
import { COMPANION_HORIZONTAL_PADDING_TOKEN, slowCardListProps } from '~/shared/companion/layout';
import { useShouldMockCompanionAnswer } from '~/shared/companion/tab-data';
import { LateNotice } from '~/shared/lists/LateNotice';
import '~/translations/en/companion';
import { t } from '~/translations/i18n';

import { companionComponentViewedEvent } from '../companion-events';
import { CompanionComponentProvider, createVisibleComponents } from './component-context';
import { companionListComponentsMap } from './component-map';
import { useCompanionDisplay } from './display-context';
import { useGetCompanionData } from './use-companion-data';

// Browser builds leave out `Animated.FlatList` (see metro.config.cjs).
const ScrollingList = Animated.createAnimatedComponent(FlatList) as unknown as typeof FlatList;

/**
 * Shows the components of the home tab in the order of the service. A single component may fill the whole
 * tab.
 */
export function CompanionList({ onScroll }: { onScroll: ScrollHandler }) {
  const { components, fullScreenComponent, isLoading, isFetching, refetch } = useGetCompanionData();
  // Renders the cards in the background, so that the tab responds to presses meanwhile.
  const drawn = useDeferredValue(components, undefined);
  const { reset } = useCompanionDisplay();
  const [visible] = useState(createVisibleComponents);
  const [views] = useState(createComponentViews);
  const [heights] = useState(() => new Map<string, number>());
  // The list doesn't allow this function to change.
  const [onViewableItemsChanged] = useState(() => ({ viewableItems }: { viewableItems: Token[] }) => {
    visible.set(new Set(viewableItems.map(({ item }) => item.name)));
    views.see(viewableItems);
  });

  // On each visit, tries hidden components again and reloads the content.
  useFocusEffect(
    useCallback(() => {
      reset();
      views.startVisit();
      void refetch();
    }, [reset, views, refetch]),
  );
  useFocusEffect(
    useCallback(() => {
      if (!fullScreenComponent) return;
      visible.set(new Set([fullScreenComponent.name]));
      views.see([{ item: fullScreenComponent, index: 0 }]);
    }, [fullScreenComponent, visible, views]),
  );

  if (fullScreenComponent) {
    return (
      <>
        <Animated.ScrollView
          onScroll={onScroll}
          scrollEventThrottle={16}
          contentContainerStyle={[DSScreenColumn, styles.fullScreen]}
        >
          <CompanionListItem
            item={fullScreenComponent}
            index={0}
            visible={visible}
            heights={heights}
            isFullScreen
          />
        </Animated.ScrollView>
        <MoreBelow />
      </>
    );
  }
  return (
    <>
      <ScrollingList
        data={drawn ?? []}
        keyExtractor={({ name }) => name}
        renderItem={({ item, index }) => (
          <CompanionListItem item={item} index={index} visible={visible} heights={heights} />
        )}
        {...slowCardListProps}
        ListHeaderComponent={CompanionListHeader}
        ItemSeparatorComponent={Divider}
        ListEmptyComponent={
          isLoading || (components && !drawn) ? (
            <CompanionLoadingFragment />
          ) : (
            <CompanionEmptyState refetch={refetch} isFetching={isFetching} />
          )
        }
        viewabilityConfig={IN_VIEW}
        onViewableItemsChanged={onViewableItemsChanged}
        onScroll={onScroll}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[DSScreenColumn, styles.list]}
      />
      <MoreBelow />
    </>
  );
}

const IN_VIEW = { itemVisiblePercentThreshold: 50, minimumViewTime: 50 };

interface Token {
  item: CompanionComponent;
  index: number | null;
}

/** Reports each component that the member sees, once per visit. */
function createComponentViews() {
  const reported = new Set<string>();
  let inView: readonly Token[] = [];
  const see = (tokens: readonly Token[]) => {
    inView = tokens;
    for (const { item, index } of tokens) {
      if (index === null || reported.has(item.name)) continue;
      reported.add(item.name);
      analyticsService.track(companionComponentViewedEvent(item, index));
    }
  };
  return {
    see,
    startVisit() {
      reported.clear();
      see(inView);
    },
  };
}

interface ItemProps {
  item: CompanionComponent;
  index: number;
  visible: ReturnType<typeof createVisibleComponents>;
  /** The last height of each component, by name. Reserves the space until the component is rendered again. */
  heights: Map<string, number>;
  isFullScreen?: boolean;
}

const USUAL_HEIGHT = 400;

/**
 * One component of the home tab. Memoised, because the list renders its items again while the member scrolls.
 */
const CompanionListItem = memo(function CompanionListItem({
  item,
  index,
  visible,
  heights,
  isFullScreen = false,
}: ItemProps) {
  const { setComponentDisplay } = useCompanionDisplay();
  // Renders the card in the background, so that it doesn't interrupt scrolling.
  const isDrawn = useDeferredValue(true, false);
  const entry = companionListComponentsMap[item.name];
  if (!entry) return null;
  const { component: Content, componentType, contentType } = entry;

  const hide = (cause: unknown) => {
    sentryService.captureException({
      title: 'Companion Error',
      message: `Error in component ${item.name}`,
      cause,
      tags: { componentName: item.name },
      fingerprint: ['error-in-companion-component', item.name],
    });
    setComponentDisplay(item.name, false);
  };
  return (
    <ErrorBoundary fallback={() => <DSText typography="lotaH3Light">{item.name}</DSText>} onError={hide}>
      <CompanionComponentProvider
        companionComponent={item}
        index={index}
        type={componentType}
        contentType={contentType}
        visibleComponents={visible}
        isFullScreenComponent={isFullScreen}
      >
        <View
          testID={item.name}
          onLayout={({ nativeEvent }) => isDrawn && heights.set(item.name, nativeEvent.layout.height)}
          style={[
            styles.item,
            isFullScreen && styles.fullScreen,
            !isDrawn && { height: heights.get(item.name) ?? USUAL_HEIGHT },
          ]}
        >
          {isDrawn ? <Content /> : null}
        </View>
      </CompanionComponentProvider>
    </ErrorBoundary>
  );
});

const Divider = () => <View style={styles.divider} />;

function CompanionListHeader() {
  const isTester = useShouldMockCompanionAnswer();
  return (
    <>
      {isTester ? (
        <View style={styles.disclaimer}>
          <DSText typography="lotaH6Regular">This is a companion tester view</DSText>
          <DSText typography="p3Light">
            This displays all companion components. To see the behaviour that reflects production, switch to a
            non companion tester account
          </DSText>
        </View>
      ) : null}
      <Divider />
    </>
  );
}

function CompanionLoadingFragment() {
  const { height } = useWindowDimensions();
  return (
    <View testID="CompanionLoadingFragment">
      <LateNotice />
      {[1, 2, 3, 4, 5].map((place) => (
        <View key={place} style={[styles.loading, { height: height / 3 }]}>
          <DSRectLoader />
        </View>
      ))}
    </View>
  );
}

function CompanionEmptyState({ refetch, isFetching }: { refetch: () => unknown; isFetching: boolean }) {
  useEffect(() => {
    sentryService.captureException({
      title: 'Companion Error',
      message: 'CompanionEmptyState displayed',
      fingerprint: ['companion-list-empty-state-displayed'],
    });
  }, []);
  if (isFetching) return <CompanionLoadingFragment />;
  return (
    <Touchable accessibilityRole="button" onPress={() => void refetch()} style={styles.item}>
      <DSText typography="p2Regular">{t('companion.error-message')}</DSText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  list: { paddingBottom: DSGrid[80] },
  fullScreen: { flexGrow: 1 },
  divider: { backgroundColor: DSColors.surfaceSecondary, height: DSGrid[8] },
  disclaimer: { marginBottom: DSGrid[12], paddingHorizontal: COMPANION_HORIZONTAL_PADDING_TOKEN },
  // With `contain`, a browser doesn't lay out and paint the other cards when one changes.
  item: {
    contain: 'content',
    overflow: 'hidden',
    padding: COMPANION_HORIZONTAL_PADDING_TOKEN,
  } as ViewStyle,
  loading: {
    borderBottomWidth: DSGrid[8],
    borderColor: DSColors.surfaceSecondary,
    padding: COMPANION_HORIZONTAL_PADDING_TOKEN,
  },
});
