import { DSChipGroup, FadingPresence } from 'design-system';

import { analyticsService } from '~/analytics/classic/analytics-service';
import '~/translations/en/recipe-import';
import { t } from '~/translations/i18n';

const tags = ['homemade', 'restaurant'] as const;

export type MealTag = (typeof tags)[number];

const icons = { homemade: 'Homemade', restaurant: 'Restaurant' } as const;

interface Props {
  isShown: boolean;
  selected: MealTag | undefined;
  onSelect: (tag: MealTag | undefined) => void;
}

/** Asks whether the meal is homemade or from a restaurant. The answer is added to the description. */
export const MealDescriptionTagSelector = ({ isShown, selected, onSelect }: Props) => (
  <FadingPresence isShown={isShown} direction="down">
    <DSChipGroup
      chipData={tags}
      size="M"
      unselectedColor="surfaceSecondary"
      initialSelection={selected ? [selected] : []}
      shouldAllowDeselection
      chipTitle={(tag) => t(`recipe-import-description.tag.${tag}`)}
      chipLeftIconName={(tag) => icons[tag]}
      onChipSelectionChange={([tag]) => {
        analyticsService.track({ type: 'meal_description_tag_selected', tag: tag ?? selected });
        onSelect(tag);
      }}
    />
  </FadingPresence>
);
