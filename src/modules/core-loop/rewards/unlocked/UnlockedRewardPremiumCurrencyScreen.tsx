import { DSButton, DSGrid, DSScreen, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import '~/translations/en/rewards';
import { t } from '~/translations/i18n';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';

import { goHome } from '../../go-home';
import { CalloutCard } from '../callout/CalloutCard';
import { CalloutCardEnter } from '../callout/CalloutCardEnter';
import { EnterHeadlineAnimation } from '../callout/EnterHeadlineAnimation';
import { RewardAvocado } from './RewardAvocado';

/** Celebrates the avocados that the member has earned. */
export function UnlockedRewardPremiumCurrencyScreen() {
  const navigation = useAppNavigation();
  const { top } = useSafeAreaInsets();
  const { rewardCount } = useAppRoute<'UnlockedRewardPremiumCurrency'>().params;
  return (
    <DSScreen
      backgroundColor="surfaceSecondary"
      scrollDisabled
      stickyFooter={
        <DSButton
          variant="primary"
          size="l"
          text={t('reward-rare-currency-screen.continue')}
          onPress={() => goHome(navigation)}
        />
      }
    >
      <View style={[styles.content, { paddingTop: top + DSGrid[24] }]}>
        <CalloutCardEnter delay={200}>
          <CalloutCard
            labelText={t('reward-rare-currency-screen.label-text')}
            title={t('reward-rare-currency-screen.title', { rewardCount })}
            body={
              <EnterHeadlineAnimation delay={200} translateY={28}>
                <DSText typography="p2Regular" color="secondaryBrandDefault" textAlign="center">
                  {t('reward-rare-currency-screen.body')}
                </DSText>
              </EnterHeadlineAnimation>
            }
          />
        </CalloutCardEnter>
        <CalloutCardEnter delay={200} style={styles.stage}>
          <RewardAvocado style={styles.avocado} />
        </CalloutCardEnter>
      </View>
    </DSScreen>
  );
}

const styles = StyleSheet.create({
  avocado: { aspectRatio: 264 / 284, maxHeight: '100%', maxWidth: '100%', width: 264 },
  content: { flex: 1, paddingHorizontal: DSGrid[16] },
  stage: { alignItems: 'center', flex: 1, justifyContent: 'flex-end', paddingVertical: DSGrid[24] },
});
