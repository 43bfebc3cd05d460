import { AvatarMood } from '~/services/rewards/types';
import { LumoInputs } from '~/shared/animation/names';

const actions: Partial<Record<AvatarMood, LumoInputs>> = {
  [AvatarMood.CURIOUS]: LumoInputs.PlayWave,
  [AvatarMood.THRIVING]: LumoInputs.PlayWave,
  [AvatarMood.ENERGISED]: LumoInputs.PlayJump,
  [AvatarMood.SATISFIED]: LumoInputs.StartSleep,
  [AvatarMood.SLEEPY]: LumoInputs.StartSleep,
};

/** What the character does in a mood; a neutral one stays as it is. */
export const getAvatarActionString = (mood?: AvatarMood): LumoInputs | undefined => mood && actions[mood];
