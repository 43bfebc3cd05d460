import { DSBorderRadius, DSColors, DSGrid, DSLinkButton, DSText, DSTextInput } from 'design-system';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { closeDialog, type Alert } from '~/platform/dialogs';

import { DialogFrame } from './DialogFrame';

/** A note or a question in the middle of the screen, perhaps with a field. */
export function AlertWindow({ dialog }: { dialog: Alert & { id: number } }) {
  const { id, title, message, buttons, field } = dialog;
  const [text, setText] = useState(field?.initialText ?? '');

  const answer = (respond?: () => void) => () => {
    closeDialog(id);
    respond?.();
  };
  const submit = () => field?.onSubmit(text);
  const allButtons = field ? [...buttons, { text: 'Submit', onPress: submit }] : buttons;

  return (
    <DialogFrame dialog={dialog} style={styles.screen}>
      <View style={styles.card}>
        <DSText typography="lotaH6Regular" accessibilityRole="header">
          {title}
        </DSText>
        {message ? <DSText typography="p2Regular">{message}</DSText> : null}
        {field ? (
          <DSTextInput
            autoFocus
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
    gap: DSGrid[12],
    padding: DSGrid[24],
    paddingBottom: DSGrid[12],
    borderRadius: DSBorderRadius[16],
    backgroundColor: DSColors.surfacePrimary,
  },
  buttons: { columnGap: DSGrid[24], flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end' },
  manyButtons: { alignItems: 'flex-end', flexDirection: 'column' },
});
