import { DSColors, DSGrid, DSRoundButton, DSTypography, Moving } from 'design-system';
import { bareInput } from 'design-system/blocks/inputs/bare-input';
import { useGrowingField } from 'design-system/blocks/inputs/use-growing-field';
import { useScaledTextStyle } from 'design-system/base/font-scale';
import type { Motion } from 'design-system/motion/motion';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Platform, StyleSheet, TextInput, View, type TextStyle } from 'react-native';

import { writeAtEnd } from '~/platform/keyboard/write-at-end';
import '~/translations/en/meal-confirmation';
import { t } from '~/translations/i18n';

import { useTitleAnalyticsTracking } from './use-title-analytics-tracking';

const scaling = { maxFontSizeMultiplier: 2 };

interface Props {
  title: string;
  /**
   * Called with every change: a title that is being typed counts, too, when the meal is logged. While the field is empty
   * that is the title of before.
   */
  onTitleEdited: (title: string) => void;
}

/** The name of the meal, which can be changed in its place. */
export function AnimatedEditableTitle({ title, onTitleEdited }: Props) {
  const { trackTitleLoaded, trackTitleTapped } = useTitleAnalyticsTracking(title);
  const input = useRef<TextInput>(null);
  /** While the member writes. */
  const [edit, setEdit] = useState<{ text: string; titleBefore: string }>();
  const textStyle = useScaledTextStyle(styles.text, scaling);
  const shownTitle = edit?.text ?? title;
  useGrowingField(input, shownTitle);

  const tellLoaded = useEffectEvent(trackTitleLoaded);
  useEffect(() => tellLoaded(), []);

  return (
    <Moving motion={entrance} style={styles.title}>
      <View accessibilityRole="header" accessibilityLabel={title} style={styles.field}>
        <TextInput
          {...scaling}
          ref={input}
          accessibilityLabel={t('freemium-title.meal-accessibilityLabel', { name: title })}
          accessibilityHint={t('freemium-title.meal-input-accessibilityHint')}
          // The return key ends the title instead of breaking its line.
          blurOnSubmit
          multiline
          numberOfLines={Platform.OS === 'web' ? 1 : undefined}
          onBlur={() => setEdit(undefined)}
          onChangeText={(text) => {
            const { titleBefore } = edit ?? { titleBefore: title };
            setEdit({ text, titleBefore });
            onTitleEdited(text.trim() ? text : titleBefore);
          }}
          onPressIn={trackTitleTapped}
          // Without it the browser breaks the line all the same.
          onSubmitEditing={() => undefined}
          returnKeyType="done"
          scrollEnabled={false}
          style={[bareInput, styles.input, textStyle]}
          value={shownTitle}
        />
      </View>
      <DSRoundButton
        variant="quaternary"
        size="m"
        iconName="EditLeftSimple"
        accessibilityLabel={t('freemium-title.meal-accessibilityHint')}
        onPress={() => {
          input.current?.focus();
          writeAtEnd(input.current);
        }}
      />
    </Moving>
  );
}

const entrance: Motion = {
  opacity: [0, { to: 1, lasts: 400 }],
  translateY: [DSGrid[16], { to: 0, lasts: 400 }],
};

const styles = StyleSheet.create({
  field: { flex: 1 },
  // A phone's field grows with its text by itself.
  input: { fieldSizing: 'content', padding: 0, textAlignVertical: 'top', width: '100%' } as TextStyle,
  text: { ...DSTypography.lotaH6Regular, color: DSColors.textPrimary },
  title: { alignItems: 'flex-start', flexDirection: 'row', gap: DSGrid[12], marginBottom: DSGrid[16] },
});
