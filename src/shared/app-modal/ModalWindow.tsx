import { DSBackdrop, Touchable } from 'design-system';
import { FootContext } from 'design-system/blocks/screen/ScreenFoot';
import { useGlide } from 'design-system/motion/use-glide';
import { Animated, StyleSheet } from 'react-native';

import { DialogName } from '~/platform/layers/DialogName';
import { footOfModal } from '~/shared/messages/foot-of-screen';
import { LazyBoundary } from '~/shared/navigation/ScreenFrame';

import { LEAVING_TIME, type OpenAppModal } from './AppModalProvider';
import { CelebrationLayer } from './CelebrationLayer';
import { getAppModalConfiguration } from './configuration';
import { getModalFragment, type AppModalContents } from './modal-contents';
import { ModalSheet } from './ModalSheet';

interface Props {
  modal: OpenAppModal;
  contents: AppModalContents;
}

/** A sheet over the dimmed app, or a celebration over the whole screen. */
export function ModalWindow({ modal, contents }: Props) {
  const { hasAnimatedBackground, isFullScreen } = getAppModalConfiguration(modal);
  const from = hasAnimatedBackground ? 1 : 0;
  const presence = useGlide(modal.isLeaving ? 0 : 1, { from, duration: LEAVING_TIME });
  const content = getModalFragment(contents, modal);

  return (
    <>
      {isFullScreen ? null : (
        <Animated.View style={[styles.backdrop, { opacity: presence }]}>
          <Touchable style={styles.fill} onPress={modal.close} accessible={false} />
        </Animated.View>
      )}
      <FootContext value={footOfModal.set}>
        <LazyBoundary>
          {hasAnimatedBackground ? (
            <CelebrationLayer type={modal.type} opacity={presence}>
              {content}
            </CelebrationLayer>
          ) : (
            <ModalSheet key={`${modal.sheetId} ${isFullScreen}`} modal={modal}>
              {content}
            </ModalSheet>
          )}
          <DialogName key={modal.id} />
        </LazyBoundary>
      </FootContext>
    </>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: DSBackdrop },
});
