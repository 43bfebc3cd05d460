import type { LevelBenefit } from '~/domain/meal/meal-reward';
import '~/translations/en/rewards';
import type { t } from '~/translations/i18n';

const keys = {
  UNIQUE_PLANT_COUNT: 'level-up-screen.with-reward.unique-plants',
  FIBRE: 'level-up-screen.with-reward.fibre',
  HIGH_QUALITY_FAT: 'level-up-screen.with-reward.high-quality-fats',
  HEALTHY_PROTEIN: 'level-up-screen.with-reward.healthy-protein',
} as const satisfies Record<LevelBenefit, string>;

/** Returns a text about the benefit of the new level, or a general one if it has none. */
export const getLevelUpDetailText = (translate: typeof t, benefit: LevelBenefit | null | undefined): string =>
  translate(
    benefit
      ? (keys[benefit] ?? 'level-up-screen.with-reward.default')
      : 'level-up-screen.without-reward.body',
  );
