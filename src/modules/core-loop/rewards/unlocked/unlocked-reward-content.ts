import fatCharacter from 'assets/images/core-loop/unlocked-reward-fat-character.png';
import fibreCharacter from 'assets/images/core-loop/unlocked-reward-fibre-character.png';
import plantsCharacter from 'assets/images/core-loop/unlocked-reward-plants-character.png';
import proteinCharacter from 'assets/images/core-loop/unlocked-reward-protein-character.png';
import type { ImageSourcePropType } from 'react-native';

import type { LevelBenefit } from '~/domain/meal/meal-reward';
import '~/translations/en/rewards';
import type { t } from '~/translations/i18n';

interface UnlockedReward {
  character: ImageSourcePropType;
  title: string;
}

export const mapUnlockedRewardToContent = (
  translate: typeof t,
): Readonly<Record<LevelBenefit, UnlockedReward>> => ({
  FIBRE: { character: fibreCharacter, title: translate('unlocked-reward-screen.fibre.title') },
  HIGH_QUALITY_FAT: { character: fatCharacter, title: translate('unlocked-reward-screen.fat.title') },
  HEALTHY_PROTEIN: { character: proteinCharacter, title: translate('unlocked-reward-screen.protein.title') },
  UNIQUE_PLANT_COUNT: { character: plantsCharacter, title: translate('unlocked-reward-screen.plants.title') },
});
