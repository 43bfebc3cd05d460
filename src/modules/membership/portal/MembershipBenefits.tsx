import { DSGrid, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { FoodWithBarcode, KivScore50 } from '~/services/membership/images';
import '~/translations/en/membership';
import { t } from '~/translations/i18n';

import { InfoCard } from '../parts/InfoCard';

const benefits = [
  { id: 'kiv-scores', picture: KivScore50 },
  { id: 'kiv-tools', picture: FoodWithBarcode },
] as const;

/** Lists the benefits of the membership, or with `hasExpired` those that the member will lose. */
export function MembershipBenefits({ hasExpired = false }: { hasExpired?: boolean }) {
  return (
    <View style={styles.list}>
      <DSText typography="p2Regular" accessibilityRole="header">
        {t(hasExpired ? 'membership.benefits.expires-title' : 'membership.benefits.title')}
      </DSText>
      {benefits.map(({ id, picture }) => (
        <InfoCard
          key={id}
          imageUrl={picture}
          title={t(`membership.benefits.${id}.title`)}
          info={t(`membership.benefits.${id}.info`)}
          description={t(`membership.benefits.${id}.description`)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: DSGrid[8] } });
