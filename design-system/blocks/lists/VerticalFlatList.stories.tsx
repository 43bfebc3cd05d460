import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { View } from 'react-native';

import { DSCardItem } from '../food/DSCardItem';
import { DSListItem } from './DSListItem';
import { VerticalFlatList } from './VerticalFlatList';

const foods = ['Lentil soup', 'Rye bread', 'Avocado', 'Porridge with berries', 'Chickpea curry'];
const data = Array.from({ length: 2000 }, (_, index) => ({
  id: String(index),
  title: `${foods[index % foods.length]} ${index + 1}`,
  score: 1 + (index % 100),
}));

const meta = {
  title: 'Lists/VerticalFlatList',
  parameters: { layout: 'fullscreen' },
  decorators: [
    (Story) => (
      <View style={{ height: 700 }}>
        <Story />
      </View>
    ),
  ],
} satisfies Meta;

export default meta;

export const Rows: StoryObj = {
  render: () => (
    <VerticalFlatList
      data={data}
      gap={0}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <DSListItem
          title={item.title}
          subtitle="1 portion"
          score={item.score}
          scoreConfidence="high"
          onPress={() => {}}
        />
      )}
    />
  ),
};

export const Grid: StoryObj = {
  render: () => (
    <VerticalFlatList
      data={data}
      numColumns={2}
      contentContainerStyle={{ padding: 16 }}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <DSCardItem size="large" title={item.title} score={item.score} hasOutline />}
    />
  ),
};
