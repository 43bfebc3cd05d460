import { Modal, StyleSheet, useWindowDimensions, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ownPresses } from '../../base/own-presses';
import { DSRoundButton } from '../buttons/DSRoundButton';
import { DSImage, type DSImageProps } from '../media/DSImage';
import { colorPalette } from '../tokens/colors';
import { DSGrid } from '../tokens/spacing';
import { ZoomContainer } from './ZoomContainer';

interface Props extends Omit<DSImageProps, 'style'> {
  /** Width divided by height. */
  aspectRatio: number;
  isOpen: boolean;
  onClose: () => void;
}

export function FullScreenImage({ aspectRatio, isOpen, onClose, ...imageProps }: Props) {
  const { width, height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const size =
    height > width ? { width, height: width / aspectRatio } : { width: height * aspectRatio, height };

  return (
    <Modal
      visible={isOpen}
      animationType="fade"
      transparent={false}
      statusBarTranslucent
      onRequestClose={onClose}
      {...ownPresses}
    >
      <GestureHandlerRootView style={styles.window}>
        <ZoomContainer contentSize={size} windowSize={{ width, height }}>
          <DSImage
            accessibilityRole="image"
            accessibilityLabel="Pinch to zoom"
            {...imageProps}
            style={size}
          />
        </ZoomContainer>
        <View style={[styles.close, { top: top + DSGrid[16] }]}>
          <DSRoundButton
            variant="quaternary"
            size="m"
            iconName="CloseSmall"
            accessibilityLabel="Tap to close"
            onPress={onClose}
          />
        </View>
      </GestureHandlerRootView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  window: { backgroundColor: colorPalette.core.darkNeutral[900], flex: 1 },
  close: { position: 'absolute', right: DSGrid[16] },
});
