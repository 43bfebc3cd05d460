import { DSButton, DSColumn, DSDivider, DSGrid, DSScreen, DSText, DSTopNavigation } from 'design-system';
import { StyleSheet } from 'react-native';

import { useAppNavigation } from '~/utils/navigation';

interface Props<Value> {
  presets: readonly { text: string; value: Value }[];
  onPress: (value: Value) => void;
}

/** Shows a list of buttons. Each opens a screen with parameters that normally only a whole flow provides. */
export function PresetsScreen<Value>({ presets, onPress }: Props<Value>) {
  const navigation = useAppNavigation();
  return (
    <DSScreen stickyHeader={<DSTopNavigation colorVariant="white" back={navigation.goBack} />}>
      <DSColumn style={styles.presets}>
        {presets.map(({ text, value }) => (
          <DSColumn key={text} style={styles.preset}>
            <DSText typography="p4Light">{JSON.stringify(value)}</DSText>
            <DSButton variant="primary" size="m" text={text} onPress={() => onPress(value)} />
            <DSDivider />
          </DSColumn>
        ))}
      </DSColumn>
    </DSScreen>
  );
}

const styles = StyleSheet.create({ presets: { gap: DSGrid[16] }, preset: { gap: DSGrid[16] } });
