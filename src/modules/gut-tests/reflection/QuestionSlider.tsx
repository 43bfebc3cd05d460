import { DSSlider } from 'design-system';

import '~/translations/en/reflection';
import { t } from '~/translations/i18n';

import { Question } from './Question';
import type { Option } from './questions';

interface Props {
  question: string;
  helperText?: string;
  options: readonly Option[];
  value: string;
  onChange: (value: string) => void;
}

export function QuestionSlider({ question, helperText, options, value, onChange }: Props) {
  const chosen = options.find((option) => option.value === value);
  const answer = t(chosen?.label ?? 'reflection.your-answer-placeholder');
  return (
    <Question question={question} helperText={helperText} answer={answer}>
      <DSSlider
        isEmptyAtStart
        maximumValue={options.length - 1}
        accessibilityLabel={question}
        accessibilityValueText={answer}
        onValueChange={(step) => onChange(options[step]!.value)}
      />
    </Question>
  );
}
