import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { DSRoundButton, type DSRoundButtonProps } from '../buttons/DSRoundButton';
import { DSIcon, type IconName } from '../icon/DSIcon';
import { DSColumn } from '../../base/DSColumn';
import { DSRow } from '../../base/DSRow';
import { DSImage } from '../media/DSImage';
import { DSFoodScore } from '../scores/DSFoodScore';
import { DSColors } from '../tokens/colors';
import { DSBorderRadius, DSGrid } from '../tokens/spacing';
import { OptionalTouchable } from '../utils/OptionalTouchable';
import { CardItemText } from './CardItemText';

export const cardItemStylesBySize = {
  large: { textBlockSize: 'M', imageAspectRatio: 1.3, width: '100%', topRightButtonSize: 'l' },
  small: { textBlockSize: 'XXS', imageAspectRatio: 150 / 128, width: 150, topRightButtonSize: 'm' },
} as const;

interface Props {
  size: keyof typeof cardItemStylesBySize;
  title?: string;
  subtitle?: string;
  imageUrl?: string;
  imagePlaceholderIconName?: IconName;
  score?: number | null;
  isLoading?: boolean;
  /** If true, the card is as wide as its parent, such as a column of a grid. */
  isFullWidth?: boolean;
  onPress?: () => void;
  /** If true, the text below the picture has a border. */
  hasOutline?: boolean;
  topRightButtonsProps?: Omit<DSRoundButtonProps, 'size'>[];
  variant?: 'default' | 'containerLess';
  testID?: string;
}

/** A card with a picture and its score, and a title below them. */
export const DSCardItem = memo(function DSCardItem({
  size,
  title,
  subtitle,
  imageUrl,
  imagePlaceholderIconName = 'FoodPhoto',
  score,
  isLoading = false,
  isFullWidth = false,
  onPress,
  hasOutline = false,
  topRightButtonsProps,
  variant = 'default',
  testID,
}: Props) {
  const { textBlockSize, imageAspectRatio, width, topRightButtonSize } = cardItemStylesBySize[size];
  const hasContainer = variant === 'default';
  const imageStyle = [
    styles.image,
    { aspectRatio: imageAspectRatio, borderRadius: size === 'large' ? DSBorderRadius[8] : 0 },
  ];

  return (
    <View style={[styles.card, hasContainer && styles.container, { width: isFullWidth ? '100%' : width }]}>
      <OptionalTouchable onPress={onPress} testID={testID} style={styles.control}>
        <View>
          {imageUrl || isLoading ? (
            <DSImage source={{ uri: imageUrl }} isLoading={isLoading} style={imageStyle} />
          ) : (
            <View style={[imageStyle, styles.placeholder]}>
              <DSIcon name={imagePlaceholderIconName} size="xxl" color="textTertiary" />
            </View>
          )}
          {!isLoading && score !== undefined ? (
            <View style={styles.score}>
              <DSFoodScore score={score} hasBackground accessibilityLabel="" accessibilityHint="" />
            </View>
          ) : null}
        </View>
        <DSColumn style={[styles.text, hasContainer && styles.paddedText, hasOutline && styles.outline]}>
          <CardItemText
            title={title}
            subtitle={subtitle}
            isLoading={isLoading}
            textBlockSize={textBlockSize}
          />
        </DSColumn>
      </OptionalTouchable>
      {/* Outside the control above, so that screen readers can reach these buttons. */}
      {topRightButtonsProps ? (
        <DSRow style={styles.buttons}>
          {topRightButtonsProps.map((buttonProps, place) => (
            <DSRoundButton key={place} {...buttonProps} size={topRightButtonSize} />
          ))}
        </DSRow>
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  card: { borderRadius: DSBorderRadius[8], flexGrow: 1, overflow: 'hidden' },
  control: { flexGrow: 1 },
  container: { backgroundColor: DSColors.surfacePrimary },
  image: { width: '100%' },
  placeholder: {
    alignItems: 'center',
    backgroundColor: DSColors.surfaceSecondary,
    justifyContent: 'center',
  },
  score: { bottom: DSGrid[8], position: 'absolute', right: DSGrid[8] },
  buttons: { gap: DSGrid[8], position: 'absolute', right: DSGrid[8], top: DSGrid[8] },
  text: { flexGrow: 1, justifyContent: 'space-between', paddingTop: DSGrid[12] },
  paddedText: { paddingBottom: DSGrid[16], paddingHorizontal: DSGrid[8] },
  outline: {
    borderBottomLeftRadius: DSBorderRadius[8],
    borderBottomRightRadius: DSBorderRadius[8],
    borderColor: DSColors.borderSecondary,
    borderTopWidth: 0,
    borderWidth: 1,
  },
});
