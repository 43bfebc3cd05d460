import { DSColorPalette, DSGrid, DSText, FadingPresence, Touchable } from 'design-system';
import { StyleSheet } from 'react-native';

import { useIsTyping } from '~/platform/keyboard/use-is-typing';

interface Props {
  text: string;
  onPress: () => void;
  isDisabled?: boolean;
}

/** Offers what the member may be about to type, just above the keyboard. */
export function SearchSuggestionBar({ text, onPress, isDisabled = false }: Props) {
  const isTyping = useIsTyping();
  return (
    <FadingPresence isShown={isTyping} direction="up">
      <Touchable
        accessibilityRole="button"
        disabled={isDisabled}
        // Pressed with a mouse, it would take the focus from the field, and be gone before the press ends.
        {...keepingFocus}
        onPress={onPress}
        style={styles.bar}
      >
        <DSText typography="p2Light" numberOfLines={1} textAlign="center">
          {text}
        </DSText>
      </Touchable>
    </FadingPresence>
  );
}

const keepingFocus = { onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault() };

const styles = StyleSheet.create({
  bar: {
    backgroundColor: DSColorPalette.core.lightNeutral[300],
    height: DSGrid[48],
    justifyContent: 'center',
    paddingHorizontal: DSGrid[16],
  },
});
