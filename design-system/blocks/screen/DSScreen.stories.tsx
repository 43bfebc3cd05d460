import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { View } from 'react-native';

import { DSButton } from '../buttons/DSButton';
import { DSText } from '../text/DSText';
import { buildTopNavigationRoundButtonItems } from '../top-navigation/build-round-button-items';
import { DSTopNavigation } from '../top-navigation/DSTopNavigation';
import { DSScreen } from './DSScreen';
import { useStickyNavScrollHandler } from './scroll-offset';

const longText = Array.from({ length: 40 }, (_, index) => (
  <DSText key={index} typography="p2Light">
    Soak the chickpeas overnight, then boil them for an hour.
  </DSText>
));

const meta = {
  title: 'Screens/DSScreen',
  component: DSScreen,
  parameters: { layout: 'fullscreen' },
  decorators: [
    (Story) => (
      <View style={{ height: 640 }}>
        <Story />
      </View>
    ),
  ],
} satisfies Meta<typeof DSScreen>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Default: Story = {
  args: {
    stickyHeader: <DSTopNavigation colorVariant="white" title="Hummus" back={() => {}} close={() => {}} />,
    stickyFooter: <DSButton variant="primary" size="xl" text="Add to meal" />,
    children: longText,
  },
};

/** When you scroll, the title and a second button on the right appear. */
export const NavigationThatFollowsTheScroll: Story = {
  render: function FollowingScreen() {
    const { scrollY, scrollHandler } = useStickyNavScrollHandler();
    const info = { iconName: 'Info', accessibilityLabel: 'About' } as const;
    const share = { iconName: 'Share', accessibilityLabel: 'Share' } as const;
    return (
      <DSScreen
        backgroundColor="surfaceSecondary"
        onScroll={scrollHandler}
        stickyHeader={
          <DSTopNavigation
            colorVariant="grey"
            back={() => {}}
            title="Hummus"
            onlyShowTitleOnScroll
            rightItems={buildTopNavigationRoundButtonItems([info], [info, share], 'quaternary')}
            scrollY={scrollY}
          />
        }
      >
        {longText}
      </DSScreen>
    );
  },
};
