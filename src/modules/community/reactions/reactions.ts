import { DSColorPalette } from 'design-system';
import type { IconName } from 'design-system/blocks/icon/DSIcon';

const { purple, teal, lime, cream, orange, brown } = DSColorPalette.decorative;

interface Reaction {
  icon: IconName;
  tileColour: string;
}

export const communityReactions = {
  CELEBRATE: { icon: 'CommunityReactionCelebrate', tileColour: purple[100] },
  FUNNY: { icon: 'CommunityReactionFunny', tileColour: teal[200] },
  HELPFUL: { icon: 'CommunityReactionHelpful', tileColour: lime[100] },
  INSIGHTFUL: { icon: 'CommunityReactionInsightful', tileColour: cream[200] },
  LOVE: { icon: 'CommunityReactionLove', tileColour: orange[100] },
  SUPPORT: { icon: 'CommunityReactionSupport', tileColour: brown[100] },
} as const satisfies Record<string, Reaction>;

export type ReactionKey = keyof typeof communityReactions;

export const isReactionKey = (key: string): key is ReactionKey => key in communityReactions;
