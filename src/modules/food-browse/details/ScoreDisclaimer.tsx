import alcohol from 'assets/images/score-disclaimer/alcohol.png';
import dietDrinks from 'assets/images/score-disclaimer/diet_drinks.png';
import fiberProteinPowders from 'assets/images/score-disclaimer/fiber_protein_powders.png';
import herbsAndSpices from 'assets/images/score-disclaimer/herbs_and_spices.png';
import salt from 'assets/images/score-disclaimer/salt.png';
import supplements from 'assets/images/score-disclaimer/supplements.png';
import sweeteners from 'assets/images/score-disclaimer/sweeteners.png';
import teaCoffee from 'assets/images/score-disclaimer/tea_coffee.png';
import water from 'assets/images/score-disclaimer/water.png';
import { DSCard, DSText, FadeIn } from 'design-system';

import '~/translations/en/food-details';
import { t } from '~/translations/i18n';

const kinds = {
  ALCOHOL: { name: 'alcohol', image: alcohol },
  COFFEE_AND_TEA: { name: 'coffee-and-tea', image: teaCoffee },
  WATER: { name: 'water', image: water },
  DIET_DRINKS: { name: 'diet-drinks', image: dietDrinks },
  HERBS_AND_SPICES: { name: 'herbs-and-spices', image: herbsAndSpices },
  SWEETENERS: { name: 'sweeteners', image: sweeteners },
  SALT: { name: 'salt', image: salt },
  SUPPLEMENTS_MEDICAL: { name: 'supplements-medical', image: supplements },
  SUPPLEMENTS_NUTRITIONAL: { name: 'supplements-nutritional', image: fiberProteinPowders },
} as const;

const isKnown = (type: string): type is keyof typeof kinds => type in kinds;

/** Explains why the scores of some kinds of food aren't personal, for example those of coffee. */
export function ScoreDisclaimer({ type }: { type: string }) {
  const kind = isKnown(type) ? kinds[type] : undefined;
  return (
    <FadeIn>
      <DSCard
        collapsible
        imageSource={kind?.image}
        label={t('score-disclaimer.pre-title')}
        title={kind && t(`score-disclaimer.${kind.name}-title`)}
      >
        <DSText typography="p3Light" color="textSecondary">
          {kind ? t(`score-disclaimer.${kind.name}-body`) : ''}
        </DSText>
      </DSCard>
    </FadeIn>
  );
}
