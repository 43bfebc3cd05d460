import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { DSIcon } from '../icon/DSIcon';
import { DSImage, type DSImageProps } from '../media/DSImage';
import { DSColors } from '../tokens/colors';
import { DSGrid } from '../tokens/spacing';
import { Touchable } from '../../base/Touchable';
import { DSRectLoader } from '../visuals/DSRectLoader';

/** An image that opens full screen, where it can be zoomed. */
export function DSExpandableImage({ isLoading = false, style, onLoad, ...imageProps }: DSImageProps) {
  const [aspectRatio, setAspectRatio] = useState<number>();
  const [hasFailed, setHasFailed] = useState(false);
  const [isOpen, setIsOpen] = useState(false);
  // Loaded when the member opens the image, because its code for gestures is large.
  const [fullScreen, setFullScreen] = useState<typeof import('./FullScreenImage')>();

  const open = async () => {
    setFullScreen(await import('./FullScreenImage'));
    setIsOpen(true);
  };

  if (isLoading) return <DSImage isLoading style={style} />;

  return (
    <View accessible={false}>
      <Touchable
        accessible={aspectRatio !== undefined}
        accessibilityRole="imagebutton"
        accessibilityLabel="Tap to expand"
        disabled={aspectRatio === undefined}
        onPress={open}
        style={[style, styles.frame]}
      >
        <DSImage
          {...imageProps}
          onLoad={(event) => {
            setAspectRatio(event.source.width / event.source.height);
            onLoad?.(event);
          }}
          onError={() => setHasFailed(true)}
          style={StyleSheet.absoluteFill}
        />
        {aspectRatio !== undefined ? (
          <View style={styles.badge}>
            <DSIcon name="ScaleUp" size="s" backgroundColor="surfacePrimary" padding={DSGrid[8]} />
          </View>
        ) : hasFailed ? (
          <View style={styles.missing}>
            <DSIcon name="Photos" size="xl" color="textTertiary" />
          </View>
        ) : (
          <DSRectLoader />
        )}
      </Touchable>
      {fullScreen && aspectRatio !== undefined ? (
        <fullScreen.FullScreenImage
          {...imageProps}
          aspectRatio={aspectRatio}
          isOpen={isOpen}
          onClose={() => setIsOpen(false)}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  missing: {
    alignItems: 'center',
    backgroundColor: DSColors.surfaceTertiary,
    height: '100%',
    justifyContent: 'center',
  },
  badge: { position: 'absolute', right: DSGrid[16], top: DSGrid[16] },
});
