import { DSBorderRadius, DSButton, DSColors, DSGrid, DSText, Touchable } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { CloseButton } from './CloseButton';
import type { AppModalContentProps } from './modal-requests';

/** Shows a title, a text and an optional button. `onPressCta` is the button's label, not a function. */
export function GenericModal({
  title,
  subtitle,
  onPressCta,
  isModalPressable = false,
  onClose,
  onPress,
}: AppModalContentProps<'GENERIC_MODAL'>) {
  const press = () => onPress();
  const content = (
    <View style={styles.content}>
      <View style={styles.close}>
        <CloseButton onPress={onClose} />
      </View>
      <DSText typography="nantesH4Light" textAlign="center" accessibilityRole="header">
        {title}
      </DSText>
      <DSText typography="p2Regular" textAlign="center">
        {subtitle}
      </DSText>
      {onPressCta ? <DSButton size="xl" variant="secondary" text={onPressCta} onPress={press} /> : null}
    </View>
  );
  return isModalPressable ? (
    <Touchable style={styles.card} onPress={press}>
      {content}
    </Touchable>
  ) : (
    <View style={styles.card}>{content}</View>
  );
}

const styles = StyleSheet.create({
  card: {
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[16],
    flexDirection: 'row',
    justifyContent: 'center',
  },
  close: { alignSelf: 'stretch', alignItems: 'flex-end' },
  content: {
    flex: 1,
    alignItems: 'center',
    gap: DSGrid[16],
    paddingBottom: DSGrid[24],
    paddingHorizontal: DSGrid[16],
    paddingTop: DSGrid[12],
  },
});
