import { render, screen } from '@testing-library/react';

import { DSText } from '../text/DSText';
import { VerticalFlatList } from './VerticalFlatList';

test('draws the first of many items, and nothing far away', async () => {
  render(
    <VerticalFlatList
      data={Array.from({ length: 2000 }, (_, index) => `Food ${index}`)}
      renderItem={({ item }) => <DSText typography="p2Light">{item}</DSText>}
    />,
  );
  await screen.findByText('Food 0');
  expect(screen.queryByText('Food 1999')).toBeNull();
});
