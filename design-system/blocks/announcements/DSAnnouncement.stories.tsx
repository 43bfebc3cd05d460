import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import background from 'assets/images/backgrounds/kiv-logo-gradient.webp';
import recipePhoto from 'assets/images/import-recipes/import-recipe-from-image.png';

import { Showcase } from '../../gallery/Showcase';
import { DSText } from '../text/DSText';
import { colorPalette } from '../tokens/colors';
import { DSAnnouncement } from './DSAnnouncement';

const title = 'Your results are on their way';
const body = 'We have <bold>received</bold> your samples and begin with the tests this week.';
const source = recipePhoto;
const press = { onPress: () => {} };

const meta = {
  title: 'Messages/DSAnnouncement',
  component: DSAnnouncement,
  args: {
    orientation: 'horizontal',
    content: { variant: 'm', title, body, image: { source } },
    ...press,
  },
} satisfies Meta<typeof DSAnnouncement>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Default: Story = {};

export const Horizontal: Story = {
  render: () => {
    const button = { text: 'See how', ...press };
    const atLeft = { source, position: 'left' } as const;
    return (
      <Showcase
        states={{
          s: (
            <DSAnnouncement
              {...press}
              orientation="horizontal"
              borderStyle="rounded"
              content={{ variant: 's', body, image: { source } }}
            />
          ),
          's, picture at the left': (
            <DSAnnouncement
              {...press}
              orientation="horizontal"
              content={{ variant: 's', body, image: atLeft }}
            />
          ),
          'm, without a picture': (
            <DSAnnouncement
              {...press}
              orientation="horizontal"
              backgroundColor={colorPalette.decorative.teal[200]}
              content={{ variant: 'm', title, body }}
            />
          ),
          l: (
            <DSAnnouncement
              {...press}
              orientation="horizontal"
              borderStyle="rounded"
              content={{ variant: 'l', title, body, image: { source }, button }}
            />
          ),
          'l, over a picture at the left': (
            <DSAnnouncement
              {...press}
              orientation="horizontal"
              backgroundColor={colorPalette.decorative.cream[200]}
              content={{
                variant: 'l',
                title: 'Invite a friend',
                image: { source: background, position: 'left', overlap: true },
                button: { ...button, overlapColor: '#FFFFFF' },
              }}
            />
          ),
          custom: (
            <DSAnnouncement
              {...press}
              orientation="horizontal"
              content={{ variant: 'custom', children: <DSText typography="p2Light">Anything</DSText> }}
            />
          ),
        }}
      />
    );
  },
};

export const Vertical: Story = {
  render: () => {
    const texts = {
      label: 'New',
      title: 'Cook with us',
      text: body,
      backgroundColor: colorPalette.decorative.cream[300],
      buttonLeft: { text: 'Not now', variant: 'quaternary', ...press },
      buttonRight: { text: 'Join', ...press },
    } as const;
    return (
      <Showcase
        states={{
          'l, picture at the bottom': (
            <DSAnnouncement orientation="vertical" content={{ variant: 'l', image: { source }, ...texts }} />
          ),
          'l, picture at the top': (
            <DSAnnouncement
              orientation="vertical"
              content={{ variant: 'l', image: { source, position: 'top' }, ...texts, buttonRight: undefined }}
            />
          ),
          m: (
            <DSAnnouncement
              orientation="vertical"
              content={{
                variant: 'm',
                image: { source: background },
                title: 'Cook with us',
                buttonLeft: texts.buttonRight,
              }}
            />
          ),
        }}
      />
    );
  },
};
