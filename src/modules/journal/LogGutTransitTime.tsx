import { DSButton, DSColors, DSGrid, DSRow, DSScreenColumn, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { openKivArticle } from '~/shared/support/kiv-intercom';
import { useOnJournalItemSelected } from '~/shared/test-programme/timeline/use-on-journal-item-selected';
import { useParticipantEvents } from '~/shared/test-programme/use-participant-events';
import { selectIsCookiesSetMeal, useDaysSinceStudyStarted } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';
import '~/translations/en/log-gut-transit-time';
import { t } from '~/translations/i18n';

const ARTICLE = '1000013';
const LAST_DAY = 14;

/**
 * Whether the member can log when they passed the blue cookies. This is possible once, in the two weeks from
 * the test day on.
 */
export function useCanLogGutTransitTime(date: Date): boolean {
  const isCookiesSetMeal = useAppSelector(selectIsCookiesSetMeal);
  const { completedEventNames } = useParticipantEvents();
  const studyDay = useDaysSinceStudyStarted(date) ?? 0;
  const isLogged = completedEventNames.has(ParticipantEventKey.LogGutTransitTime);
  return isCookiesSetMeal && !isLogged && studyDay >= 1 && studyDay <= LAST_DAY;
}

/** A panel at the bottom of the diary. It asks for the gut transit time until the member has logged it. */
export function LogGutTransitTime() {
  const { onTaskSelected } = useOnJournalItemSelected();
  return (
    <View style={styles.panel}>
      <DSRow style={[DSScreenColumn, styles.row]}>
        <DSText typography="p3Light" style={styles.text}>
          {t('log-gut-transit-time.your-gut-transit-time')}
        </DSText>
        <DSButton
          variant="tertiary"
          size="xs"
          shouldFitContainer={false}
          text={t('log-gut-transit-time.log')}
          onPress={() => onTaskSelected(ParticipantEventKey.LogGutTransitTime, 'journal')}
        />
        <DSButton
          variant="tertiary"
          size="xs"
          shouldFitContainer={false}
          text={t('log-gut-transit-time.more-info')}
          onPress={() => void openKivArticle(ARTICLE).catch(() => undefined)}
        />
      </DSRow>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    backgroundColor: DSColors.surfacePrimary,
    borderColor: DSColors.borderSecondary,
    borderTopWidth: 1,
  },
  row: { alignItems: 'center', gap: DSGrid[8], padding: DSGrid[16] },
  text: { flex: 1 },
});
