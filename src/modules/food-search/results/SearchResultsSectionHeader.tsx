import { DSGrid, DSText } from 'design-system';
import { View } from 'react-native';

export const SearchResultsSectionHeader = ({ text }: { text: string }) => (
  <View style={{ paddingVertical: DSGrid[16] }}>
    <DSText typography="p2Light" accessibilityRole="header">
      {text}
    </DSText>
  </View>
);
