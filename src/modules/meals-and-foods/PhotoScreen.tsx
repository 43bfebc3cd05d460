import { DSColors, DSGrid, DSScreen, DSScreenColumn, DSText, useStickyNavScrollHandler } from 'design-system';
import { useTopBarHeight } from 'design-system/blocks/top-navigation/use-top-bar-height';
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { HeroTopNavigation } from '~/shared/navigation/HeroTopNavigation';
import { FreemiumAnimatedImageHeader } from '~/shared/photo-sources/FreemiumAnimatedImageHeader';
import type { PhotoSource } from '~/shared/photo-sources/use-photo-source';

/** Height of the part of the photo that the content covers. */
const OVERLAP = 100;

interface Props {
  photo?: PhotoSource;
  /** If true, leaves room for a photo that is still loading. */
  isPhotoAwaited?: boolean;
  name?: string;
  nameLabel: string;
  children: ReactNode;
}

/** Shows a meal or a food below its photo. The photo moves away as the member scrolls. */
export function PhotoScreen({ photo, isPhotoAwaited = false, name, nameLabel, children }: Props) {
  const barHeight = useTopBarHeight();
  const window = useWindowDimensions();
  const { scrollY, scrollHandler } = useStickyNavScrollHandler();
  const imageSize = Math.min(window.width, DSScreenColumn.maxWidth);
  const heroHeight = photo || isPhotoAwaited ? imageSize - OVERLAP : barHeight;

  return (
    <View style={styles.screen}>
      {photo ? (
        <FreemiumAnimatedImageHeader scrollY={scrollY} imageSource={photo} imageSize={imageSize} />
      ) : null}
      <DSScreen
        backgroundColor="transparent"
        onScroll={scrollHandler}
        enableOverlayHeaderShadow={false}
        fadeColor={DSColors.surfaceSecondary}
        overlayHeader={
          <HeroTopNavigation
            scrollY={scrollY}
            heroHeight={heroHeight}
            groundColor={DSColors.surfaceSecondary}
          />
        }
      >
        <View style={{ height: heroHeight }} />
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
