import { DSSliderCard } from 'design-system';
import { memo } from 'react';

import type { FormSlider as FormSliderConfig } from '~/services/forms/types';
import '~/translations/en/generic-form';
import { t } from '~/translations/i18n';

import type { FormControl } from '../answers';

interface Props {
  component: FormSliderConfig;
  viewKey: string;
  control: FormControl;
}

/** A question that is answered on a scale from 0. */
export const FormSlider = memo(function FormSlider({ component, viewKey, control }: Props) {
  const { questionId, body, sliderConfig, sliderEndpointLabels } = component;
  const { answer, isChecked } = control.question(questionId).useValue();
  const [startLabel, endLabel] = sliderEndpointLabels;
  const isMissing = isChecked && answer === undefined;
  return (
    <DSSliderCard
      text={body}
      startLabel={startLabel}
      endLabel={endLabel}
      maximumValue={sliderConfig.last}
      sliderInitValue={typeof answer === 'number' ? answer : undefined}
      onValueChange={(value) => control.setAnswer(questionId, value)}
      errorMessage={isMissing ? t('generic-form.validation-errors.slider.required') : undefined}
      sliderAccessibilityHint={t('generic-form.accessibility.slider.accessibility-hint')}
      viewKey={viewKey}
    />
  );
});
