import { DSButton, DSColumn, DSGrid, DSIcon, DSRow, DSText, DSTextInput } from 'design-system';
import { useState, type ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { useFirstFocus } from '~/platform/keyboard/use-first-focus';
import { BottomModal } from '~/shared/bottom-modal/BottomModal';
import { useMessage } from '~/shared/messages/use-message';

const MESSAGE_MS = 2500;

interface Props {
  isVisible: boolean;
  dismissModal: () => void;
}

/**
 * Shows a form for emulating another member. Submitting it only says that this isn't possible here: all
 * requests are sent for the signed-in member.
 */
export function EmulateUserModal({ isVisible, dismissModal }: Props) {
  const { showToast } = useMessage();
  const [username, setUsername] = useState('');

  const emulate = () => {
    showToast('You can only emulate users in development mode', { dismissAfter: MESSAGE_MS });
    dismissModal();
  };
  return (
    <BottomModal isOpen={isVisible} setIsOpen={dismissModal}>
      <DSColumn style={styles.content}>
        <DSText typography="lotaH5Regular" textAlign="center" accessibilityRole="header">
          Emulate User
        </DSText>
        <DSText typography="p2Light">Set the username of the user you want to emulate</DSText>
        <UsernameInput value={username} onChangeText={setUsername} />
        <DSRow style={styles.warning}>
          <DSIcon name="Warning" size="m" color="textPrimary" />
          <DSText typography="p3Light" style={styles.text}>
            Requests made as emulated users will still affect their production data.
          </DSText>
        </DSRow>
        <DSButton
          variant="primary"
          size="xl"
          text="Emulate User"
          isDisabled={username.length === 0}
          onPress={emulate}
        />
      </DSColumn>
    </BottomModal>
  );
}

const UsernameInput = (props: Pick<ComponentProps<typeof DSTextInput>, 'value' | 'onChangeText'>) => (
  <DSTextInput
    accessibilityLabel="Set the username of the user you want to emulate"
    accessibilityHint="input"
    autoCapitalize="none"
    autoCorrect={false}
    ref={useFirstFocus()}
    {...props}
  />
);

const styles = StyleSheet.create({
  content: { gap: DSGrid[16] },
  warning: { alignItems: 'center', gap: DSGrid[8] },
  text: { flexShrink: 1 },
});
