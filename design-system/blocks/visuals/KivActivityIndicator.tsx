import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';

import { DSColors } from '../tokens/colors';

export const KivActivityIndicator = (props: ActivityIndicatorProps) => (
  <ActivityIndicator
    testID="ActivityIndicator"
    accessibilityLabel="Loading"
    color={DSColors.secondaryBrandDefault}
    {...props}
  />
);
