import {
  DSColors,
  DSDefaultScreenHorizontalPadding,
  DSGrid,
  DSScreen,
  useStickyNavScrollHandler,
} from 'design-system';
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { FreemiumAnimatedImageHeader } from '~/shared/photo-sources/FreemiumAnimatedImageHeader';
import type { PhotoSource } from '~/shared/photo-sources/use-photo-source';

import { ConfirmScreenHeader } from './ConfirmScreenHeader';
import { useMealPhotoHeight } from './use-meal-photo-height';

/** Used until the real height has been measured. */
const USUAL_HEADER_HEIGHT = 100;

interface Props {
  photo?: PhotoSource;
  mealName?: string;
  mealScore?: number;
  onGoBack: () => void;
  footer: ReactNode;
  children: ReactNode;
}

/**
 * The layout of the confirm screen: the meal's photo at the top, and the content, which scrolls up to the
 * header.
 */
export function MealPhotoScreen({ photo, mealName, mealScore, onGoBack, footer, children }: Props) {
  const { scrollY, scrollHandler } = useStickyNavScrollHandler();
  const [headerHeight, setHeaderHeight] = useState(USUAL_HEADER_HEIGHT);
  const imageSize = useMealPhotoHeight();

  return (
    <View style={styles.screen}>
      {photo ? (
        <FreemiumAnimatedImageHeader scrollY={scrollY} imageSource={photo} imageSize={imageSize} />
      ) : null}
      <DSScreen
        backgroundColor="transparent"
        fadeColor={DSColors.surfaceSecondary}
        horizontalPadding={false}
        onScroll={scrollHandler}
        stickyHeader={
          <ConfirmScreenHeader
            scrollY={scrollY}
            scrollYOffset={imageSize - headerHeight / 2}
            mealName={mealName}
            mealScore={mealScore}
            onGoBack={onGoBack}
            setHeaderHeight={setHeaderHeight}
          />
        }
        stickyFooter={<View style={styles.footer}>{footer}</View>}
      >
        {photo ? (
          <View
            testID="title-and-ingredients-list"
            style={[styles.photoSpace, { height: imageSize - headerHeight }]}
          />
        ) : null}
        {children}
      </DSScreen>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { paddingHorizontal: DSDefaultScreenHorizontalPadding, paddingTop: DSGrid[12] },
  photoSpace: { marginBottom: DSGrid[16] },
  screen: { backgroundColor: DSColors.surfaceSecondary, flex: 1 },
});
