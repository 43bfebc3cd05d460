import { DSGrid, DSText } from 'design-system';
import { StyleSheet } from 'react-native';

import { StickyNavHeader } from '~/shared/navigation/StickyNavHeader';

interface Props {
  title: string;
  onPressBack: () => void;
}

export const GutHealthHeader = ({ title, onPressBack }: Props) => (
  <StickyNavHeader
    variant="transparent"
    onDismissPressed={onPressBack}
    titleView={
      <DSText typography="lotaH6Light" accessibilityRole="header" style={styles.title}>
        {title}
      </DSText>
    }
  />
);

const styles = StyleSheet.create({ title: { flex: 1, paddingLeft: DSGrid[8] } });
