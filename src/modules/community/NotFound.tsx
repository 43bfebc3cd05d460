import { DSGrid, DSText, Touchable } from 'design-system';
import { StyleSheet } from 'react-native';

import { useAppNavigation } from '~/utils/navigation';

interface Props {
  text: string;
  accessibilityLabel: string;
}

/** Shown instead of a club or post that doesn't exist. A press opens the Community tab. */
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
