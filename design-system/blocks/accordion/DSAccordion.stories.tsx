import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';

import { DSButton } from '../buttons/DSButton';
import { DSText } from '../text/DSText';
import { DSAccordion } from './DSAccordion';

const meta = { title: 'Visuals/DSAccordion', component: DSAccordion } satisfies Meta<typeof DSAccordion>;

export default meta;

export const Default: StoryObj = {
  render: function Accordion() {
    const [isExpanded, setIsExpanded] = useState(true);
    return (
      <>
        <DSButton
          variant="secondary"
          size="m"
          text="Ingredients"
          onPress={() => setIsExpanded(!isExpanded)}
        />
        <DSAccordion isExpanded={isExpanded}>
          <DSText typography="p2Light">Chickpeas, tahini, lemon, garlic, olive oil</DSText>
        </DSAccordion>
        <DSText typography="p2Regular">Method</DSText>
      </>
    );
  },
};
