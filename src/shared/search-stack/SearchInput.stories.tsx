import { NavigationContainer } from '@react-navigation/native';
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { View } from 'react-native';

import { SearchStack } from '~/shared/navigation/root-stack';

import { SearchInput } from './SearchInput';
import { SearchSuggestionBar } from './SearchSuggestionBar';

function Search() {
  const [text, setText] = useState('');
  return (
    <View style={{ padding: 16 }}>
      <View style={{ flexDirection: 'row' }}>
        <SearchInput value={text} onChange={setText} placeholder="Search for foods" />
      </View>
      <SearchSuggestionBar text="chopped tomatoes" onPress={() => setText('chopped tomatoes')} />
    </View>
  );
}

const meta = {
  title: 'Search/SearchInput',
  component: Search,
  parameters: { layout: 'fullscreen' },
  decorators: [
    (Story) => (
      <NavigationContainer documentTitle={{ enabled: false }}>
        <SearchStack.Navigator screenOptions={{ headerShown: false }}>
          <SearchStack.Screen name="FoodSearchScreen" component={Story} />
        </SearchStack.Navigator>
      </NavigationContainer>
    ),
  ],
} satisfies Meta<typeof Search>;

export default meta;
type Story = StoryObj<typeof meta>;

/** The suggestion shows while the field has the focus. */
export const WithSuggestion: Story = {};
