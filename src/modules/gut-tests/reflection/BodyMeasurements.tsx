import { DSColors, DSGrid, DSText, DSTypography, FadeIn, Touchable } from 'design-system';
import { useScaledTextStyle } from 'design-system/base/font-scale';
import { bareInput } from 'design-system/blocks/inputs/bare-input';
import { useRef, useState } from 'react';
import { StyleSheet, TextInput } from 'react-native';

import { SupportedCountry } from '~/domain/test-programme/study';
import { useStudyCountry } from '~/store/slices/auth-selectors';
import '~/translations/en/reflection';
import { t } from '~/translations/i18n';

import { answerBubble, Question } from './Question';
import type { ReflectionForm } from './reflection-form';

interface Props {
  form: ReflectionForm;
  onChange: (changes: Partial<ReflectionForm>) => void;
}

export function BodyMeasurements({ form, onChange }: Props) {
  const isInUS = useStudyCountry() === SupportedCountry.US;
  const lengthUnit = t(isInUS ? 'reflection.measurement-unit-in' : 'reflection.measurement-unit-cm');
  return (
    <FadeIn style={styles.questions}>
      <QuestionMeasurementInput
        question={t('reflection.question-current-weight')}
        helperText={t('reflection.question-current-weight-helper')}
        measurementType={t('reflection.measurement-type-weight')}
        measurementInUnit={t(isInUS ? 'reflection.measurement-unit-lbs' : 'reflection.measurement-unit-kgs')}
        value={form.currentWeight}
        onChange={(currentWeight) => onChange({ currentWeight })}
      />
      <QuestionMeasurementInput
        question={t('reflection.question-waist-circumference')}
        helperText={t('reflection.question-waist-circumference-helper')}
        measurementType={t('reflection.measurement-type-waist')}
        measurementInUnit={lengthUnit}
        value={form.waistCircumference}
        onChange={(waistCircumference) => onChange({ waistCircumference })}
      />
      <QuestionMeasurementInput
        question={t('reflection.question-hip-circumference')}
        helperText={t('reflection.question-hip-circumference-helper')}
        measurementType={t('reflection.measurement-type-hips')}
        measurementInUnit={lengthUnit}
        value={form.hipCircumference}
        onChange={(hipCircumference) => onChange({ hipCircumference })}
      />
    </FadeIn>
  );
}

interface InputProps {
  question: string;
  helperText: string;
  /** Placeholder of the field. */
  measurementType: string;
  measurementInUnit: string;
  value: number | null | undefined;
  /** Called with `null` if the field is empty, and with `NaN` if the text isn't a number. */
  onChange: (value: number | null) => void;
}

function QuestionMeasurementInput({
  question,
  helperText,
  measurementType,
  measurementInUnit,
  value,
  onChange,
}: InputProps) {
  const input = useRef<TextInput>(null);
  // Keeps the text as it was typed. The number alone would turn "72." into "72", so nobody could type "72.5".
  const [text, setText] = useState(() => String(value ?? ''));
  const [isFocused, setIsFocused] = useState(false);
  const { fontFamily, fontSize } = DSTypography.p2Regular;
  const textStyle = useScaledTextStyle({ fontFamily, fontSize }, {});
  return (
    <Question question={question} helperText={helperText}>
      <Touchable
        accessible={false}
        onPress={() => input.current?.focus()}
        style={[answerBubble, styles.box, isFocused && styles.focusedBox]}
      >
        <TextInput
          ref={input}
          selectTextOnFocus
          accessibilityLabel={`${question} (${measurementInUnit})`}
          keyboardType="number-pad"
          placeholder={measurementType}
          placeholderTextColor={DSColors.textTertiary}
          value={text}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          onChangeText={(typed) => {
            setText(typed);
            onChange(typed === '' ? null : Number(typed));
          }}
          style={[bareInput, styles.input, textStyle]}
        />
        <DSText typography="p2Regular">{measurementInUnit}</DSText>
      </Touchable>
    </Question>
  );
}

const styles = StyleSheet.create({
  questions: { gap: DSGrid[40] },
  box: {
    borderColor: DSColors.transparent,
    borderWidth: 2,
    flexDirection: 'row',
    gap: DSGrid[8],
    width: DSGrid[200],
  },
  focusedBox: { borderColor: DSColors.secondaryBrandDefault },
  input: { color: DSColors.textPrimary, flex: 1, minWidth: 0, padding: 0 },
});
