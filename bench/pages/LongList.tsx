import { DSButton, DSListItem } from 'design-system';
import { VerticalFlatList } from 'design-system/blocks/lists/VerticalFlatList';
import { useState } from 'react';
import { View } from 'react-native';

interface Food {
  id: string;
  portions: number;
}

const foods = Array.from({ length: 2000 }, (_, index): Food => ({ id: String(index), portions: 1 }));

const keyOf = ({ id }: Food) => id;
const renderFood = ({ item }: { item: Food }) => (
  <DSListItem
    title={`Food ${item.id}`}
    subtitle={`Portions: ${item.portions}`}
    score={50}
    scoreConfidence="high"
    onPress={() => undefined}
  />
);

/** A list of 2,000 rows, of which one can be changed. */
export function LongList() {
  const [data, setData] = useState(foods);
  const changeOne = () =>
    setData(data.map((food, index) => (index === 2 ? { ...food, portions: food.portions + 1 } : food)));
  return (
    <View style={{ height: 800 }}>
      <DSButton variant="primary" size="m" text="Change one" onPress={changeOne} />
      <VerticalFlatList data={data} gap={0} keyExtractor={keyOf} renderItem={renderFood} />
    </View>
  );
}
