import { useRoute } from '@react-navigation/native';
import { Pressable, Text } from 'react-native';

import { useAppNavigation } from '~/utils/navigation';

/** In place of a screen that another one leads to: its name, and the way back. */
export function OpenedRoute() {
  const { name } = useRoute();
  const { goBack } = useAppNavigation();
  return (
    <>
      <Text accessibilityRole="header">{name}</Text>
      <Pressable accessibilityRole="button" onPress={goBack}>
        <Text>Back</Text>
      </Pressable>
    </>
  );
}
