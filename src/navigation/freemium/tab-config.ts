import type { DSIcon } from 'design-system';
import type { ComponentProps } from 'react';

import '~/translations/en/shell';
import type { TranslationKey } from '~/translations/types';
import {
  CoreLoopScreens,
  FreemiumProfileScreens,
  LearningScreens,
  ReadinessScoreScreens,
} from '~/utils/navigation';

export interface TabConfig {
  icon: ComponentProps<typeof DSIcon>['name'];
  label: TranslationKey;
  accessibilityLabel: TranslationKey;
}

export const tabConfigMap: Readonly<Record<string, TabConfig>> = {
  [CoreLoopScreens.Home]: {
    icon: 'Home',
    label: 'freemium-tab-bar.home',
    accessibilityLabel: 'freemium-tab-bar.home-accessibility-label',
  },
  [ReadinessScoreScreens.ReadinessScore]: {
    icon: 'Heart',
    label: 'freemium-tab-bar.insights',
    accessibilityLabel: 'freemium-tab-bar.insights-accessibility-label',
  },
  [LearningScreens.LearningContent]: {
    icon: 'Steps',
    label: 'freemium-tab-bar.mastery',
    accessibilityLabel: 'freemium-tab-bar.mastery-accessibility-label',
  },
  [FreemiumProfileScreens.FreemiumProfile]: {
    icon: 'ProfileSimple',
    label: 'freemium-tab-bar.you',
    accessibilityLabel: 'freemium-tab-bar.you-accessibility-label',
  },
};
