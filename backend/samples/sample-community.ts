import {
  clubMemberships,
  communityItems,
  communitySettings,
  reactions,
  type CommunityItem,
} from '../kept/community.ts';
import type { Database } from '../kept/database.ts';

const HOUR_MS = 3600 * 1000;

interface SampleItem extends Pick<CommunityItem, 'username' | 'text' | 'recipe'> {
  clubId: string;
  hoursAgo: number;
  answers?: Omit<SampleItem, 'clubId'>[];
  liked?: [username: string, type: 'CELEBRATE' | 'HELPFUL' | 'LOVE' | 'SUPPORT'][];
}

const ITEMS: SampleItem[] = [
  {
    clubId: 'plant_count',
    username: 'rosa',
    hoursAgo: 3,
    text: 'Thirty-two plants this week! The secret was a bag of frozen mixed vegetables and a jar of mixed seeds. What is your easiest way to add one more?',
    liked: [
      ['stella', 'CELEBRATE'],
      ['paula', 'LOVE'],
    ],
    answers: [
      {
        username: 'paula',
        hoursAgo: 2,
        text: 'Herbs! I keep three pots on the window sill, and they end up on everything.',
        answers: [{ username: 'rosa', hoursAgo: 1, text: 'That’s going on my list for Saturday.' }],
      },
      {
        username: 'stella',
        hoursAgo: 2,
        text: 'Well done, Rosa. Spices count as well, so your curry may have put you higher than you think.',
        liked: [['rosa', 'HELPFUL']],
      },
    ],
  },
  {
    clubId: 'plant_count',
    username: 'stella',
    hoursAgo: 30,
    text: 'A recipe for those of you who like big pots: three kinds of beans, and it freezes well.',
    recipe: { id: 'three-bean-chilli', country: 'GB' },
    liked: [['rosa', 'LOVE']],
  },
  {
    clubId: 'quick_and_easy',
    username: 'lars',
    hoursAgo: 8,
    text: 'Tinned lentils, a handful of spinach and a fried egg on top. Ten minutes, one pan, no complaints from the children.',
    answers: [
      { username: 'rosa', hoursAgo: 6, text: 'We’ve made it twice by now. It’s even better with feta.' },
    ],
  },
  {
    clubId: 'kiv_way_of_life',
    username: 'paula',
    hoursAgo: 70,
    text: 'My test week has just begun, and I’m a little nervous about the test meals. Any tips?',
    answers: [
      {
        username: 'rosa',
        hoursAgo: 69,
        text: 'Have plenty of water next to you, and take your time. And if you don’t feel well, stop and tell the team.',
        liked: [['paula', 'SUPPORT']],
      },
    ],
  },
  {
    clubId: 'gut_health',
    username: 'rosa',
    hoursAgo: 50,
    text: 'Two weeks of a spoonful of sauerkraut a day. My belly is calmer, and I’ve started to like the taste.',
    liked: [['stella', 'SUPPORT']],
  },
];

const CLUBS: Record<string, string[]> = {
  rosa: ['plant_count', 'gut_health', 'quick_and_easy'],
  paula: ['kiv_way_of_life', 'plant_count'],
  lars: ['quick_and_easy', 'family'],
  hanna: [
    'gut_health',
    'gut_microbiome',
    'fermented_foods',
    'baking',
    'menopause',
    'sleep_quality',
    'blood_sugar',
    'increase_energy',
    'diet_and_nutrition',
  ],
  nina: [
    'healthy_weight',
    'reduce_hunger',
    'improve_mood',
    'snacking',
    'vegan_and_vegetarian',
    'blood_fat',
    'exercise',
    'baking',
    'increase_energy',
  ],
  stella: ['plant_count', 'gut_health', 'kiv_way_of_life', 'support_and_feedback'],
};

/** Members who have already answered the community's question about consent. All others see it first. */
const REGULARS = ['rosa', 'paula', 'stella'];

/** Returns how many hours ago the newest answer was written, or the item itself if it has none. */
const newestIn = ({ hoursAgo, answers = [] }: Omit<SampleItem, 'clubId'>): number =>
  Math.min(hoursAgo, ...answers.map(newestIn));

/** Fills the community with sample posts, answers and reactions, and adds members to the clubs. */
export function addSampleCommunity(database: Database, now: Date): void {
  for (const [username, clubIds] of Object.entries(CLUBS)) {
    for (const clubId of clubIds) {
      clubMemberships(database).save({ id: `${username}-${clubId}`, username, clubId });
    }
  }
  for (const id of REGULARS) {
    const consent = { consented: id !== 'paula', respondedAt: now.toISOString() };
    communitySettings(database).save({ id, username: id, consent });
  }
  const add = (item: SampleItem, id: string, answered?: { id: string; username: string }) => {
    const { username, clubId, text, recipe, hoursAgo, answers = [], liked = [] } = item;
    const publishedAt = new Date(now.getTime() - hoursAgo * HOUR_MS).toISOString();
    communityItems(database).save({
      id,
      username,
      clubId,
      parentId: answered?.id,
      postClubId: answered ? undefined : clubId,
      answeredUsername: answered?.username === username ? undefined : answered?.username,
      text,
      recipe,
      publishedAt,
      activityAt: new Date(now.getTime() - newestIn(item) * HOUR_MS).toISOString(),
    });
    for (const [fan, type] of liked) {
      reactions(database).save({ id: `${fan}-${id}`, username: fan, itemId: id, type });
    }
    answers.forEach((answer, place) => add({ ...answer, clubId }, `${id}-${place + 1}`, { id, username }));
  };
  ITEMS.forEach((item, place) => add(item, `sample-post-${place + 1}`));
}
