import { DSGrid, DSRow, DSText } from 'design-system';
import { StyleSheet } from 'react-native';

interface Props {
  title: string;
  subtitle: string;
}

export const RewardCardHeader = ({ title, subtitle }: Props) => (
  <DSRow style={styles.row}>
    <DSText typography="p2Regular">{title}</DSText>
    <DSText typography="p2Regular" color="textTertiary">
      {subtitle}
    </DSText>
  </DSRow>
);

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    columnGap: DSGrid[12],
    // If the text is large, title and subtitle are on separate lines.
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    paddingHorizontal: DSGrid[12],
    width: '100%',
  },
});
