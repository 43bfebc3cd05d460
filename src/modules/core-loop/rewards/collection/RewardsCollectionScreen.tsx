import { DSButton, DSGrid, DSScreen, DSScreenColumn, Moving } from 'design-system';
import { ScreenFoot } from 'design-system/blocks/screen/ScreenFoot';
import type { Motion } from 'design-system/motion/motion';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTrackFreemiumAppScreenView } from '~/analytics/freemium/use-track-screen-view';
import { RiveModelNames, STATE_MACHINE } from '~/shared/animation/names';
import type { RiveAnimationHandle } from '~/shared/animation/RiveAnimation';
import {
  selectImageSource,
  selectMealRewardsEarned,
  selectRewardCollectionRating,
} from '~/store/slices/core-loop';
import { useAppSelector } from '~/store/store';
import '~/translations/en/rewards';
import { t } from '~/translations/i18n';
import { CoreLoopScreens } from '~/utils/navigation';

import { CalloutCard } from '../callout/CalloutCard';
import { CalloutCardEnter } from '../callout/CalloutCardEnter';
import { HapticRiveAnimation } from '../HapticRiveAnimation';
import { useLeaveRewards } from './use-leave-rewards';

const footerEnter: Motion = {
  opacity: [0, { to: 1, lasts: 333 }],
  translateY: [30, { to: 0, lasts: 667, curve: [0.15, 0, 0.15, 1] }],
};

/** Shows the beans for the meal falling into a jar. */
export function RewardsCollectionScreen() {
  const jar = useRef<RiveAnimationHandle>(null);
  const { top, bottom } = useSafeAreaInsets();
  const rating = useAppSelector(selectRewardCollectionRating) ?? 1;
  const currencyAmount = useAppSelector(selectMealRewardsEarned);
  // An example meal of the onboarding earns nothing yet.
  const isPreview = useAppSelector(selectImageSource) === 'pre_defined_meal';
  const leadOn = useLeaveRewards();
  useTrackFreemiumAppScreenView(CoreLoopScreens.RewardsCollection);

  return (
    <DSScreen backgroundColor="surfaceSecondary" scrollDisabled horizontalPadding={false} disableInsets>
      <HapticRiveAnimation
        ref={jar}
        modelName={RiveModelNames.CoreLoop}
        artboardName="BeanJar"
        style={StyleSheet.absoluteFill}
        onPlay={() => {
          jar.current?.setInputState(STATE_MACHINE, 'beans', currencyAmount ?? 0);
          jar.current?.setInputState(STATE_MACHINE, 'currencyAmount', rating);
        }}
      />
      <View style={styles.column}>
        <CalloutCardEnter delay={850} style={[styles.callout, { top: top + DSGrid[24] }]}>
          <CalloutCard
            labelText={t('rewards-collection-screen.callout-card.label-text')}
            title={t(`rewards-collection-screen.callout-card.${isPreview ? 'title-preview' : 'title'}`, {
              currencyAmount,
            })}
          />
        </CalloutCardEnter>
        <ScreenFoot style={[styles.footer, { paddingBottom: bottom + DSGrid[16] }]}>
          <Moving motion={footerEnter} delay={1017}>
            <DSButton
              variant="quaternary"
              size="xl"
              text={t('rewards-collection-screen.continue')}
              onPress={leadOn}
            />
          </Moving>
        </ScreenFoot>
      </View>
    </DSScreen>
  );
}

const styles = StyleSheet.create({
  callout: { left: DSGrid[32], position: 'absolute', right: DSGrid[32] },
  column: { ...DSScreenColumn, flex: 1 },
  footer: { bottom: 0, left: DSGrid[16], position: 'absolute', right: DSGrid[16] },
});
