import { DSButton, DSColors, DSGrid, DSScreenColumn, DSText, Touchable } from 'design-system';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { isOffline } from '~/platform/connection/is-offline';
import type { ErrorFallbackProps } from '~/platform/crash-reports/ErrorBoundary';
import { hideSplash } from '~/platform/splash';
import { leaveAppModal } from '~/shared/app-modal/AppModalProvider';
import { useFirebaseAuthContext } from '~/shared/identity/FirebaseAuthProvider';
import { useLogout } from '~/shared/identity/use-logout';
import { dispensableRootKeys } from '~/store/persistence';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/shell';
import { t } from '~/translations/i18n';
import { rootKeysReset } from '~/utils/state-restored';

export function ErrorBoundaryFallbackComponent({ error, resetError }: ErrorFallbackProps) {
  const insets = useSafeAreaInsets();
  const { onLogout } = useLogout();
  const dispatch = useAppDispatch();
  // Normally, the first screen hides the splash screen. But that screen may be the one that failed.
  useEffect(hideSplash, []);

  // After a log-out, resets the error only once the member's store has been replaced. With the old store, the
  // same error could occur again.
  const { store } = useFirebaseAuthContext();
  const [brokenStore] = useState(store);
  const reset = useEffectEvent(resetError);
  useEffect(() => {
    if (store === brokenStore) return;
    leaveAppModal();
    reset();
  }, [store, brokenStore]);

  async function restart() {
    const withoutNetwork = await isOffline().catch(() => false);
    // Without a network, keeps `auth`: it contains the profile, which couldn't be loaded again. Members can't
    // use the app without it.
    dispatch(rootKeysReset(dispensableRootKeys.filter((key) => key !== 'auth' || !withoutNetwork)));
    resetError();
  }

  return (
    <View style={styles.screen}>
      <View style={[styles.column, { paddingTop: insets.top + DSGrid[32], paddingBottom: insets.bottom }]}>
        <DSText typography="lotaH6Light" accessibilityRole="header">
          {t('error-boundary.title')}
        </DSText>
        <DSText typography="p2Light">{t('error-boundary.description')}</DSText>
        <View style={styles.buttons}>
          <DSButton
            size="m"
            variant="tertiary"
            iconName="Swap"
            iconPosition="left"
            text={t('error-boundary.restart-button')}
            onPress={() => void restart()}
          />
          <DSButton
            size="m"
            variant="tertiary"
            iconName="Logout"
            iconPosition="left"
            text={t('error-boundary.log-out-button')}
            onPress={onLogout}
          />
          <HiddenErrorDetail message={error.message} />
        </View>
      </View>
    </View>
  );
}

/** Shows the error message after a long press below the buttons. For support. */
function HiddenErrorDetail({ message }: { message: string }) {
  const insets = useSafeAreaInsets();
  const [isShown, setIsShown] = useState(false);
  return (
    <Touchable
      accessible={false}
      aria-hidden={!isShown}
      onLongPress={() => setIsShown(!isShown)}
      style={{ marginBottom: insets.bottom, opacity: isShown ? 1 : 0 }}
    >
      <DSText typography="p3Regular" color="textQuaternary">
        {t('error-boundary.error-title')}
      </DSText>
      <DSText typography="p3Light" color="textQuaternary">
        {message}
      </DSText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  buttons: { gap: DSGrid[12] },
  column: { ...DSScreenColumn, gap: DSGrid[32], paddingHorizontal: DSGrid[24] },
  screen: { backgroundColor: DSColors.surfacePrimary, flex: 1 },
});
