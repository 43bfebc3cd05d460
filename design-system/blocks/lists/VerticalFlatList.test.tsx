import { act, render, screen } from '@testing-library/react';

import { DSText } from '../text/DSText';
import { VerticalFlatList } from './VerticalFlatList';

test('ignores the size of a row that was removed', async () => {
  const list = (items: string[]) => (
    <VerticalFlatList data={items} renderItem={({ item }) => <DSText typography="p2Light">{item}</DSText>} />
  );
  const { container, rerender } = render(list(['Kale', 'Beans', 'Oats']));
  await screen.findByText('Oats');
  // react-native-web stores the `onLayout` handler of an element in this property.
  const tellSizes = [...container.querySelectorAll('*')].flatMap(
    (element) => (element as { __reactLayoutHandler?: (event: object) => void }).__reactLayoutHandler ?? [],
  );
  rerender(list(['Kale']));
  const event = { nativeEvent: { layout: { x: 0, y: 0, width: 390, height: 80 } } };
  act(() => tellSizes.forEach((tellSize) => tellSize(event)));
  screen.getByText('Kale');
});

test('renders the first items of a long list, but not the last', async () => {
  render(
    <VerticalFlatList
      data={Array.from({ length: 2000 }, (_, index) => `Food ${index}`)}
      renderItem={({ item }) => <DSText typography="p2Light">{item}</DSText>}
    />,
  );
  await screen.findByText('Food 0');
  expect(screen.queryByText('Food 1999')).toBeNull();
});
