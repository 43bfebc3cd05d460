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
   * Called on every change, so that a meal that is logged while the member types gets the new title. If the
   * field is empty, called with the title from before the edit.
   */
  onTitleEdited: (title: string) => void;
}

/** The meal's name, which the member can edit in place. */
export function AnimatedEditableTitle({ title, onTitleEdited }: Props) {
  const { trackTitleLoaded, trackTitleTapped } = useTitleAnalyticsTracking(title);
  const input = useRef<TextInput>(null);
  /** Set while the member edits the title. */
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
          // The return key finishes the title instead of adding a line.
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
          // Without this handler, the return key still adds a line in browsers.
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
  // With `fieldSizing`, the field grows with its text in browsers. On phones it does so anyway.
  input: { fieldSizing: 'content', padding: 0, textAlignVertical: 'top', width: '100%' } as TextStyle,
  text: { ...DSTypography.lotaH6Regular, color: DSColors.textPrimary },
  title: { alignItems: 'flex-start', flexDirection: 'row', gap: DSGrid[12], marginBottom: DSGrid[16] },
});
