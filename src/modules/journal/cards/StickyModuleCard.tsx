import { DSBorderRadius, DSColors, DSGrid, DSIcon, DSImage, DSText } from 'design-system';
import { DebouncedPressable } from 'design-system/base/DebouncedPressable';
import type { ReactNode } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';

interface Props {
  primaryText: string;
  secondaryText: ReactNode;
  image: ImageSourcePropType;
  backgroundColor: string;
  onTap: () => void;
}

/** A wide card with a picture, which opens something when it is pressed. */
export function StickyModuleCard({ primaryText, secondaryText, image, backgroundColor, onTap }: Props) {
  return (
    <DebouncedPressable accessibilityRole="button" onPress={onTap} style={[styles.card, { backgroundColor }]}>
      <DSImage source={image} resizeMode="cover" style={styles.image} />
      <View style={styles.texts}>
        <DSText typography="p2Regular">{primaryText}</DSText>
        <DSText typography="p3Light">{secondaryText}</DSText>
      </View>
      <View style={styles.badge}>
        <DSIcon name="ArrowRightSmallRightAligned" size="xs" />
      </View>
    </DebouncedPressable>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    borderRadius: DSBorderRadius[8],
    flexDirection: 'row',
    gap: DSGrid[12],
    marginHorizontal: DSGrid[24],
    marginVertical: DSGrid[16],
    minHeight: DSGrid[72],
    overflow: 'hidden',
    paddingRight: DSGrid[12],
  },
  image: { height: DSGrid[72], width: DSGrid[72] },
  texts: { flex: 1, paddingVertical: DSGrid[8] },
  badge: {
    alignItems: 'center',
    alignSelf: 'flex-end',
    backgroundColor: DSColors.scoresAverage,
    borderRadius: DSBorderRadius.full,
    height: DSGrid[24],
    justifyContent: 'center',
    marginBottom: DSGrid[8],
    width: DSGrid[24],
  },
});
