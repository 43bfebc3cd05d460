import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { Provider } from 'react-redux';

import { setInitialTestResultsDates } from '~/store/slices/auth';
import { createStore } from '~/store/store';

import { ServingListItemComponent } from './ServingListItemComponent';

const store = createStore();
store.dispatch(
  setInitialTestResultsDates({ bloodSugarShippedAt: '2025-01-01', bloodFatShippedAt: '2025-01-01' }),
);

const meta = {
  title: 'Lists/ServingListItemComponent',
  component: ServingListItemComponent,
  args: { name: 'Lentil soup', secondaryLabel: '1 bowl', score: 81, scoreConfidence: 'medium' },
  decorators: [
    (Story) => (
      <Provider store={store}>
        <Story />
      </Provider>
    ),
  ],
} satisfies Meta<typeof ServingListItemComponent>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Default: Story = {};

export const WithoutQuantity: Story = { args: { shouldHideQuantity: true } };
