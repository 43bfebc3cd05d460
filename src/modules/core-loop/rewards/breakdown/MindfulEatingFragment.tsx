import { DSGrid, DSScreenColumn } from 'design-system';
import { useEffect, useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { LumoInputs, RiveModelNames, STATE_MACHINE } from '~/shared/animation/names';
import { RiveAnimation, type RiveAnimationHandle } from '~/shared/animation/RiveAnimation';
import '~/translations/en/rewards';
import { t } from '~/translations/i18n';

import { CalloutCard } from '../callout/CalloutCard';
import { CalloutCardEnter } from '../callout/CalloutCardEnter';
import { useAnimationEvent } from '../use-animation-event';

/**
 * How much larger the character's canvas is than the window. Most of the excess height is above the window.
 */
const CANVAS_SCALE = 1.8;
const SHARE_ABOVE = 0.6;
/** If the character doesn't reach the top of its jump within this time, the screen continues anyway. */
const JUMP_LIMIT_MS = 3000;

interface Props {
  /** Beans for logging the meal. */
  currency?: number;
  /** Called once, at the top of the jump, or after `JUMP_LIMIT_MS` at the latest. */
  onAnimationComplete: () => void;
}

/** Shows the character jumping, and the beans that the member earned by logging the meal. */
export function MindfulEatingFragment({ currency, onAnimationComplete }: Props) {
  const character = useRef<RiveAnimationHandle>(null);
  const window = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const onRiveEventReceived = useAnimationEvent({
    name: 'HighestPoint',
    limit: JUMP_LIMIT_MS,
    onEvent: () => {
      character.current?.pause();
      onAnimationComplete();
    },
  });

  useEffect(() => character.current?.fireState(STATE_MACHINE, LumoInputs.PlayJump), []);

  const width = CANVAS_SCALE * Math.min(window.width, DSScreenColumn.maxWidth);
  const canvas = {
    width,
    height: window.height * CANVAS_SCALE,
    left: (window.width - width) / 2,
    top: -window.height * (CANVAS_SCALE - 1) * SHARE_ABOVE,
  };
  return (
    <View style={styles.fragment}>
      <RiveAnimation
        ref={character}
        modelName={RiveModelNames.Lumo}
        style={[styles.canvas, canvas]}
        onRiveEventReceived={onRiveEventReceived}
      />
      <CalloutCardEnter delay={283} style={[DSScreenColumn, styles.callout, { bottom: bottom + DSGrid[6] }]}>
        <CalloutCard
          labelText={t('freemium-rewards-breakdown.mindful-eating-card.title')}
          title={t('freemium-rewards-breakdown.mindful-eating-card.text')}
          subtitle={
            currency === undefined
              ? undefined
              : t('freemium-rewards-breakdown.mindful-eating-card.reward', { currency })
          }
        />
      </CalloutCardEnter>
    </View>
  );
}

const styles = StyleSheet.create({
  callout: { paddingHorizontal: DSGrid[32], position: 'absolute' },
  canvas: { position: 'absolute' },
  fragment: { flex: 1, overflow: 'hidden' },
});
