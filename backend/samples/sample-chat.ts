import { chatChannels, chatMemberships, chatMessages, membershipId } from '../kept/chat.ts';
import type { Database } from '../kept/database.ts';

const HOUR_MS = 3600 * 1000;

const GROUPS = [
  { id: 'spring-starters', name: 'Spring starters', members: ['stella', 'rosa', 'paula'], isDisabled: false },
  { id: 'winter-starters', name: 'Winter starters', members: ['stella', 'rosa', 'hanna'], isDisabled: true },
];

const TALK = [
  {
    username: 'stella',
    hoursAgo: 28,
    text: 'Welcome, everybody! I’m Stella, your coach for these six weeks.',
  },
  { username: 'rosa', hoursAgo: 26, text: 'Hello! I’m Rosa, and I cook for four.' },
  {
    username: 'stella',
    hoursAgo: 25,
    text: 'Hello, Rosa! How was your week? Look back at it in your [check-in](http://localhost/mobile-app/start-checkin).',
  },
  { username: 'paula', hoursAgo: 5, text: 'Hi all. My test day is done, and now I log what I eat.' },
  {
    username: 'stella',
    hoursAgo: 4,
    text: 'Well done, Paula! Just eat as you always do: an ordinary week tells us more than a perfect one.',
  },
];

/** Adds a support group that has just begun, and one that has ended. */
export function addSampleChat(database: Database, now: Date): void {
  const at = (hoursAgo: number) => new Date(now.getTime() - hoursAgo * HOUR_MS).toISOString();
  for (const { id: channelId, name, members, isDisabled } of GROUPS) {
    chatChannels(database).save({ id: channelId, name, isDisabled, lastMessageAt: at(isDisabled ? 900 : 4) });
    for (const username of members) {
      const id = membershipId(username, channelId);
      chatMemberships(database).save({ id, username, channelId, readUntil: at(6), lastActiveAt: at(6) });
    }
  }
  TALK.forEach(({ username, hoursAgo, text }, place) =>
    chatMessages(database).save({
      id: `sample-message-${place + 1}`,
      channelId: 'spring-starters',
      username,
      text,
      sentAt: at(hoursAgo),
    }),
  );
}
