import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { View } from 'react-native';

import { Showcase } from '../../gallery/Showcase';
import { DSButton } from '../buttons/DSButton';
import { DSRow } from '../../base/DSRow';
import { DSText } from '../text/DSText';
import { DSDivider } from './DSDivider';
import { DSOverlay } from './DSOverlay';
import { DSRectLoader } from './DSRectLoader';
import { DSRotatableArrow, rotatableArrowSizesMap, rotatableStylesMap } from './DSRotatableArrow';
import { DSRotatingLoader } from './DSRotatingLoader';

const meta = { title: 'Visuals' } satisfies Meta;

export default meta;
type Story = StoryObj<typeof meta>;

export const Dividers: Story = {
  render: () => (
    <Showcase
      states={{
        line: <DSDivider />,
        'with a caret': <DSDivider color="textPrimary" hasTooltip />,
      }}
    />
  ),
};

export const Loading: Story = {
  render: () => (
    <Showcase
      states={{
        'a turning icon': (
          <DSRow style={{ gap: 12 }}>
            <DSRotatingLoader />
            <DSRotatingLoader size="l" color="textFailure" duration={3000} />
          </DSRow>
        ),
        'a rectangle': (
          <View style={{ height: 112 }}>
            <DSRectLoader />
          </View>
        ),
        'a line': (
          <View style={{ height: 16 }}>
            <DSRectLoader />
          </View>
        ),
      }}
    />
  ),
};

export const Overlay: Story = {
  render: () => (
    <View style={{ padding: 24 }}>
      <DSText typography="p1Regular">What lies below</DSText>
      <DSOverlay />
    </View>
  ),
};

type ArrowProps = Parameters<typeof DSRotatableArrow>[0];
const variants = Object.keys(rotatableStylesMap) as ArrowProps['variant'][];
const sizes = Object.keys(rotatableArrowSizesMap) as ArrowProps['size'][];

export const RotatableArrow: Story = {
  render: function Arrows() {
    const [isOpen, setIsOpen] = useState(false);
    return (
      <>
        <Showcase
          states={Object.fromEntries(
            variants.map((variant) => [
              variant,
              <DSRow key={variant} style={{ alignItems: 'center', gap: 12 }}>
                {sizes.map((size) => (
                  <DSRotatableArrow key={size} variant={variant} size={size} isOpen={isOpen} />
                ))}
              </DSRow>,
            ]),
          )}
        />
        <DSButton variant="secondary" size="s" text="Turn" onPress={() => setIsOpen(!isOpen)} />
      </>
    );
  },
};
