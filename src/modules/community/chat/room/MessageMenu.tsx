import { DSButton, DSColors, DSColumn, DSGrid, DSRow, DSText, Touchable } from 'design-system';
import { StyleSheet } from 'react-native';

import type { ChatMessage } from '~/shared/community-chat/chat-records';
import { BottomModal } from '~/shared/bottom-modal/BottomModal';
import '~/translations/en/community-chat';
import { t } from '~/translations/i18n';

import { CommunityAvatar } from '../../posts/CommunityAvatar';
import { getMessageActions, type MessageAction } from './message-actions';
import { MessageReactions, messageReactionTypes, type MessageReaction } from './message-reactions';
import { nameOfSender } from './MessageBubble';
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

/** A menu with the reactions and actions for a message. Open while `message` is set. */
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
          <ReactedList reactions={message.reactions} />
        </DSColumn>
      ) : null}
    </BottomModal>
  );
}

/** Lists who has reacted to a message, and with which emoji. */
function ReactedList({ reactions }: Pick<ChatMessage, 'reactions'>) {
  const shown = messageReactionTypes.flatMap((type) =>
    reactions
      .filter((reaction) => reaction.type === type)
      .map(({ user }) => ({ type, user, name: nameOfSender({ user }) })),
  );
  if (shown.length === 0) return null;
  return (
    <DSRow style={styles.reacted}>
      {shown.map(({ type, user, name }) => (
        <DSRow key={`${type} ${user.id}`} style={styles.reactedOne}>
          <CommunityAvatar name={name} image={user.image ? { uri: user.image } : undefined} />
          <DSText typography="p3Light">{`${name} ${MessageReactions[type]}`}</DSText>
        </DSRow>
      ))}
    </DSRow>
  );
}

const styles = StyleSheet.create({
  given: { backgroundColor: DSColors.surfaceQuaternary },
  menu: { gap: DSGrid[8] },
  reacted: { columnGap: DSGrid[16], flexWrap: 'wrap', marginTop: DSGrid[8], rowGap: DSGrid[4] },
  reactedOne: { alignItems: 'center', gap: DSGrid[4] },
  reaction: { alignItems: 'center', borderRadius: 24, height: 48, justifyContent: 'center', width: 48 },
  reactions: { justifyContent: 'space-between', marginBottom: DSGrid[8] },
});
