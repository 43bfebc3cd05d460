import { DSGrid, DSText, Touchable } from 'design-system';
import { StyleSheet } from 'react-native';

import { useAppNavigation } from '~/utils/navigation';

interface Props {
  text: string;
  accessibilityLabel: string;
}

/** In the place of a club or post that isn't there. A press leads to those that are. */
export function NotFound({ text, accessibilityLabel }: Props) {
  const navigation = useAppNavigation();
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      onPress={() => navigation.navigate('HomeTabs', { screen: 'Community' })}
      style={styles.page}
    >
      <DSText typography="p2Regular" color="textFailure" textAlign="center">
        {text}
      </DSText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', flex: 1, justifyContent: 'center', padding: DSGrid[32] },
});
