import type { DSIcon } from 'design-system';
import type { ComponentProps } from 'react';

import '~/translations/en/shell';
import type { TranslationKey } from '~/translations/types';

interface TabConfig {
  icon: ComponentProps<typeof DSIcon>['name'];
  label: TranslationKey;
}

export const tabConfigMap: Readonly<Record<string, TabConfig>> = {
  HomeScreen: { icon: 'Home', label: 'tab-bar.home' },
  FoodsHomeScreen: { icon: 'AppleSimple', label: 'tab-bar.foods' },
  JournalScreen: { icon: 'PlantsPerWeek', label: 'tab-bar.diary' },
  ImproveScreen: { icon: 'GraphIncrease', label: 'tab-bar.improve' },
  Community: { icon: 'Community', label: 'tab-bar.community' },
};
