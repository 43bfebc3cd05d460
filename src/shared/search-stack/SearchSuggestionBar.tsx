import { DSColorPalette, DSGrid, DSText, FadingPresence, Touchable } from 'design-system';
import { StyleSheet } from 'react-native';

import { keepingFocus } from '~/platform/keyboard/keeping-focus';
import { useIsTyping } from '~/platform/keyboard/use-is-typing';

interface Props {
  text: string;
  onPress: () => void;
  isDisabled?: boolean;
}

/** Suggests a text while the member is typing. A press accepts it. */
export function SearchSuggestionBar({ text, onPress, isDisabled = false }: Props) {
  const isTyping = useIsTyping();
  return (
    <FadingPresence isShown={isTyping} direction="up">
      <Touchable
        accessibilityRole="button"
        disabled={isDisabled}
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

const styles = StyleSheet.create({
  bar: {
    backgroundColor: DSColorPalette.core.lightNeutral[300],
    height: DSGrid[48],
    justifyContent: 'center',
    paddingHorizontal: DSGrid[16],
  },
});
