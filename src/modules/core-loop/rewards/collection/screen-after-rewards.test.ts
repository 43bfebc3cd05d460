import { getScreenAfterRewards } from './screen-after-rewards';

const anonymous = {
  isFreemiumMember: false,
  isStreakTrigger: false,
  variant: 'treatmentC',
  treatmentCStep: 'snack',
} as const;
const member = { ...anonymous, isFreemiumMember: true };
const isStreakTrigger = true;

it.each([
  ['a member whose streak grew', { ...member, isStreakTrigger }, 'MindfulEatingStreak'],
  ['any other member', member, 'Home'],
  [
    'the control arm, streak or not',
    { ...anonymous, isStreakTrigger, variant: 'control' } as const,
    'WhatAreBeans',
  ],
  ['a treatment arm with a streak', { ...anonymous, isStreakTrigger }, 'MindfulEatingStreak'],
  ['treatment C on its way', anonymous, 'PreDefinedMeal'],
  ['treatment C at its end', { ...anonymous, treatmentCStep: 'complete' } as const, 'PostCoreLoopOnboarding'],
  [
    'treatment B, which has no end',
    { ...anonymous, variant: 'treatmentB', treatmentCStep: 'complete' } as const,
    'PreDefinedMeal',
  ],
])('opens the right screen for %s', (_who, situation, screen) => {
  expect(getScreenAfterRewards(situation)).toBe(screen);
});
