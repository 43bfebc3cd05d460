import { DSColors, DSTypography } from 'design-system';
import { bareInput } from 'design-system/blocks/inputs/bare-input';
import { useGrowingField } from 'design-system/blocks/inputs/use-growing-field';
import { useScaledTextStyle } from 'design-system/base/font-scale';
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { Platform, StyleSheet, TextInput, View, type TextStyle } from 'react-native';

import { prefersReducedMotion } from '~/platform/reduced-motion/prefers-reduced-motion';
import { useMealInEdit } from '~/shared/in-edit/in-edit';
import { onDishNameUpdate, onMealNameUpdated } from '~/store/slices/meal-logging';
import '~/translations/en/add-meal';
import { t } from '~/translations/i18n';

const scaling = { maxFontSizeMultiplier: 2 };

const PAUSE_MS = 500;
const TYPING_DELAY_MS = 700;
const LETTER_MS = 100;

export interface MealNameHandle {
  /** Puts the name that is being typed into the meal at once. */
  commitTypedName: () => void;
}

interface Props {
  ref?: Ref<MealNameHandle>;
  /** Id of the meal's only dish, which gets the same name. Missing if the dishes keep their own names. */
  dishId?: string;
  dishName: string;
  isPhotoLogging: boolean;
}

/**
 * Returns the text of the field, and a function that changes it. Until the member types, the text is the name
 * of the meal. A name that was found in a photo appears letter by letter.
 */
function useText(name: string, isPhotoLogging: boolean) {
  const [isWriting, setIsWriting] = useState(isPhotoLogging && !prefersReducedMotion());
  const [text, setText] = useState(isWriting ? '' : isPhotoLogging ? name : undefined);

  const write = useEffectEvent((length: number) => {
    setText(name.slice(0, Math.max(0, length)));
    if (length >= name.length) setIsWriting(false);
  });
  useEffect(() => {
    if (!isWriting) return;
    const start = Date.now() + TYPING_DELAY_MS;
    // Counts the letters by the elapsed time, because the timer runs late on a busy phone.
    const timer = setInterval(() => write(Math.ceil((Date.now() - start) / LETTER_MS)), LETTER_MS);
    return () => clearInterval(timer);
  }, [isWriting]);

  const type = (typed: string) => {
    setIsWriting(false);
    setText(typed);
  };
  return [text ?? name, type] as const;
}

/** A field for the name of the meal. Only a name that the member has typed is put into the meal. */
export function DishNameInput({ ref, dishId, dishName, isPhotoLogging }: Props) {
  const { dispatch } = useMealInEdit();
  const textStyle = useScaledTextStyle(styles.text, scaling);
  const [text, type] = useText(dishName, isPhotoLogging);
  const input = useRef<TextInput>(null);
  useGrowingField(input, text);

  const unsavedName = useRef<{ dishId?: string; name: string }>(undefined);
  const commitTypedName = () => {
    const change = unsavedName.current;
    unsavedName.current = undefined;
    if (!change?.name.trim() || change.name === dishName) return;
    // The dish may have been removed since the member typed.
    if (dishId && change.dishId === dishId) dispatch(onDishNameUpdate({ dishId, name: change.name }));
    dispatch(onMealNameUpdated(change.name));
  };
  useImperativeHandle(ref, () => ({ commitTypedName }));

  const commitAfterPause = useEffectEvent(commitTypedName);
  useEffect(() => {
    const timer = setTimeout(() => commitAfterPause(), PAUSE_MS);
    return () => clearTimeout(timer);
  }, [text]);

  return (
    <View accessibilityRole="header" accessibilityLabel={dishName}>
      <TextInput
        {...scaling}
        ref={input}
        accessibilityLabel={t('add-meal-screen.meal-name')}
        // Without this, the return key would start a new line instead of closing the field.
        blurOnSubmit
        multiline
        numberOfLines={Platform.OS === 'web' ? 1 : undefined}
        onBlur={() => {
          commitTypedName();
          // If the member has deleted the whole name, shows the previous one again.
          if (text.trim() === '') type(dishName);
        }}
        onChangeText={(name) => {
          unsavedName.current = { dishId, name };
          type(name);
        }}
        returnKeyType="done"
        scrollEnabled={false}
        style={[bareInput, styles.input, textStyle]}
        value={text}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // `fieldSizing` makes the field grow with its text in browsers. Phones do this by themselves.
  input: {
    borderBottomWidth: 1,
    borderColor: DSColors.borderQuaternary,
    fieldSizing: 'content',
    minHeight: 44,
    textAlignVertical: 'center',
    width: '100%',
  } as TextStyle,
  text: { ...DSTypography.nantesH5Light, color: DSColors.textPrimary },
});
