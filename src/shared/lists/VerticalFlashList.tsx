import type { FlashListProps, FlashListRef, ListRenderItemInfo } from '@shopify/flash-list';
import { VerticalFlatList } from 'design-system';
import {
  memo,
  useCallback,
  useEffect,
  useLayoutEffect,
  useRef,
  type ComponentProps,
  type ReactNode,
} from 'react';

import { analyticsService } from '~/analytics/classic/analytics-service';

interface Props<Item> extends ComponentProps<typeof VerticalFlatList<Item>> {
  /** The list's name in analytics. */
  testID: string;
}

/**
 * A list that reports to analytics how long it took to load, and how much of it was blank during scrolling.
 */
export const VerticalFlashList = memo(function VerticalFlashList<Item>({
  testID: listName,
  renderItem,
  numColumns = 1,
  ...props
}: Props<Item>) {
  const list = useRef<FlashListRef<Item>>(null);
  const { addDrawnRow, startCounting } = useBlankArea(list, listName);

  const renderReportedItem = useCallback(
    (info: ListRenderItemInfo<Item>) => (
      <Reported index={info.index} onDrawn={info.index % numColumns === 0 ? addDrawnRow : undefined}>
        {renderItem?.(info)}
      </Reported>
    ),
    [renderItem, numColumns, addDrawnRow],
  );
  const reportLoad: FlashListProps<Item>['onLoad'] = ({ elapsedTimeInMs: loadingTimeInMs }) => {
    startCounting();
    analyticsService.track({ type: 'list_loading_time_in_ms', listName, loadingTimeInMs });
  };

  return (
    <VerticalFlatList
      {...props}
      {...{ ref: list }}
      numColumns={numColumns}
      renderItem={renderReportedItem}
      onLoad={reportLoad}
    />
  );
}) as <Item>(props: Props<Item>) => ReactNode;

/** Adds up the height of rows that were only drawn when they were already in view. */
function useBlankArea<Item>(list: { current: FlashListRef<Item> | null }, listName: string) {
  const isCounting = useRef(false);
  const blank = useRef({ atOnce: 0, largest: 0, total: 0 });

  const addDrawnRow = useCallback(
    (index: number) => {
      const row = isCounting.current && list.current?.getLayout(index);
      if (!list.current || !row) return;
      const top = list.current.getAbsoluteLastScrollOffset();
      const bottom = top + list.current.getWindowSize().height;
      const inView = Math.min(row.y + row.height, bottom) - Math.max(row.y, top);
      if (inView <= 0) return;
      const { current } = blank;
      // Rows that are drawn together were also blank together.
      if (current.atOnce === 0) queueMicrotask(() => (current.atOnce = 0));
      current.atOnce += inView;
      current.total += inView;
      current.largest = Math.max(current.largest, current.atOnce);
    },
    [list],
  );

  useEffect(() => {
    const { current } = blank;
    return () =>
      analyticsService.track({
        type: 'list_blank_area',
        listName,
        cumulativeBlankArea: current.total,
        maxBlankArea: current.largest,
      });
  }, [listName]);

  const startCounting = () => {
    isCounting.current = true;
  };
  return { addDrawnRow, startCounting };
}

interface ReportedProps {
  index: number;
  onDrawn?: (index: number) => void;
  children: ReactNode;
}

function Reported({ index, onDrawn, children }: ReportedProps) {
  const drawnIndex = useRef<number>(undefined);
  useLayoutEffect(() => {
    // Effects also run when the list's tab comes back into view. No row was blank then.
    if (drawnIndex.current === index) return;
    drawnIndex.current = index;
    onDrawn?.(index);
  }, [index, onDrawn]);
  return children;
}
