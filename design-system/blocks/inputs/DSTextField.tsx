import { useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import { Platform, StyleSheet, TextInput, type TextInputProps } from 'react-native';

import { DSRoundButton, type DSRoundButtonProps } from '../buttons/DSRoundButton';
import { DSIcon, type IconName } from '../icon/DSIcon';
import { DSRow } from '../../base/DSRow';
import { DSSpacer } from '../../base/DSSpacer';
import { useScaledTextStyle } from '../../base/font-scale';
import { colorPalette, DSColors } from '../tokens/colors';
import { DSBorderRadius, DSGrid } from '../tokens/spacing';
import { DSTypography } from '../tokens/typography';
import { DSText } from '../text/DSText';
import { touchSlopOf } from '../../base/touch-slop';
import { Touchable } from '../../base/Touchable';
import { bareInput } from './bare-input';
import { searchTypography } from './search-typography';

export const TextFieldStylesMap = {
  primary: { backgroundColor: 'surfacePrimary', clearButtonBackgroundColor: 'surfaceTertiary' },
  secondary: { backgroundColor: 'surfaceQuinary', clearButtonBackgroundColor: 'surfacePrimary' },
  tertiary: { backgroundColor: 'surfaceSecondary', clearButtonBackgroundColor: 'surfaceTertiary' },
} as const;

const CLEAR_BUTTON_SIDE = DSGrid[16];

interface Props extends Omit<TextInputProps, 'onPress'> {
  ref?: Ref<TextInput>;
  variant: keyof typeof TextFieldStylesMap;
  /**
   * If true, the text can't be edited. With `onPress`, the field is then a button, for example to open a
   * search screen.
   */
  disabled?: boolean;
  onPress?: () => void;
  textInputLeftIcon?: IconName;
  textInputRightIconButton?: ReactNode;
  leftIconButton?: DSRoundButtonProps;
  rightIconButton?: DSRoundButtonProps;
}

/** A search field. It always shows `value`, so the parent must update this in `onChangeText`. */
export function DSTextField({
  ref,
  variant,
  value,
  onChangeText,
  placeholder,
  disabled = false,
  onPress,
  textInputLeftIcon,
  textInputRightIconButton,
  leftIconButton,
  rightIconButton,
  accessibilityLabel = placeholder,
  ...inputProps
}: Props) {
  const input = useRef<TextInput>(null);
  useImperativeHandle(ref, () => input.current!);
  const [isFocused, setIsFocused] = useState(false);
  const { backgroundColor, clearButtonBackgroundColor } = TextFieldStylesMap[variant];
  const { fontFamily, fontSize } = DSTypography[searchTypography];
  const textStyle = useScaledTextStyle({ fontFamily, fontSize }, inputProps);

  const handlePress = () => {
    onPress?.();
    input.current?.focus();
  };

  const clear = () => {
    onChangeText?.('');
    // The clear button disappears now. Without this, the focus would be lost.
    input.current?.focus();
  };

  return (
    <DSRow style={styles.row}>
      {leftIconButton ? <DSRoundButton {...leftIconButton} /> : null}
      <Touchable
        accessible={disabled && Boolean(onPress)}
        accessibilityRole="button"
        accessibilityLabel={disabled ? accessibilityLabel : undefined}
        onPress={handlePress}
        style={[styles.box, { backgroundColor: DSColors[backgroundColor] }, isFocused && styles.focusedBox]}
      >
        {textInputLeftIcon ? <DSIcon name={textInputLeftIcon} size="s" /> : null}
        <DSSpacer size={DSGrid[8]} orientation="row" />
        {disabled ? (
          <DSText
            typography={searchTypography}
            color={value ? 'textPrimary' : 'textTertiary'}
            numberOfLines={1}
            style={styles.input}
          >
            {value || placeholder}
          </DSText>
        ) : (
          <TextInput
            ref={input}
            accessibilityLabel={accessibilityLabel}
            clearButtonMode="never"
            keyboardType="default"
            onBlur={() => setIsFocused(false)}
            onChangeText={onChangeText}
            onFocus={() => setIsFocused(true)}
            // On phones, touches on the input don't reach the `Touchable` around it.
            onTouchEnd={Platform.OS === 'web' ? undefined : handlePress}
            placeholder={placeholder}
            placeholderTextColor={DSColors.textTertiary}
            returnKeyType="search"
            selectionColor={colorPalette.brand.blue[400]}
            value={value}
            {...inputProps}
            style={[bareInput, styles.input, textStyle, inputProps.style]}
          />
        )}
        <DSSpacer size={DSGrid[8]} orientation="row" />
        {textInputRightIconButton}
        {value ? (
          <Touchable
            accessibilityRole="button"
            accessibilityLabel="Clear text"
            hitSlop={touchSlopOf(CLEAR_BUTTON_SIDE)}
            onPress={clear}
            style={[styles.clearButton, { backgroundColor: DSColors[clearButtonBackgroundColor] }]}
          >
            <DSIcon name="CloseSmall" size="xs" />
          </Touchable>
        ) : null}
      </Touchable>
      {rightIconButton ? <DSRoundButton {...rightIconButton} /> : null}
    </DSRow>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', gap: DSGrid[12], justifyContent: 'center' },
  box: {
    alignItems: 'center',
    borderColor: DSColors.transparent,
    borderRadius: DSBorderRadius[8],
    borderWidth: 1,
    flex: 1,
    flexDirection: 'row',
    minHeight: DSGrid[48],
    paddingHorizontal: DSGrid[12],
    paddingVertical: DSGrid[8],
  },
  focusedBox: { borderColor: DSColors.surfaceQuaternary },
  input: {
    color: DSColors.textPrimary,
    flex: 1,
    minHeight: DSGrid[20],
    minWidth: 0,
    paddingHorizontal: DSGrid[4],
    paddingVertical: 0,
  },
  clearButton: {
    alignItems: 'center',
    borderRadius: DSBorderRadius.full,
    height: CLEAR_BUTTON_SIDE,
    justifyContent: 'center',
    marginLeft: DSGrid[8],
    width: CLEAR_BUTTON_SIDE,
  },
});
