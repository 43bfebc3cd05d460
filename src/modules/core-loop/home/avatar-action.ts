import { AvatarMood } from '~/services/rewards/types';
import { LumoInputs } from '~/shared/animation/names';

const actions: Partial<Record<AvatarMood, LumoInputs>> = {
  [AvatarMood.CURIOUS]: LumoInputs.PlayWave,
  [AvatarMood.THRIVING]: LumoInputs.PlayWave,
  [AvatarMood.ENERGISED]: LumoInputs.PlayJump,
  [AvatarMood.SATISFIED]: LumoInputs.StartSleep,
  [AvatarMood.SLEEPY]: LumoInputs.StartSleep,
};

/** Returns the character's movement for a mood, or `undefined` if there is none. */
export const getAvatarActionString = (mood?: AvatarMood): LumoInputs | undefined => mood && actions[mood];
