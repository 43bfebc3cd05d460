import { useIsFocused } from '@react-navigation/native';
import { DSGrid, DSSegmentedProgressBar } from 'design-system';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ProgramLearnContent } from '~/domain/programs/program-levels';
import { isScreenReaderEnabled } from '~/platform/screen-reader/is-screen-reader-enabled';
import type { createWatchedValue } from '~/platform/watched-value/watched-value';

interface Props {
  isPaused: boolean;
  currentPageIdx: number;
  pages: ProgramLearnContent[];
  /** Share of the current video that has played, from 0 to 1. Only used on pages with a video. */
  filmShare: ReturnType<typeof createWatchedValue<number>>;
  goNext: () => void;
}

const TICK_MS = 100;
const TICKS_OF_PAGE = 150;

/**
 * Shows a segment for each page. On a text page, the segment fills with time and then turns the page. On a
 * video page, it follows the video.
 */
export function HeaderProgressBar({ isPaused, currentPageIdx, pages, filmShare, goNext }: Props) {
  const [ticks, setTicks] = useState(0);
  const share = filmShare.useValue();
  const page = pages[currentPageIdx];
  const isFilm = page?.type === 'VIDEO';
  const isRunning = useIsFocused() && !isPaused && Boolean(page) && !isFilm && !isScreenReaderEnabled();

  useEffect(() => {
    if (!isRunning) return undefined;
    const timer = setInterval(() => setTicks((before) => before + 1), TICK_MS);
    return () => clearInterval(timer);
  }, [isRunning]);

  const turnPage = useEffectEvent(goNext);
  const isFull = ticks >= TICKS_OF_PAGE;
  useEffect(() => {
    if (isFull) turnPage();
  }, [isFull]);

  const current = isFilm ? share : ticks / TICKS_OF_PAGE;
  return (
    <View style={styles.bar}>
      <DSSegmentedProgressBar
        foregroundColor="secondaryBrandDefault"
        progressSegments={pages.map((_, place) => {
          if (place === currentPageIdx) return current;
          return place < currentPageIdx ? 1 : 0;
        })}
      />
    </View>
  );
}

const styles = StyleSheet.create({ bar: { flex: 1, paddingHorizontal: DSGrid[8] } });
