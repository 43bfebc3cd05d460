import { DSBorderRadius, DSColors } from 'design-system';
import { useNativeDriver } from 'design-system/legacy/utils/motion';
import { useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet } from 'react-native';

import { UpperLayer } from '~/platform/layers/UpperLayer';
import { lazyScreen } from '~/shared/navigation/lazy-screen';
import { ScreenFrame } from '~/shared/navigation/ScreenFrame';

import { getLeavingTime, useAppModal, type OpenAppModal } from './AppModalProvider';
import { getAppModalConfiguration } from './configuration';
import { getModalFragment, type AppModalContents } from './modal-contents';

// Sheets bring the kits for gestures and motion along, which the first screens do without.
const ModalSheet = lazyScreen(async () => (await import('./ModalSheet')).ModalSheet);
const CelebrationLayer = lazyScreen(async () => (await import('./CelebrationLayer')).CelebrationLayer);

/** Draws the app's one modal over every screen. */
export function AppModal({ contents }: { contents: AppModalContents }) {
  const { state } = useAppModal();
  return state.isVisible ? <ModalWindow modal={state} contents={contents} /> : null;
}

/** 1 while the modal is there, falling to 0 as it leaves. */
function usePresence(modal: OpenAppModal, initial: number) {
  const [presence] = useState(() => new Animated.Value(initial));
  const toValue = modal.isLeaving ? 0 : 1;
  const duration = getLeavingTime(modal);
  useEffect(() => {
    Animated.timing(presence, { toValue, duration, useNativeDriver }).start();
  }, [presence, toValue, duration]);
  return presence;
}

function ModalWindow({ modal, contents }: { modal: OpenAppModal; contents: AppModalContents }) {
  const { canLeave, hasAnimatedBackground, isFullScreen } = getAppModalConfiguration(modal);
  const presence = usePresence(modal, hasAnimatedBackground ? 1 : 0);
  const content = getModalFragment(contents, modal);

  return (
    <UpperLayer onLeave={() => canLeave && modal.close()} isLeaving={modal.isLeaving}>
      {isFullScreen ? null : (
        <Animated.View style={[styles.backdrop, { opacity: presence }]}>
          <Pressable style={styles.fill} onPress={modal.close} accessible={false} tabIndex={-1} />
        </Animated.View>
      )}
      <ScreenFrame failureStyle={styles.failure}>
        {hasAnimatedBackground ? (
          <CelebrationLayer type={modal.type} opacity={presence}>
            {content}
          </CelebrationLayer>
        ) : (
          <ModalSheet key={`${modal.sheetId} ${isFullScreen}`} modal={modal}>
            {content}
          </ModalSheet>
        )}
      </ScreenFrame>
    </UpperLayer>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  failure: {
    backgroundColor: DSColors.surfacePrimary,
    borderTopLeftRadius: DSBorderRadius[16],
    borderTopRightRadius: DSBorderRadius[16],
    bottom: 0,
    flex: 0,
    left: 0,
    position: 'absolute',
    right: 0,
  },
});
