import { DSBorderRadius, DSColors, DSGrid, DSLinkButton, DSText, DSTextInput } from 'design-system';
import { useState } from 'react';
import { Modal, Pressable, StyleSheet, View } from 'react-native';

import { closeDialog, useOpenDialog, type Dialog } from '~/platform/dialogs';

/** Draws the dialogs that `~/platform/dialogs` is asked for, one at a time. */
export function DialogHost() {
  const dialog = useOpenDialog();
  return dialog ? <DialogWindow key={dialog.id} dialog={dialog} /> : null;
}

function DialogWindow({ dialog }: { dialog: Dialog }) {
  const { id, title, message, buttons, isCancelable, field } = dialog;
  const [text, setText] = useState(field?.initialText ?? '');

  const answer = (respond?: () => void) => () => {
    closeDialog(id);
    respond?.();
  };
  const cancel = isCancelable ? answer() : undefined;
  const submit = answer(() => field?.onSubmit(text));
  const allButtons = field ? [...buttons, { text: 'Submit', onPress: () => field.onSubmit(text) }] : buttons;

  return (
    <Modal transparent onRequestClose={cancel} aria-label={title}>
      <View style={styles.screen}>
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
              onSubmitEditing={submit}
            />
          ) : null}
          <View style={[styles.buttons, allButtons.length > 2 && styles.manyButtons]}>
            {allButtons.map((button) => (
              <DSLinkButton
                key={button.text}
                size="l"
                text={button.text}
                shouldFitContainer={false}
                onPress={answer(button.onPress)}
              />
            ))}
          </View>
        </View>
        <Pressable
          style={[StyleSheet.absoluteFill, styles.outside]}
          onPress={cancel}
          accessible={false}
          tabIndex={-1}
        />
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: DSGrid[24],
    backgroundColor: 'rgba(11, 11, 13, 0.5)',
  },
  // Behind the card, but after it in order: the first control takes the focus.
  outside: { zIndex: -1 },
  card: {
    width: '100%',
    maxWidth: 360,
    gap: DSGrid[12],
    padding: DSGrid[24],
    paddingBottom: DSGrid[12],
    borderRadius: DSBorderRadius[16],
    backgroundColor: DSColors.surfacePrimary,
  },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: DSGrid[24] },
  manyButtons: { flexDirection: 'column', alignItems: 'flex-end', gap: 0 },
});
