import { render, screen } from '@testing-library/react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { DSText } from '../text/DSText';
import { Screen, ZeroEdgeInsets } from './Screen';

const phoneInsets = { top: 40, left: 0, right: 0, bottom: 20 };

test.each([
  [undefined, '40px 20px'],
  [{ top: 0 }, '0px 20px'],
  [ZeroEdgeInsets, '0px 0px'],
])('with the insets %o, the padding of the body is %s', (insets, expected) => {
  render(
    <SafeAreaInsetsContext value={phoneInsets}>
      <Screen insets={insets}>
        <DSText typography="p2Light">Hummus</DSText>
      </Screen>
    </SafeAreaInsetsContext>,
  );
  const { paddingTop, paddingBottom } = getComputedStyle(screen.getByText('Hummus').parentElement!);
  expect(`${paddingTop} ${paddingBottom}`).toBe(expected);
});
