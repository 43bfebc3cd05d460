import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { colorPaths, iconSizes } from '../../gallery/control-choices';
import { DSText } from '../text/DSText';
import { useTheme } from '../theme/DSThemeProvider';
import { DSIcon } from './DSIcon';
import { themedIconNames } from './icon-map';

const meta = {
  title: 'Design System/Tokens/Icons',
  component: DSIcon,
  args: { name: themedIconNames[0]!, size: 'M' },
  argTypes: {
    size: { control: 'select', options: iconSizes },
    strokeColor: { control: 'select', options: colorPaths },
    name: { control: 'select', options: themedIconNames },
  },
} satisfies Meta<typeof DSIcon>;

export default meta;
type Story = StoryObj<typeof meta>;

export const AllIcons: Story = {
  name: 'All Icons',
  parameters: { controls: { exclude: ['name'] } },
  render: (args) => (
    <View style={styles.grid}>
      {themedIconNames.map((name) => (
        <IconCard key={name} {...args} name={name} />
      ))}
    </View>
  ),
};

export const Playground: Story = { name: 'Playground', render: (args) => <IconCard {...args} /> };

function IconCard(props: ComponentProps<typeof DSIcon>) {
  const { palette } = useTheme();
  return (
    <View style={[styles.card, { backgroundColor: palette.surface.canvas }]}>
      <DSIcon {...props} />
      <DSText typography="interfaceXS" color="strong" textAlign="center" style={styles.name}>
        {props.name}
      </DSText>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', flexBasis: '45%', flexGrow: 1, gap: 8, padding: 8 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  name: { fontSize: 12, lineHeight: 16 },
});
