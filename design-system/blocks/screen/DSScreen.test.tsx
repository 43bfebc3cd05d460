import { fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { DSText } from '../text/DSText';
import { DSTopNavigation } from '../top-navigation/DSTopNavigation';
import { DSScreen } from './DSScreen';
import { useStickyNavScrollHandler } from './scroll-offset';

const nothing = { top: 0, left: 0, right: 0, bottom: 0 };
const metrics = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: nothing };
const stateOf = (text: string) => ({ items: [{ item: <DSText typography="p2Light">{text}</DSText> }] });

function Recipe() {
  const { scrollY, scrollHandler } = useStickyNavScrollHandler();
  return (
    <SafeAreaProvider initialMetrics={metrics}>
      <DSScreen
        onScroll={scrollHandler}
        stickyHeader={
          <DSTopNavigation
            colorVariant="white"
            title="Hummus"
            onlyShowTitleOnScroll
            rightItems={{ defaultState: stateOf('Edit'), scrolledState: stateOf('Cook') }}
            scrollY={scrollY}
          />
        }
      />
    </SafeAreaProvider>
  );
}

test('when the screen scrolls, the top navigation shows its title and other items', async () => {
  render(<Recipe />);
  const scrollTo = (offset: number) => {
    const body = screen.getByTestId('ScreenScrollview');
    body.scrollTop = offset;
    fireEvent.scroll(body);
  };
  screen.getByText('Edit');
  expect(screen.queryByText('Hummus')).toBeNull();

  scrollTo(60);
  await screen.findByText('Hummus');
  screen.getByText('Cook');

  scrollTo(10);
  await screen.findByText('Edit');
  expect(screen.queryByText('Hummus')).toBeNull();
});
