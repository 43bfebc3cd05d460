import type { Meta } from '@storybook/react-native-web-vite';
import { StyleSheet, View } from 'react-native';

import { ScaledText } from '../../base/ScaledText';
import { getPropertyPaths, getPropertyValue, type PalettePath } from '../icon/palette-path';
import { DSText } from '../text/DSText';
import { useTheme } from './DSThemeProvider';

export default { title: 'Design System/Tokens/Colors' } satisfies Meta;

export const Playground = { render: () => <ColorPage /> };

/** Shows every colour of the current palette. */
function ColorPage() {
  const { palette } = useTheme();
  const { mode, ...groups } = palette;
  return (
    <View style={styles.page}>
      <DSText typography="titleM">{`Theme: ${mode}`}</DSText>
      {Object.entries(groups).map(([group, colors]) => (
        <View key={group} style={styles.group}>
          <DSText typography="titleS">{group[0]!.toUpperCase() + group.slice(1)}</DSText>
          <View style={styles.cards}>
            {getPropertyPaths(colors).map((name) => (
              <ColorCard
                key={name}
                name={name}
                value={getPropertyValue(palette, `${group}.${name}` as PalettePath) ?? ''}
              />
            ))}
          </View>
        </View>
      ))}
    </View>
  );
}

function ColorCard({ name, value }: { name: string; value: string }) {
  const { palette } = useTheme();
  const look = { backgroundColor: palette.surface.canvas, borderColor: palette.border.default };
  return (
    <View style={[styles.card, look]}>
      <View style={[styles.swatch, { backgroundColor: value }]} />
      <DSText typography="interfaceS">{name}</DSText>
      <ScaledText style={[styles.value, { color: palette.typography.default }]}>
        {value.toUpperCase()}
      </ScaledText>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 8, borderWidth: StyleSheet.hairlineWidth, gap: 4, padding: 8, width: '48%' },
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  group: { gap: 8 },
  page: { gap: 24 },
  swatch: { borderRadius: 4, height: 48 },
  value: { fontFamily: 'monospace', fontSize: 12 },
});
