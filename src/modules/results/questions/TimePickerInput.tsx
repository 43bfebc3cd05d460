import { DSButton, DSColors, DSDateTimeWheel, DSGrid, DSText, Touchable } from 'design-system';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { usesTwentyFourHourClock } from '~/platform/locale';
import { BottomModal } from '~/shared/bottom-modal/BottomModal';
import '~/translations/en/results-playback';
import { language, t } from '~/translations/i18n';
import { convertHHmmToDate, roundTimeToNearestQuarter } from '~/utils/dates';
import { formatDateLocale, getReadableHours } from '~/utils/format-dates';

interface Props {
  title: string;
  /** "HH:mm". Any other value counts as no time. */
  value: string;
  onChange: (time: string) => void;
}

/** A field for a time of day, which opens a wheel to choose it. */
export function TimePickerInput({ title, value, onChange }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const time = readTime(value);
  return (
    <>
      <Touchable
        accessibilityRole="button"
        // The title is only visible once there is a time, so screen readers need it here.
        accessibilityLabel={time ? undefined : `${title}: ${t('results-playback.time-picker.placeholder')}`}
        onPress={() => setIsOpen(true)}
        style={[styles.field, time && styles.filled]}
      >
        {time ? (
          <>
            <DSText typography="p4Light" color="textSecondary">
              {title}
            </DSText>
            <DSText typography="p2Regular">
              {formatDateLocale(time, language === 'en-GB' ? 'HH:mm' : 'hh:mm a')}
            </DSText>
          </>
        ) : (
          <DSText typography="p2Light" color="textTertiary">
            {t('results-playback.time-picker.placeholder')}
          </DSText>
        )}
      </Touchable>
      <BottomModal isOpen={isOpen} setIsOpen={setIsOpen}>
        <TimeWheel
          title={title}
          initialTime={time}
          onSubmit={(chosen) => {
            onChange(getReadableHours(chosen));
            setIsOpen(false);
          }}
        />
      </BottomModal>
    </>
  );
}

function readTime(text: string): Date | undefined {
  try {
    return convertHHmmToDate(text);
  } catch {
    return undefined;
  }
}

interface WheelProps {
  title: string;
  /** Default: the current time. */
  initialTime?: Date;
  onSubmit: (time: Date) => void;
}

function TimeWheel({ title, initialTime, onSubmit }: WheelProps) {
  const [time, setTime] = useState(() =>
    roundTimeToNearestQuarter(initialTime ? new Date(initialTime) : new Date()),
  );
  return (
    <View style={styles.sheet}>
      <DSText typography="p2Regular" textAlign="center" accessibilityRole="header">
        {title}
      </DSText>
      <DSDateTimeWheel
        date={time}
        onDateChange={setTime}
        mode="time"
        minuteInterval={15}
        usesTwentyFourHourClock={usesTwentyFourHourClock()}
        formatDay={String}
      />
      <DSButton
        variant="primary"
        size="xl"
        text={t('results-playback.time-picker.done')}
        onPress={() => onSubmit(time)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    borderBottomColor: DSColors.textTertiary,
    borderBottomWidth: 1,
    justifyContent: 'flex-end',
    minHeight: DSGrid[48],
    paddingBottom: DSGrid[8],
  },
  filled: { borderBottomColor: DSColors.textPrimary },
  sheet: { gap: DSGrid[24] },
});
