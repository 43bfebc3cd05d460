import { memo, useCallback, useDeferredValue, useMemo, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { DSColumn } from '../../base/DSColumn';
import { MoreBelow } from '../screen/FootFade';
import type { RenderTabTitle } from './Tab';
import { TabsHeader, type TabBarLook } from './TabsHeader';

interface Props {
  /** Tabs without content serve as a bare bar. */
  tabs: { title: string; content?: ReactNode }[];
  /** Selected at first; later changes have no effect. */
  initialIndex?: number;
  isScrollable?: boolean;
  /** Tabs of one kind hand their data to the same content, which keeps its state and its scroll position. */
  keepsContent?: boolean;
  onTabChange?: (index: number) => void;
  renderTitle?: RenderTabTitle;
  bar?: TabBarLook;
}

export const DSTabs = memo(function DSTabs({
  tabs,
  initialIndex = 0,
  isScrollable = true,
  keepsContent = false,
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

  // The bar answers a press at once, however much there is to draw below it.
  const shownIndex = useDeferredValue(selectedIndex);
  const selected = tabs[shownIndex];
  const panelKey = keepsContent ? undefined : shownIndex;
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
      {/* A key gives each tab a scroll position of its own. */}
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
