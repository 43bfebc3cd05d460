import { DSColors, DSGrid, DSText, Moving, Touchable } from 'design-system';
import type { Motion } from 'design-system/motion/motion';
import { spring } from 'design-system/motion/spring';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { useTrackFreemiumAppScreenView } from '~/analytics/freemium/use-track-screen-view';
import { sentryService } from '~/platform/crash-reports/sentry-service';
import { useFirebaseAuthContext } from '~/shared/identity/FirebaseAuthProvider';
import { selectLevelPurchased } from '~/store/slices/core-loop';
import { useAppSelector } from '~/store/store';
import '~/translations/en/rewards';
import { t } from '~/translations/i18n';
import { CoreLoopScreens, FreemiumOnboardingScreens, useAppNavigation } from '~/utils/navigation';

import { createLevelUpCompletedEvent } from '../analytics/progress-events';
import { goHome } from '../go-home';
import { getLevelUpDetailText } from './level-up-texts';
import { LevelUpBackground } from './LevelUpBackground';
import { LevelUpStar } from './LevelUpStar';

const SOFT = 100;
const rise: Motion = { translateY: spring(150, 0, SOFT) };
const invite: Motion = {
  opacity: [0, { to: 1, lasts: 500 }],
  translateY: [DSGrid[24], { to: 0, lasts: 500 }],
};

function useLevelUpEvent(currentLevel?: number, before?: number, after?: number) {
  useEffect(() => {
    const levelPrice = before === undefined || after === undefined ? undefined : before - after;
    freemiumAnalyticsService.track(
      createLevelUpCompletedEvent({ purchasableLevel: currentLevel, levelPrice, restBalance: after }),
    );
  }, [currentLevel, before, after]);
}

/** Celebrates the level that the member has just bought. */
export function LevelUpScreen() {
  const navigation = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  const { isFreemiumMember } = useFirebaseAuthContext();
  const purchase = useAppSelector(selectLevelPurchased);
  const benefit = purchase?.newBenefits[0];
  useLevelUpEvent(purchase?.currentLevel, purchase?.balanceBeforePurchase, purchase?.balanceAfterPurchase);
  useTrackFreemiumAppScreenView(CoreLoopScreens.LevelUp, {
    level_purchased: purchase?.currentLevel,
    level_unlock: benefit,
  });

  function leadOn() {
    try {
      if (benefit) navigation.navigate(CoreLoopScreens.UnlockedReward, { benefit });
      else if (isFreemiumMember) goHome(navigation);
      else navigation.navigate(FreemiumOnboardingScreens.WhatAreBeans);
    } catch (cause) {
      sentryService.captureException({ title: 'Core-Loop Error', cause });
    }
  }

  return (
    <View style={styles.screen}>
      <LevelUpBackground />
      <Touchable accessible={false} onPress={leadOn} style={styles.touchArea}>
        <Moving motion={rise} style={styles.content}>
          <LevelUpStar previousLevel={purchase?.previousLevel} currentLevel={purchase?.currentLevel} />
          <DSText
            typography="nantesH2Light"
            textAlign="center"
            accessibilityRole="header"
            isMarkdownEnabled
            // On small phones, larger text would push the content over the button below it.
            maxFontSizeMultiplier={1.2}
            style={styles.title}
          >
            {t('level-up-screen.title')}
          </DSText>
          <DSText typography="p2Light" textAlign="center" maxFontSizeMultiplier={1.5}>
            {getLevelUpDetailText(t, benefit)}
          </DSText>
        </Moving>
      </Touchable>
      <Moving motion={invite} delay={1500} style={[styles.invitation, { marginBottom: bottom + DSGrid[32] }]}>
        <Touchable accessibilityRole="button" hitSlop={DSGrid[16]} onPress={leadOn}>
          <DSText typography="p2Regular" textAlign="center">
            {t('level-up-screen.continue-text')}
          </DSText>
        </Touchable>
      </Moving>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', flexShrink: 1, gap: DSGrid[16], paddingHorizontal: DSGrid[40] },
  invitation: { alignSelf: 'center' },
  screen: { backgroundColor: DSColors.surfaceSecondary, flex: 1, overflow: 'hidden' },
  title: { flexShrink: 0 },
  // The padding at the top balances the button at the bottom, so that the star is in the middle.
  touchArea: { flex: 1, justifyContent: 'center', paddingBottom: DSGrid[16], paddingTop: DSGrid[72] },
});
