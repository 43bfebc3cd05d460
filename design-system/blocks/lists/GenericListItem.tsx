import type { ReactNode } from 'react';
import { StyleSheet, View, type FlexAlignType, type StyleProp, type ViewStyle } from 'react-native';

import { DSRow } from '../../base/DSRow';
import { DSText } from '../text/DSText';
import { DSColors, type ColorRole } from '../tokens/colors';
import { DSBorderRadius, DSGrid } from '../tokens/spacing';
import { LoadablePrimaryLabel } from './LoadablePrimaryLabel';

/** Width and height of the round image, in points. */
export const ListItemSizes = { 'extra-small': 32, small: 40, normal: 56, medium: 72 } as const;

export interface GenericListItemProps {
  size?: keyof typeof ListItemSizes;
  containerStyle?: StyleProp<ViewStyle>;
  imageView?: ReactNode;
  imageViewShadow?: boolean;
  /** A badge at the image's right edge. */
  imageAccessoryView?: ReactNode;
  showImageAccessoryView?: boolean;
  /** Vertical position of the badge. */
  imageAccessoryViewAlignment?: FlexAlignType;
  primaryView?: ReactNode;
  /** If true and `primaryLabel` is missing, shows a loading bar instead. */
  showPrimaryLabel?: boolean;
  primaryLabel?: string;
  primaryLabelLines?: number;
  secondaryLabel?: string;
  secondaryLabelColor?: ColorRole;
  secondaryView?: ReactNode;
  rightView?: ReactNode;
  /** The gap to the next row. */
  rhythm?: number;
  testID?: string;
  primaryLabelTestID?: string;
  secondaryLabelTestID?: string;
  children?: ReactNode;
}

/** A row with a round image, labels beside it, and optional content on the right. */
export function GenericListItem({
  size = 'normal',
  containerStyle,
  imageView,
  imageViewShadow = false,
  imageAccessoryView,
  showImageAccessoryView = false,
  imageAccessoryViewAlignment = 'center',
  primaryView,
  showPrimaryLabel = false,
  primaryLabel,
  primaryLabelLines,
  secondaryLabel,
  secondaryLabelColor = 'textSecondary',
  secondaryView,
  rightView,
  rhythm,
  testID,
  primaryLabelTestID,
  secondaryLabelTestID,
  children,
}: GenericListItemProps) {
  const side = ListItemSizes[size];
  return (
    <DSRow testID={testID} style={[styles.row, { marginBottom: rhythm }, containerStyle]}>
      <DSRow style={{ height: side, width: side }}>
        <View renderToHardwareTextureAndroid style={[styles.image, imageViewShadow && styles.shadow]}>
          {imageView}
        </View>
        {showImageAccessoryView ? (
          <View style={[styles.badge, { alignSelf: imageAccessoryViewAlignment }]}>{imageAccessoryView}</View>
        ) : null}
      </DSRow>
      <View style={styles.labels}>
        {primaryView}
        {showPrimaryLabel ? (
          <View style={styles.primaryLabel}>
            <LoadablePrimaryLabel
              label={primaryLabel}
              numberOfLines={primaryLabelLines}
              testID={primaryLabelTestID}
            />
          </View>
        ) : null}
        {secondaryLabel ? (
          <DSText typography="p4Light" color={secondaryLabelColor} testID={secondaryLabelTestID}>
            {secondaryLabel}
          </DSText>
        ) : null}
        {secondaryView}
        {children}
      </View>
      {rightView}
    </DSRow>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexGrow: 1 },
  image: {
    alignItems: 'center',
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius.full,
    flex: 1,
    justifyContent: 'center',
    overflow: 'hidden',
  },
  shadow: {
    overflow: 'visible',
    shadowColor: '#000',
    shadowOffset: { width: 1, height: 1 },
    shadowOpacity: 0.1,
    shadowRadius: 15,
  },
  badge: { position: 'absolute', right: -DSGrid[8] },
  labels: { flex: 1, marginHorizontal: DSGrid[16] },
  primaryLabel: { marginBottom: DSGrid[2] },
});
