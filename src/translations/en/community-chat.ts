import { addTexts } from '../tables';

const communityChat = {
  'community-chat': {
    'screen-header-title': 'Community Group',
    'pending-screen': {
      title: 'Finding your group...',
      main: 'We’ve captured your preferences and you’ll be added to a Community Group soon. We’ll let you know once you’ve been matched.',
      'button-text': 'Continue',
    },
    'chat-room': { loading: 'Loading your Community Group...', ended: 'This group has ended' },
    'chat-list': {
      title: 'Community Groups',
      options: { 'show-disabled': 'Show disabled' },
      'no-channels': 'No groups found',
    },
    'chat-room-info': {
      'member-count': '{{count}} members',
      'see-members': 'See who else is part of your Community Group.',
      'last-activity': 'Last Activity',
      notifications: { title: 'Notifications', switch: { on: 'On', off: 'Off' } },
    },
    profile: { self: 'You', coach: 'Coach' },
    message: {
      placeholder: 'Write a message',
      send: 'Send',
      'not-sent': 'Not sent. Tap to try again.',
      'not-sent-after-leaving': 'Your message may not have reached your group. Open the chat to try again.',
      sending: 'Sending',
      edited: 'Edited',
      deleted: 'This message was deleted',
      pinned: 'Pinned',
      actions: 'Shows options for this message',
      replying: 'Reply to {{name}}',
      editing: 'Edit message',
      cancel: 'Cancel',
      anonymous: 'Anonymous',
      unread: 'New',
      earlier: 'Earlier messages',
      reacted: 'Reacted: {{names}}',
      retry: 'Resend',
      quotedReply: 'Reply',
      editMessage: 'Edit Message',
      markUnread: 'Mark as Unread',
      copyMessage: 'Copy Message',
      copyUsername: 'Copy Username: {{username}}',
      flagMessage: 'Flag Message',
      pinMessage: 'Pin to Conversation',
      unpinMessage: 'Unpin from Conversation',
      deleteMessage: 'Delete Message',
      'delete-alert': {
        title: 'Delete message?',
        body: 'Nobody in the group will be able to read it.',
        action: 'Delete',
      },
      'flag-alert': {
        title: 'Flag message?',
        body: 'The message will be reviewed, and may be removed if it breaks our guidelines.',
        action: 'Flag',
      },
      flagged: 'The message has been flagged for review',
    },
    'top-nav-access': {
      'accessibility-label': 'Community Group',
      'accessibility-hint': 'Opens the Community Group chat',
    },
  },
} as const;

addTexts(communityChat);

type Texts = typeof communityChat;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
