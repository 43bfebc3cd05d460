import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { DSShadowStyleByElevation } from '../tokens/spacing';

interface Props {
  isShadowEnabled: boolean;
  children: ReactNode;
}

/** A header that floats over the content. */
export const OverlayHeaderContainer = memo(function OverlayHeaderContainer({
  isShadowEnabled,
  children,
}: Props) {
  return <View style={[styles.container, isShadowEnabled && DSShadowStyleByElevation[5]]}>{children}</View>;
});

const styles = StyleSheet.create({
  container: { left: 0, position: 'absolute', right: 0, top: 0, zIndex: 2 },
});
