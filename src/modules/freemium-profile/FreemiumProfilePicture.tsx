import profile from 'assets/images/freemium-profile/profile.svg';
import { DSColorPalette, DSImage } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { useFirebaseAuthContext } from '~/shared/identity/FirebaseAuthProvider';
import { selectFirstName } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';

const DEFAULT_COLOR = '#EBEFFF';
const COLORS = ['#FFF6CB', DSColorPalette.system.violet[100], DEFAULT_COLOR];

/** Returns one of three colours, in turn: "A" and "D" have the same one. */
export const getProfileColors = (letter = ''): string =>
  COLORS[(letter.charCodeAt(0) - 'A'.charCodeAt(0)) % COLORS.length] ?? DEFAULT_COLOR;

export function FreemiumProfilePicture({ size = 40 }: { size?: number }) {
  const { photoURL } = useFirebaseAuthContext();
  const backgroundColor = getProfileColors(useAppSelector(selectFirstName)?.[0]);
  const circle = { backgroundColor, borderRadius: size / 2, height: size, width: size };
  return (
    <View style={[styles.circle, circle]}>
      <DSImage source={photoURL ? { uri: photoURL } : profile} style={styles.picture} />
    </View>
  );
}

const styles = StyleSheet.create({
  circle: { overflow: 'hidden' },
  picture: { height: '100%', width: '100%' },
});
