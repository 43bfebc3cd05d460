import { useFocusEffect } from '@react-navigation/native';
import {
  DSBorderRadius,
  DSColorPalette,
  DSColors,
  DSGrid,
  DSIcon,
  DSRoundButton,
  DSTypography,
} from 'design-system';
import { bareInput } from 'design-system/blocks/inputs/bare-input';
import { searchTypography } from 'design-system/blocks/inputs/search-typography';
import { useGrowingField } from 'design-system/blocks/inputs/use-growing-field';
import { useScaledTextStyle } from 'design-system/base/font-scale';
import { use, useCallback, useRef, useState } from 'react';
import { StyleSheet, TextInput, View, type TextStyle } from 'react-native';

import { afterInteractions } from '~/platform/deferred-work';

import { SearchScreenContext } from './SearchScreenContext';

interface Props {
  value: string;
  onChange: (text: string) => void;
  placeholder?: string;
  /** If true, the field gets the focus whenever its screen does. */
  shouldAutoFocus?: boolean;
  /** Use `lightMode` on a coloured background. */
  colorVariant?: 'default' | 'lightMode';
  testID?: string;
}

/** The text field of the search screens. The parent controls its text. */
export function SearchInput({
  value,
  onChange,
  placeholder,
  shouldAutoFocus = true,
  colorVariant = 'default',
  testID,
}: Props) {
  const { multilineSearchBar, getHeaderTitle } = use(SearchScreenContext);
  const input = useRef<TextInput>(null);
  const [isFocused, setIsFocused] = useState(shouldAutoFocus);
  const textStyle = useScaledTextStyle(fieldText, {});
  useGrowingField(input, value);

  useFocusEffect(
    useCallback(
      () => (shouldAutoFocus ? afterInteractions(() => input.current?.focus()) : undefined),
      [shouldAutoFocus],
    ),
  );

  const clear = () => {
    onChange('');
    input.current?.focus();
  };

  return (
    <View style={[styles.box, styles[colorVariant], isFocused && styles.focused]}>
      <DSIcon name="Search" size="s" />
      <TextInput
        ref={input}
        accessibilityLabel={placeholder ?? getHeaderTitle()}
        clearButtonMode="never"
        keyboardType="default"
        multiline={multilineSearchBar}
        onBlur={() => setIsFocused(false)}
        onChangeText={onChange}
        onFocus={() => setIsFocused(true)}
        placeholder={placeholder}
        placeholderTextColor={DSColors.textSecondary}
        returnKeyType={multilineSearchBar ? 'default' : 'search'}
        selectionColor={DSColorPalette.system.red[300]}
        style={[bareInput, styles.input, textStyle]}
        testID={testID}
        value={value}
      />
      {value ? (
        <DSRoundButton
          variant="quinary"
          size="s"
          iconName="CloseLarge"
          accessibilityLabel="Clear text"
          onPress={clear}
        />
      ) : null}
    </View>
  );
}

const { fontFamily, fontSize } = DSTypography[searchTypography];
// Browsers use a larger font (see `searchTypography`). With the line height of the phones, as many lines fit
// into the field.
const fieldText = { fontFamily, fontSize, lineHeight: DSTypography.p3Regular.lineHeight };

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    borderColor: DSColors.transparent,
    borderRadius: DSBorderRadius[12],
    borderWidth: 1,
    flex: 1,
    flexDirection: 'row',
    gap: DSGrid[8],
    maxHeight: DSGrid[80],
    minHeight: DSGrid[40],
    overflow: 'hidden',
    paddingHorizontal: DSGrid[12],
    paddingVertical: DSGrid[6],
  },
  default: { backgroundColor: DSColors.surfaceSecondary },
  lightMode: { backgroundColor: DSColors.surfacePrimary },
  focused: { borderColor: DSColors.surfaceQuaternary },
  // `fieldSizing` makes the field grow with its text in browsers. Phones do this by themselves.
  input: {
    color: DSColors.textPrimary,
    fieldSizing: 'content',
    flex: 1,
    minWidth: 0,
    padding: 0,
  } as TextStyle,
});
