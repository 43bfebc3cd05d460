import { DSButton, DSGrid, DSImage, DSScreen, DSScreenColumn, DSText, DSTopNavigation } from 'design-system';
import { useIsLowWindow } from 'design-system/base/use-is-low-window';
import { usePictureLimit } from 'design-system/blocks/media/use-picture-limit';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { settings } from '~/platform/settings';

interface Props {
  picture: 'switch-edition' | 'same-email';
  title: string;
  body: string;
  back: () => void;
  button: { text: string; isDisabled?: boolean; onPress: () => void };
  children: ReactNode;
}

/** The layout of both screens that lead to the other edition. */
export const PictureScreen = ({ picture, title, body, back, button, children }: Props) => (
  <DSScreen
    backgroundColor="surfaceSecondary"
    horizontalPadding={false}
    enableOverlayHeaderShadow={false}
    overlayHeader={<DSTopNavigation colorVariant="transparent" back={back} />}
    stickyFooter={
      <View style={styles.footer}>
        <DSButton variant="secondary" size="xl" {...button} />
      </View>
    }
  >
    <View style={DSScreenColumn}>
      <DSImage
        source={{ uri: `${settings.cmsHost}/assets/freemium-profile/${picture}.webp` }}
        resizeMode="contain"
        style={[styles.picture, usePictureLimit(), useIsLowWindow() && styles.smallPicture]}
      />
      <View style={styles.texts}>
        <DSText typography="nantesH4Light" textAlign="center" accessibilityRole="header">
          {title}
        </DSText>
        <DSText typography="p2Light" textAlign="center">
          {body}
        </DSText>
        {children}
      </View>
    </View>
  </DSScreen>
);

const styles = StyleSheet.create({
  footer: { paddingHorizontal: DSGrid[16] },
  picture: { aspectRatio: 1, width: '100%' },
  // In a low window, the picture is smaller. Without this margin, it would touch the top edge.
  smallPicture: { marginTop: DSGrid[40] },
  texts: { gap: DSGrid[16], padding: DSGrid[16] },
});
