import { DSColors, DSGrid, DSIcon, Touchable } from 'design-system';
import { TextInput } from 'design-system/blocks/inputs/TextInput';
import { useRef, useState } from 'react';
import { StyleSheet, View, type TextInput as Input } from 'react-native';

import '~/translations/en/results-playback';
import { t } from '~/translations/i18n';

const hoursIn = { daily: 24, weekly: 7 * 24 };
const MINUTES_IN_AN_HOUR = 60;

interface Props {
  counterType: keyof typeof hoursIn;
  /** Whole minutes, or empty while there is no answer. */
  value: string;
  /** Called with an empty string if a field contains an invalid number. */
  onChange: (minutes: string) => void;
}

/** Two fields for a duration in hours and minutes. */
export function HoursMinutesInput({ counterType, value, onChange }: Props) {
  const stored = Number(value);
  const [entered, setEntered] = useState<{ hours: string; minutes: string }>();
  const { hours, minutes } = entered ?? {
    hours: String(Math.floor(stored / MINUTES_IN_AN_HOUR)),
    minutes: String(stored % MINUTES_IN_AN_HOUR),
  };
  const errors = {
    hours: findError(hours, hoursIn[counterType]),
    minutes: findError(minutes, MINUTES_IN_AN_HOUR),
  };

  const change = (changed: { hours: string; minutes: string }) => {
    setEntered(changed);
    const isWrong =
      findError(changed.hours, hoursIn[counterType]) ?? findError(changed.minutes, MINUTES_IN_AN_HOUR);
    onChange(isWrong ? '' : String(Number(changed.hours) * MINUTES_IN_AN_HOUR + Number(changed.minutes)));
  };
  // If the member focuses a field and leaves the 0 there, that counts as an answer.
  const confirm = () => {
    if (value === '' && !entered) change({ hours, minutes });
  };
  return (
    <View style={styles.fields}>
      <NumberField
        label={t('results-playback.hours-minutes.hours')}
        value={hours}
        error={errors.hours}
        onChange={(text) => change({ hours: text, minutes })}
        onFocus={confirm}
      />
      <NumberField
        label={t('results-playback.hours-minutes.minutes')}
        value={minutes}
        error={errors.minutes}
        onChange={(text) => change({ hours, minutes: text })}
        onFocus={confirm}
      />
    </View>
  );
}

/** Returns an error message, or `undefined` if the input is valid. An empty field counts as 0. */
function findError(input: string, max: number): string | undefined {
  if (!/^\d*$/.test(input)) return t('results-playback.hours-minutes.error-nan', { input });
  return Number(input) < max ? undefined : t('results-playback.hours-minutes.error-overflow', { input, max });
}

interface FieldProps {
  label: string;
  value: string;
  error?: string;
  onChange: (text: string) => void;
  onFocus: () => void;
}

function NumberField({ label, value, error, onChange, onFocus }: FieldProps) {
  const input = useRef<Input>(null);
  const isFilled = value !== '';
  const clear = () => {
    onChange('');
    input.current?.focus();
  };
  return (
    <View style={styles.field}>
      <TextInput
        ref={input}
        value={value}
        onChangeText={onChange}
        onFocus={onFocus}
        selectTextOnFocus
        label={isFilled ? label : ' '}
        accessibilityLabel={label}
        placeholder={label}
        placeholderTextColor={DSColors.textTertiary}
        lineColor={isFilled ? DSColors.textPrimary : DSColors.textTertiary}
        error={error}
        reserveSpaceForError
        keyboardType="number-pad"
        autoCapitalize="none"
        autoCorrect={false}
        spellCheck={false}
      />
      {isFilled ? (
        <Touchable
          accessibilityRole="button"
          accessibilityLabel={`${t('results-playback.hours-minutes.clear')}: ${label}`}
          hitSlop={DSGrid[8]}
          onPress={clear}
          style={styles.clear}
        >
          <DSIcon name="ClearInput" size="s" color="textSecondary" />
        </Touchable>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  fields: { flexDirection: 'row', gap: DSGrid[24] },
  field: { flex: 1 },
  clear: { position: 'absolute', right: 0, top: DSGrid[20] },
});
