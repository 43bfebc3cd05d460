import { DSToast } from 'design-system';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { isCurrentScreenATab } from '~/analytics/screens/routes';
import {
  onHideNotification,
  selectNotifications,
  selectNotificationSerial,
} from '~/store/slices/notifications';
import { useAppDispatch, useAppSelector } from '~/store/store';
import { navigationRef } from '~/utils/navigation';

/** Draws the message of the moment over the screens; touches pass through everywhere but on its toast. */
export function MessagingContainer() {
  const message = useAppSelector(selectNotifications);
  const serial = useAppSelector(selectNotificationSerial);
  const dispatch = useAppDispatch();
  const { width, height } = useWindowDimensions();
  const [first, second] = message?.actions ?? [];

  return (
    <View style={[styles.layer, { width, height: message ? height : 0 }]}>
      {message ? (
        <DSToast
          key={serial}
          message={message.message.body}
          icon={message.icon}
          CTA1={first && { label: first.label, onPress: first.action }}
          CTA2={second && { label: second.label, onPress: second.action }}
          timeout={message.dismissAfter}
          position={message.messageType === 'TOAST-TOP' ? 'top' : 'bottom'}
          isCurrentScreenTab={message.isAboveFooter || isCurrentScreenATab(navigationRef.getRootState())}
          onDismiss={() => {
            dispatch(onHideNotification());
            message.onFinish?.();
          }}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { elevation: 5, left: 0, pointerEvents: 'box-none', position: 'absolute', top: 0, zIndex: 1 },
});
