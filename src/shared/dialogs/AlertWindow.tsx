import { DSBorderRadius, DSColors, DSGrid, DSLinkButton, DSText, DSTextInput } from 'design-system';
import { FittedScroller } from 'design-system/blocks/screen/FittedScroller';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { closeDialog, type Alert } from '~/platform/dialogs';
import { useFirstFocus } from '~/platform/keyboard/use-first-focus';

import { DialogFrame } from './DialogFrame';

/** A message or question in the middle of the screen, with an optional text field. */
export function AlertWindow({ dialog }: { dialog: Alert & { id: number } }) {
  const { id, title, message, buttons, field } = dialog;
  const [text, setText] = useState(field?.initialText ?? '');
  const input = useFirstFocus();

  const answer = (respond?: () => void) => () => {
    closeDialog(id);
    respond?.();
  };
  const submit = () => field?.onSubmit(text);
  const allButtons = field ? [...buttons, { text: 'Submit', onPress: submit }] : buttons;

  return (
    <DialogFrame dialog={dialog} style={styles.screen}>
      <View style={styles.card}>
        {/* Long texts scroll, so that the buttons stay in view. Some questions can't be closed without
            them. */}
        <FittedScroller contentContainerStyle={styles.texts}>
          <DSText typography="lotaH6Regular" accessibilityRole="header">
            {title}
          </DSText>
          {message ? <DSText typography="p2Regular">{message}</DSText> : null}
        </FittedScroller>
        {field ? (
          <DSTextInput
            ref={input}
            accessibilityLabel={title}
            value={text}
            onChangeText={setText}
            onSubmitEditing={answer(submit)}
          />
        ) : null}
        <View style={[styles.buttons, allButtons.length > 2 && styles.manyButtons]}>
          {allButtons.map((button) => (
            <DSLinkButton
              key={button.text}
              size="l"
              text={button.text}
              shouldFitContainer={false}
              color={button.isDestructive ? 'textFailure' : undefined}
              onPress={answer(button.onPress)}
            />
          ))}
        </View>
      </View>
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  screen: { alignItems: 'center', justifyContent: 'center' },
  card: {
    width: '100%',
    maxWidth: 360,
    flexShrink: 1,
    gap: DSGrid[12],
    padding: DSGrid[24],
    paddingBottom: DSGrid[12],
    borderRadius: DSBorderRadius[16],
    backgroundColor: DSColors.surfacePrimary,
  },
  texts: { gap: DSGrid[12] },
  buttons: { columnGap: DSGrid[24], flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end' },
  manyButtons: { alignItems: 'flex-end', flexDirection: 'column' },
});
