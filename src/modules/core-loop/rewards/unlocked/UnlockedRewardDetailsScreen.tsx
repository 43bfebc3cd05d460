import { DSButton, DSGrid, DSScreen, DSSpacer } from 'design-system';

import { useFirebaseAuthContext } from '~/shared/identity/FirebaseAuthProvider';
import { RewardFoodExamples } from '~/shared/rewards/RewardFoodExamples';
import '~/translations/en/rewards';
import { t } from '~/translations/i18n';
import { FreemiumOnboardingScreens, useAppNavigation, useAppRoute } from '~/utils/navigation';

import { goHome } from '../../go-home';

export function UnlockedRewardDetailsScreen() {
  const navigation = useAppNavigation();
  const { benefit } = useAppRoute<'UnlockedRewardDetails'>().params;
  const { isFreemiumMember } = useFirebaseAuthContext();
  return (
    <DSScreen
      backgroundColor="surfaceSecondary"
      stickyFooter={
        <DSButton
          variant="primary"
          size="xl"
          text={t('unlocked-reward-screen.cta')}
          onPress={() =>
            isFreemiumMember
              ? goHome(navigation)
              : navigation.navigate(FreemiumOnboardingScreens.WhatAreBeans)
          }
        />
      }
    >
      <DSSpacer orientation="column" size={DSGrid[64]} />
      <RewardFoodExamples benefit={benefit} />
    </DSScreen>
  );
}
