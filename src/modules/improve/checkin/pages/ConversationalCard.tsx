import coachBadge from 'assets/images/improve/checkins/coach-badge.png';
import { DSBorderRadius, DSColors, DSGrid, DSImage, DSRow, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import '~/translations/en/improve';
import { t } from '~/translations/i18n';

/** A card with something that the coach says. */
export const ConversationalCard = ({ body, subtitle }: { body: string; subtitle?: string }) => (
  <View style={styles.card}>
    <DSRow style={styles.coach}>
      <DSImage source={coachBadge} style={styles.badge} />
      <DSText typography="p2Light" color="textSecondary">
        {t('improve.checkin-flow.coach')}
      </DSText>
    </DSRow>
    <DSText typography="lotaH5Regular" accessibilityRole="header">
      {body}
    </DSText>
    {subtitle ? (
      <DSText typography="p2Light" color="textSecondary">
        {subtitle}
      </DSText>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  card: {
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[16],
    gap: DSGrid[12],
    padding: DSGrid[16],
  },
  coach: { alignItems: 'center', gap: DSGrid[8] },
  badge: { height: 24, width: 24 },
});
