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
    // Large letters take a line each.
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    paddingHorizontal: DSGrid[12],
    width: '100%',
  },
});
