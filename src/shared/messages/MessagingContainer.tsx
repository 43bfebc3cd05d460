import { DSToast } from 'design-system';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { isCurrentScreenATab } from '~/analytics/screens/routes';
import { useKeyboardState } from '~/platform/keyboard/use-keyboard-state';
import { useAppModal } from '~/shared/app-modal/AppModalProvider';
import {
  onHideNotification,
  selectNotifications,
  selectNotificationSerial,
  selectUnsavedWork,
  workSettled,
} from '~/store/slices/notifications';
import { useAppDispatch, useAppSelector } from '~/store/store';
import { navigationRef } from '~/utils/navigation';

import { footOfModal, footOfScreen, footOfTab } from './foot-of-screen';

/**
 * Distance that `DSToast` keeps from the bottom of the screen by itself, in points. It is subtracted from the
 * height of the controls there.
 */
const TOAST_BOTTOM_MARGIN = 24;
const ROOM_BELOW_TOAST_OF_TAB = 79;

/**
 * Height of the buttons in the top bar. A toast at the top appears below them, because it may refer to them.
 */
const TOP_BAR_CONTROLS = 48;

/**
 * Returns the message to show now. Messages about unsaved work wait until no other message and no modal is
 * open.
 */
function useMessageToShow() {
  const passing = useAppSelector(selectNotifications);
  const serial = useAppSelector(selectNotificationSerial);
  const unsaved = useAppSelector(selectUnsavedWork);
  const isModalOpen = useAppModal().state.isVisible;
  if (passing) return { message: passing, key: serial, end: onHideNotification() };
  if (!unsaved || isModalOpen) return undefined;
  const { subject, message } = unsaved;
  return { message, key: subject, end: workSettled(subject) };
}

/** Shows the current message on top of all screens. Touches beside the toast reach the screen below. */
export function MessagingContainer() {
  const { message, key, end } = useMessageToShow() ?? {};
  const dispatch = useAppDispatch();
  const { width, height } = useWindowDimensions();
  const isCurrentScreenTab = Boolean(message) && isCurrentScreenATab(navigationRef.getRootState());
  const ownRoom = isCurrentScreenTab ? ROOM_BELOW_TOAST_OF_TAB : TOAST_BOTTOM_MARGIN;
  const controlsOfScreen = footOfScreen.useValue() + footOfTab.useValue();
  const controls = Math.max(controlsOfScreen, footOfModal.useValue());
  // On phones the keyboard covers the bottom of the window, and would hide an error message about a form.
  const foot = Math.max(0, controls - ownRoom) + useKeyboardState().height;
  const [first, second] = message?.actions ?? [];
  const position = message?.messageType === 'TOAST-TOP' ? 'top' : 'bottom';
  const top = position === 'top' ? TOP_BAR_CONTROLS : 0;

  return (
    <View style={[styles.layer, { top, width, height: message ? height - foot - top : 0 }]}>
      {message ? (
        <DSToast
          key={key}
          message={message.message.body}
          icon={message.icon}
          CTA1={first && { label: first.label, onPress: first.action }}
          CTA2={second && { label: second.label, onPress: second.action }}
          timeout={message.dismissAfter}
          position={position}
          isCurrentScreenTab={isCurrentScreenTab}
          onDismiss={() => {
            if (end) dispatch(end);
            message.onFinish?.();
          }}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { elevation: 5, left: 0, pointerEvents: 'box-none', position: 'absolute', zIndex: 1 },
});
