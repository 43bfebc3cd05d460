import {
  DSColors,
  DSGrid,
  DSScreen,
  DSScreenColumn,
  DSText,
  DSTopNavigation,
  useStickyNavScrollHandler,
} from 'design-system';
import type { ReactNode } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FreemiumAnimatedImageHeader } from '~/shared/photo-sources/FreemiumAnimatedImageHeader';
import type { PhotoSource } from '~/shared/photo-sources/use-photo-source';
import { useAppNavigation } from '~/utils/navigation';

/** As far as the content reaches over the photo. */
const OVERLAP = 100;
const BAR_HEIGHT = 100;

interface Props {
  photo?: PhotoSource;
  /** Keeps its place free for a photo that may still come. */
  isPhotoAwaited?: boolean;
  name?: string;
  nameLabel: string;
  children: ReactNode;
}

/** A meal or a food under its photo, which makes way as the page scrolls. */
export function PhotoScreen({ photo, isPhotoAwaited = false, name, nameLabel, children }: Props) {
  const { top } = useSafeAreaInsets();
  const navigation = useAppNavigation();
  const window = useWindowDimensions();
  const { scrollY, scrollHandler } = useStickyNavScrollHandler();
  const imageSize = Math.min(window.width, DSScreenColumn.maxWidth);
  const headHeight = photo || isPhotoAwaited ? imageSize - OVERLAP : top + DSGrid[64];
  // Lines that pass below the way back would lose their first letters to it.
  const contact = Math.max(0, headHeight - BAR_HEIGHT);
  const groundOpacity = scrollY.interpolate({
    inputRange: [contact, contact + DSGrid[40]],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });

  return (
    <View style={styles.screen}>
      {photo ? (
        <FreemiumAnimatedImageHeader scrollY={scrollY} imageSource={photo} imageSize={imageSize} />
      ) : null}
      <DSScreen
        backgroundColor="transparent"
        onScroll={scrollHandler}
        enableOverlayHeaderShadow={false}
        overlayHeader={
          <>
            <Animated.View style={[styles.barGround, { opacity: groundOpacity }]} />
            <DSTopNavigation colorVariant="transparent" back={navigation.goBack} />
          </>
        }
      >
        <View style={{ height: headHeight }} />
        <View style={styles.content}>
          <DSText typography="lotaH6Regular" accessibilityRole="header" accessibilityLabel={nameLabel}>
            {name}
          </DSText>
          {children}
        </View>
      </DSScreen>
    </View>
  );
}

const styles = StyleSheet.create({
  barGround: {
    ...StyleSheet.absoluteFill,
    backgroundColor: DSColors.surfaceSecondary,
    pointerEvents: 'none',
  },
  content: {
    backgroundColor: DSColors.surfaceSecondary,
    borderRadius: DSGrid[24],
    gap: DSGrid[16],
    marginHorizontal: -DSGrid[16],
    padding: DSGrid[16],
    paddingTop: DSGrid[24],
  },
  screen: { backgroundColor: DSColors.surfaceSecondary, flex: 1 },
});
