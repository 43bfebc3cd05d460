import { DSBorderRadius, DSColorPalette, DSGrid, DSText } from 'design-system';
import { addDays, isBefore, startOfToday } from 'date-fns';
import { StyleSheet, View } from 'react-native';

import { isForResults } from '~/domain/test-programme/blood-tests-of-day';
import { DAYS_LISTED } from '~/domain/test-programme/overdue-tasks';
import { useGetBloodSpotCardsQuery } from '~/services/monolith/blood-spot-cards';
import { useMissingSpecimens } from '~/shared/results/use-missing-specimens';
import { useStudyStartDate } from '~/store/slices/auth-selectors';
import '~/translations/en/results-timeline';
import '~/translations/en/test-day';
import { t } from '~/translations/i18n';
import { formatDateLocale } from '~/utils/format-dates';

/** Lists the samples that are still missing for the member's results. */
export function MissingSpecimens() {
  const start = useStudyStartDate();
  const missing = useMissingSpecimens();
  const { data: cards } = useGetBloodSpotCardsQuery();
  if (missing.length === 0 || !cards) return null;
  const isBloodTaken = cards.some(isForResults);
  const hasTask = missing.includes('gut') || (missing.includes('blood') && isBloodTaken);
  const lastDayListed = start && addDays(start, DAYS_LISTED);
  return (
    <View style={styles.missing}>
      {missing.map((specimen) => (
        <DSText key={specimen} typography="p3Light">
          {specimen === 'blood' && !isBloodTaken
            ? `${t('results-timeline.missing.blood-test')} ${t('test-day.over.title')} ${t('test-day.over.body')}`
            : t(`results-timeline.missing.${specimen}`)}
        </DSText>
      ))}
      {hasTask && lastDayListed && isBefore(lastDayListed, startOfToday()) ? (
        <DSText typography="p3Light">
          {t('results-timeline.missing.late', { date: formatDateLocale(lastDayListed, 'EEEE d LLLL') })}
        </DSText>
      ) : null}
      <DSText typography="p3Light">{t('results-timeline.missing.help')}</DSText>
    </View>
  );
}

const styles = StyleSheet.create({
  missing: {
    backgroundColor: DSColorPalette.decorative.lime[200],
    borderRadius: DSBorderRadius[8],
    gap: DSGrid[8],
    marginTop: DSGrid[12],
    padding: DSGrid[12],
  },
});
