import type { ComponentType } from 'react';
import { ScrollView } from 'react-native';

export const InScrollView = (Story: ComponentType) => (
  <ScrollView>
    <Story />
  </ScrollView>
);
