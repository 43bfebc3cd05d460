import { DSColumn, DSGrid, DSTextBlock } from 'design-system';
import { Image, StyleSheet } from 'react-native';

import { planningNextPlanCalendarImage } from '~/shared/planning/planning-images';
import '~/translations/en/planning';
import { t } from '~/translations/i18n';

import { HighlightedTitle } from '../HighlightedTitle';
import { AnnouncementFrame } from './AnnouncementFrame';

/** Announces that next week can be planned, too. */
export const PlanningNextPlanModalContent = ({ onClose }: { onClose: () => void }) => (
  <AnnouncementFrame buttonText={t('planning.first-plan-modal.next-plan-cycle.btn-text')} onClose={onClose}>
    <Image
      source={planningNextPlanCalendarImage}
      accessible={false}
      resizeMode="contain"
      style={styles.picture}
    />
    <DSColumn style={styles.texts}>
      <HighlightedTitle text="planning.first-plan-modal.next-plan-cycle.title" />
      <DSTextBlock size="L" isCentered body={t('planning.first-plan-modal.next-plan-cycle.body')} />
    </DSColumn>
  </AnnouncementFrame>
);

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', aspectRatio: 82 / 65, height: 130 },
  texts: { gap: DSGrid[16], marginHorizontal: DSGrid[16] },
});
