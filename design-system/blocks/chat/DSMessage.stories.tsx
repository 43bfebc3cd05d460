import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { View } from 'react-native';

import { DSIcon } from '../icon/DSIcon';
import { DSText } from '../text/DSText';
import { DSColors } from '../tokens/colors';
import { DSMessage } from './DSMessage';

const meta = {
  title: 'Messages/DSMessage',
  component: DSMessage,
  parameters: { layout: 'fullscreen' },
  args: { isSelf: false },
} satisfies Meta<typeof DSMessage>;

export default meta;

export const Default: StoryObj<typeof meta> = {
  render: () => (
    <View style={{ backgroundColor: DSColors.surfaceSecondary, gap: 8, paddingBottom: 16 }}>
      <DSMessage
        isSelf={false}
        headerText="Today, 9:41"
        avatar={<DSIcon name="AvatarLeaf" size="l" backgroundColor="surfacePrimary" padding={4} />}
        footer={
          <DSText typography="p4Light" color="textTertiary" textAlign="right" style={{ padding: 8 }}>
            2 replies
          </DSText>
        }
      >
        <DSText typography="p2Light">How did you like the lentils? I had them twice this week.</DSText>
      </DSMessage>
      <DSMessage isSelf quote={{ title: 'Ann', text: 'How did you like the lentils? I had them twice.' }}>
        <DSText typography="p2Light" color="textInverse">
          Very much!
        </DSText>
      </DSMessage>
      <DSMessage isSelf={false} quote={{ text: 'Very much!' }} isLoading />
      <DSMessage isSelf isLight>
        <DSText typography="lotaH4Light">Week 1</DSText>
      </DSMessage>
    </View>
  ),
};
