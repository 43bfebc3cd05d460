import { DSBorderRadius, DSColors, DSGrid, DSScreenColumn, DSText, Touchable } from 'design-system';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { closeDialog, type ActionSheet } from '~/platform/dialogs';

import { DialogFrame } from './DialogFrame';

/** A list of actions at the bottom of the screen. The cancel button is separate. */
export function ActionSheetWindow({ dialog }: { dialog: ActionSheet & { id: number } }) {
  const { id, title, buttons, destructiveButtonIndex, cancelButtonIndex, tintColor } = dialog;
  const insets = useSafeAreaInsets();

  const choices = buttons.map(({ text, onPress }, index) => (
    <Touchable
      key={text}
      accessibilityRole="button"
      accessibilityLabel={text}
      onPress={() => {
        closeDialog(id);
        onPress?.();
      }}
      style={({ pressed }) => [styles.choice, pressed && styles.pressed]}
    >
      <DSText
        typography="p1Regular"
        textAlign="center"
        style={{ color: index === destructiveButtonIndex ? DSColors.textFailure : tintColor }}
      >
        {text}
      </DSText>
    </Touchable>
  ));

  return (
    <DialogFrame
      dialog={dialog}
      style={{
        ...styles.screen,
        paddingTop: DSGrid[24] + insets.top,
        paddingBottom: DSGrid[8] + insets.bottom,
      }}
    >
      <ScrollView style={[styles.group, styles.choices]} alwaysBounceVertical={false}>
        {title ? (
          <View style={styles.title}>
            <DSText typography="p3Regular" color="textTertiary" textAlign="center" accessibilityRole="header">
              {title}
            </DSText>
          </View>
        ) : null}
        {choices.filter((_, index) => index !== cancelButtonIndex)}
      </ScrollView>
      {cancelButtonIndex === undefined ? null : (
        <View style={styles.group}>{choices[cancelButtonIndex]}</View>
      )}
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  screen: { alignItems: 'center', gap: DSGrid[8], justifyContent: 'flex-end', paddingHorizontal: DSGrid[8] },
  group: {
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[16],
    flexGrow: 0,
    overflow: 'hidden',
    ...DSScreenColumn,
  },
  choices: { flexShrink: 1 },
  title: { padding: DSGrid[16] },
  choice: { borderTopColor: DSColors.borderSecondary, borderTopWidth: 1, padding: DSGrid[16] },
  pressed: { backgroundColor: DSColors.surfaceQuinary },
});
