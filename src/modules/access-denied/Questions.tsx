import { DSBorderRadius, DSColors, DSGrid, DSTextDropdownList } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { SupportedCountry } from '~/domain/test-programme/study';
import { useStudyCountry } from '~/store/slices/auth-selectors';
import '~/translations/en/access-denied';
import { t } from '~/translations/i18n';

export function Questions() {
  const country = useStudyCountry() === SupportedCountry.GB ? 'uk' : 'us';
  const plans = {
    plan1: t(`access-denied.faq.renew.plan-1-${country}`),
    plan2: t(`access-denied.faq.renew.plan-2-${country}`),
  };
  return (
    <View style={styles.card}>
      <DSTextDropdownList
        items={[
          {
            id: '1',
            iconName: 'Docs',
            title: t('access-denied.faq.test-results.title'),
            body: t('access-denied.faq.test-results.body'),
          },
          {
            id: '2',
            iconName: 'TestGut',
            title: t('access-denied.faq.new-test.title'),
            body: t('access-denied.faq.new-test.body'),
          },
          {
            id: '3',
            iconName: 'EditNote',
            title: t('access-denied.faq.renew.title'),
            body: t('access-denied.faq.renew.body', plans),
          },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[12],
    padding: DSGrid[16],
  },
});
