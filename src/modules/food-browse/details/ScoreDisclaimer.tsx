import { DSCard, DSText, FadeIn } from 'design-system';

import '~/translations/en/food-details';
import { t } from '~/translations/i18n';

/** Why all foods of a kind score the same for everyone. */
export function ScoreDisclaimer({ type }: { type: string }) {
  const kind = kinds[type];
  return (
    <FadeIn>
      <DSCard
        collapsible
        label={t('score-disclaimer.pre-title')}
        title={kind && t(`score-disclaimer.${kind}-title`)}
      >
        <DSText typography="p3Light" color="textSecondary">
          {kind ? t(`score-disclaimer.${kind}-body`) : ''}
        </DSText>
      </DSCard>
    </FadeIn>
  );
}

const kinds: Readonly<Record<string, Kind | undefined>> = {
  ALCOHOL: 'alcohol',
  COFFEE_AND_TEA: 'coffee-and-tea',
  WATER: 'water',
  DIET_DRINKS: 'diet-drinks',
  HERBS_AND_SPICES: 'herbs-and-spices',
  SWEETENERS: 'sweeteners',
  SALT: 'salt',
  SUPPLEMENTS_MEDICAL: 'supplements-medical',
  SUPPLEMENTS_NUTRITIONAL: 'supplements-nutritional',
};

type Kind =
  | 'alcohol'
  | 'coffee-and-tea'
  | 'water'
  | 'diet-drinks'
  | 'herbs-and-spices'
  | 'sweeteners'
  | 'salt'
  | 'supplements-medical'
  | 'supplements-nutritional';
