import { DSButton, DSGrid, DSText } from 'design-system';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { LumoInputs, RiveModelNames, STATE_MACHINE } from '~/shared/animation/names';
import { RiveAnimation, type RiveAnimationHandle } from '~/shared/animation/RiveAnimation';
import { CelebrationFrame } from '~/shared/app-modal/celebration/CelebrationFrame';
import { GrowingCircles } from '~/shared/app-modal/celebration/GrowingCircles';
import '~/translations/en/learning';
import { t } from '~/translations/i18n';

/** Celebrates a completed lesson. The character jumps for joy. */
export function LearningContentComplete({ onClose }: { onClose: () => void }) {
  const character = useRef<RiveAnimationHandle>(null);
  return (
    <CelebrationFrame onEntered={() => character.current?.fireState(STATE_MACHINE, LumoInputs.PlayJump)}>
      <View style={styles.stage}>
        <GrowingCircles type="LEARNING_CONTENT_COMPLETE" rounds={2} />
        <RiveAnimation ref={character} modelName={RiveModelNames.Lumo} style={styles.character} />
      </View>
      <View style={styles.texts}>
        <DSText typography="nantesH3Light" textAlign="center" accessibilityRole="header">
          {t('learning.tasks.complete-modal.title')}
        </DSText>
        <DSText typography="p2Light" textAlign="center">
          {t('learning.tasks.complete-modal.body')}
        </DSText>
      </View>
      <DSButton variant="primary" size="l" text={t('learning.tasks.complete-modal.cta')} onPress={onClose} />
    </CelebrationFrame>
  );
}

const styles = StyleSheet.create({
  character: { height: 280, maxWidth: '100%', width: 342 },
  stage: { alignItems: 'center', flexGrow: 1, justifyContent: 'center', width: '100%' },
  texts: { gap: DSGrid[24], marginBottom: DSGrid[40] },
});
