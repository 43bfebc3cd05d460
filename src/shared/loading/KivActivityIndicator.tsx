import { DSColors } from 'design-system';
import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';

export const KivActivityIndicator = (props: ActivityIndicatorProps) => (
  <ActivityIndicator
    testID="ActivityIndicator"
    accessibilityLabel="Loading"
    color={DSColors.secondaryBrandDefault}
    {...props}
  />
);
