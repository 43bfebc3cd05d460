import { isScreenReaderEnabled } from '~/platform/screen-reader/is-screen-reader-enabled';
import type { FormChoice, FormSelect } from '~/services/forms/types';
import '~/translations/en/generic-form';
import { t } from '~/translations/i18n';

import type { FormControl } from '../answers';

interface Limits {
  isSingleSelect: boolean;
  hasMinChoices: boolean;
  hasMaxChoices: boolean;
  hasEqualMaxMin: boolean;
}

/** Returns the part of the translation keys that depends on how many choices can be selected. */
export function getQuestionTypeI18nKey({
  isSingleSelect,
  hasMinChoices,
  hasMaxChoices,
  hasEqualMaxMin,
}: Limits) {
  if (isSingleSelect) return 'single-select';
  if (hasMinChoices && hasMaxChoices) return hasEqualMaxMin ? 'multi-select-equal' : 'multi-select-min-max';
  return hasMinChoices ? 'multi-select-min' : 'multi-select-max';
}

interface Tap {
  choice: FormChoice;
  selectedValues: FormChoice[];
  maxChoices: number;
}

/** Returns the selected choices after a tap on `choice`. */
export function getNewSelectedValues({ choice, selectedValues, maxChoices }: Tap): FormChoice[] {
  const others = selectedValues.filter(({ choiceId }) => choiceId !== choice.choiceId);
  if (others.length < selectedValues.length) return others;
  if (maxChoices === 1) return [choice];
  return selectedValues.length < maxChoices ? [...selectedValues, choice] : selectedValues;
}

/** Returns the state and the texts of a question with choices, for both lists and grids. */
export function useChoiceQuestion(component: FormSelect, control: FormControl) {
  const { questionId, choices, minChoices, type } = component;
  const { answer, isChecked } = control.question(questionId).useValue();
  const selectedValues = Array.isArray(answer) ? answer : [];

  const chosenMaximum = type.startsWith('single') ? 1 : component.maxChoices;
  const maxChoices = chosenMaximum ?? choices.length;
  const kind = getQuestionTypeI18nKey({
    isSingleSelect: chosenMaximum === 1,
    hasMinChoices: minChoices !== undefined,
    hasMaxChoices: chosenMaximum !== undefined,
    hasEqualMaxMin: minChoices === chosenMaximum,
  });
  const limits = { minChoices, maxChoices };

  return {
    isSelected: ({ choiceId }: FormChoice) => selectedValues.some((value) => value.choiceId === choiceId),
    select(choice: FormChoice) {
      const selection = getNewSelectedValues({ choice, selectedValues, maxChoices });
      control.setAnswer(questionId, selection.length > 0 ? selection : undefined);
    },
    errorMessage:
      isChecked && answer === undefined
        ? t(`generic-form.validation-errors.${kind}.required`, limits)
        : undefined,
    /** Says how many choices can be selected. Only set if a screen reader is on. */
    spokenHint: isScreenReaderEnabled() ? t(`generic-form.accessibility.${kind}.title`, limits) : undefined,
  };
}
