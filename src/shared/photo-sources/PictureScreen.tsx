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

/** The picture of a `PictureScreen`, and how far the content has moved over it. `placeholderRatio` is for one without. */
export function useScreenPicture(photoSource: PhotoSource | undefined, placeholderRatio = 1) {
  const { width } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const { scrollY, scrollHandler } = useStickyNavScrollHandler();
  // In a wide window the picture would leave no room for the content.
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

/** A picture, over which the content moves while it fades. Of its content, `OnPicture` comes first. */
export const PictureScreen = ({ picture: { scrollHandler, ...image }, ...screen }: Props) => (
  <View style={styles.screen}>
    <AnimatedHeaderImageContainer scrollY={image.scrollY} imageHeight={image.imageHeight}>
      <AnimatedHeaderImage {...image} />
    </AnimatedHeaderImageContainer>
    <DSScreen
      backgroundColor="transparent"
      footColor={DSColors.surfacePrimary}
      horizontalPadding={false}
      onScroll={scrollHandler}
      {...screen}
    />
  </View>
);

interface OnPictureProps {
  picture: Pick<Picture, 'imageHeight'>;
  /** Of the picture, what the content below hides from the beginning. */
  hiddenHeight: number;
  /** At the end of its foot. */
  button?: ReactNode;
  /** At the beginning. */
  children: ReactNode;
}

/** Leaves the picture in view, but for what stands at its foot. */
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
