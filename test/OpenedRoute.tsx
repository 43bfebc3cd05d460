import { useRoute } from '@react-navigation/native';
import { Pressable, Text } from 'react-native';

import { useAppNavigation } from '~/utils/navigation';

/**
 * A placeholder for a screen that another one opens. Shows the name of the route, and a button to go back.
 */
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
