import {
  DSColors,
  DSDefaultScreenHorizontalPadding,
  DSGrid,
  DSScreen,
  DSScreenColumn,
  useStickyNavScrollHandler,
} from 'design-system';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AnimatedHeaderImage, AnimatedHeaderImageContainer } from './AnimatedHeaderImage';
import type { PhotoSource } from './use-photo-source';

/**
 * Returns the picture of a `PictureScreen` and its scroll offset. If there is no picture, `placeholderRatio`
 * is the height of the placeholder relative to its width.
 */
export function useScreenPicture(photoSource: PhotoSource | undefined, placeholderRatio = 1) {
  const { width } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const { scrollY, scrollHandler } = useStickyNavScrollHandler();
  // Limits the height. In a wide window, the picture would leave no space for the content.
  const height = Math.min(width, DSScreenColumn.maxWidth) * (photoSource ? 1 : placeholderRatio);
  return { photoSource, scrollY, scrollHandler, imageWidth: width, imageHeight: height + top };
}

type Picture = ReturnType<typeof useScreenPicture>;

interface Props extends Omit<
  ComponentProps<typeof DSScreen>,
  'backgroundColor' | 'horizontalPadding' | 'onScroll'
> {
  picture: Picture;
}

/** A screen whose content scrolls over a picture, which fades. The content has to begin with `OnPicture`. */
export const PictureScreen = ({ picture: { scrollHandler, ...image }, ...screen }: Props) => (
  <View style={styles.screen}>
    <AnimatedHeaderImageContainer scrollY={image.scrollY} imageHeight={image.imageHeight}>
      <AnimatedHeaderImage {...image} />
    </AnimatedHeaderImageContainer>
    <DSScreen
      backgroundColor="transparent"
      fadeColor={DSColors.surfacePrimary}
      horizontalPadding={false}
      onScroll={scrollHandler}
      {...screen}
    />
  </View>
);

interface OnPictureProps {
  picture: Pick<Picture, 'imageHeight'>;
  /** Height of the part of the picture that the content covers from the beginning. */
  hiddenHeight: number;
  /** Shown on the right, at the bottom of the picture. */
  button?: ReactNode;
  /** Shown on the left, at the bottom of the picture. */
  children: ReactNode;
}

/**
 * Leaves space for the picture at the top of the content. Its children appear at the bottom of the picture.
 */
export const OnPicture = ({ picture, hiddenHeight, button, children }: OnPictureProps) => (
  <View style={[styles.onPicture, { height: picture.imageHeight - hiddenHeight }]}>
    <View style={styles.beginning}>{children}</View>
    {button}
  </View>
);

const styles = StyleSheet.create({
  beginning: { flexShrink: 1 },
  onPicture: {
    ...DSScreenColumn,
    alignItems: 'flex-end',
    flexDirection: 'row',
    gap: DSGrid[12],
    justifyContent: 'space-between',
    paddingBottom: DSGrid[12],
    paddingHorizontal: DSDefaultScreenHorizontalPadding,
  },
  screen: { backgroundColor: DSColors.surfacePrimary, flex: 1 },
});
