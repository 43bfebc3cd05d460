import { DSButton, DSColors, DSColumn, DSGrid, DSRow, DSText, Touchable } from 'design-system';
import { StyleSheet } from 'react-native';

import type { ChatMessage } from '~/shared/community-chat/chat-records';
import { BottomModal } from '~/shared/bottom-modal/BottomModal';
import '~/translations/en/community-chat';
import { t } from '~/translations/i18n';

import { getMessageActions, type MessageAction } from './message-actions';
import { MessageReactions, messageReactionTypes, type MessageReaction } from './message-reactions';
import { withoutFormatting } from './read-formatting';

interface Props {
  message?: ChatMessage;
  userId?: string;
  isCoach: boolean;
  mayWrite: boolean;
  onClose: () => void;
  onReact: (message: ChatMessage, reaction: MessageReaction, isGiven: boolean) => void;
  onAct: (message: ChatMessage, action: MessageAction) => void;
}

/** What the member can do with the message that they pressed. */
export function MessageMenu({ message, userId, isCoach, mayWrite, onClose, onReact, onAct }: Props) {
  const hasReacted = (type: string) =>
    message?.reactions.some((reaction) => reaction.type === type && reaction.user.id === userId) ?? false;
  return (
    <BottomModal
      isOpen={Boolean(message)}
      setIsOpen={(isOpen) => !isOpen && onClose()}
      name={message && withoutFormatting(message.text)}
      shouldShowCloseButton={false}
    >
      {message ? (
        <DSColumn style={styles.menu}>
          <DSRow style={styles.reactions}>
            {messageReactionTypes.map((type) => (
              <Touchable
                key={type}
                accessibilityRole="button"
                accessibilityLabel={MessageReactions[type]}
                aria-selected={hasReacted(type)}
                onPress={() => {
                  onClose();
                  onReact(message, type, !hasReacted(type));
                }}
                style={[styles.reaction, hasReacted(type) && styles.given]}
              >
                <DSText typography="lotaH5Regular">{MessageReactions[type]}</DSText>
              </Touchable>
            ))}
          </DSRow>
          {getMessageActions(message, { id: userId, isCoach, mayWrite }).map((action) => (
            <DSButton
              key={action}
              variant="tertiary"
              size="m"
              text={t(`community-chat.message.${action}`, { username: message.user.id })}
              onPress={() => {
                onClose();
                onAct(message, action);
              }}
            />
          ))}
        </DSColumn>
      ) : null}
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  given: { backgroundColor: DSColors.surfaceQuaternary },
  menu: { gap: DSGrid[8] },
  reaction: { alignItems: 'center', borderRadius: 24, height: 48, justifyContent: 'center', width: 48 },
  reactions: { justifyContent: 'space-between', marginBottom: DSGrid[8] },
});
