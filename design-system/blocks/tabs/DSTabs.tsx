import { memo, useCallback, useDeferredValue, useMemo, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { DSColumn } from '../../base/DSColumn';
import { MoreBelow } from '../screen/FootFade';
import type { RenderTabTitle } from './Tab';
import { TabsHeader, type TabBarLook } from './TabsHeader';

interface Props {
  /** If no tab has `content`, only the tab bar is visible. */
  tabs: { title: string; content?: ReactNode }[];
  /** Selected at first; later changes have no effect. */
  initialIndex?: number;
  isScrollable?: boolean;
  /**
   * If true, the content stays mounted when the tab changes, and keeps its state and scroll position. For
   * tabs that show different data in the same component.
   */
  keepsContentMounted?: boolean;
  onTabChange?: (index: number) => void;
  renderTitle?: RenderTabTitle;
  bar?: TabBarLook;
}

export const DSTabs = memo(function DSTabs({
  tabs,
  initialIndex = 0,
  isScrollable = true,
  keepsContentMounted = false,
  onTabChange,
  renderTitle,
  bar,
}: Props) {
  const [selectedIndex, setSelectedIndex] = useState(initialIndex);
  const tabTitles = useMemo(() => tabs.map(({ title }) => title), [tabs]);
  const select = useCallback(
    (index: number) => {
      setSelectedIndex(index);
      onTabChange?.(index);
    },
    [onTabChange],
  );

  // Updates the tab bar at once, even if the content takes long to render.
  const shownIndex = useDeferredValue(selectedIndex);
  const selected = tabs[shownIndex];
  const panelKey = keepsContentMounted ? undefined : shownIndex;
  const panel = { role: 'tabpanel', 'aria-label': selected?.title, style: styles.filling } as const;
  return (
    <DSColumn style={styles.filling}>
      <TabsHeader
        tabTitles={tabTitles}
        selectedIndex={selectedIndex}
        setSelectedIndex={select}
        renderTitle={renderTitle}
        bar={bar}
      />
      {/* With a new key, the content of each tab starts at the top. */}
      {isScrollable ? (
        <>
          <ScrollView key={panelKey} {...panel} contentInset={noInsets}>
            {selected?.content}
          </ScrollView>
          <MoreBelow />
        </>
      ) : (
        <View key={panelKey} {...panel}>
          {selected?.content}
        </View>
      )}
    </DSColumn>
  );
});

const noInsets = { top: 0, bottom: 0 };

const styles = StyleSheet.create({ filling: { flexGrow: 1, flexShrink: 1 } });
