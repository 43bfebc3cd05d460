import { DSGrid, DSText } from 'design-system';
import { StyleSheet } from 'react-native';

import { SelectableRow } from './SelectableRow';

interface Props {
  text: string;
  subtext: string;
  isSelected: boolean;
  handleOnPress: () => void;
  accessibilityLabel: string;
  accessibilityHint: string;
}

/** An option that the member can select, with a title and a description. */
export function CommitmentButton({ text, subtext, isSelected, handleOnPress, ...accessibility }: Props) {
  return (
    <SelectableRow {...accessibility} isSelected={isSelected} onPress={handleOnPress} style={styles.row}>
      <DSText typography="p2Regular" color={isSelected ? 'textInverse' : 'textPrimary'}>
        {text}
      </DSText>
      {subtext ? (
        <DSText typography="p3Light" color={isSelected ? 'textInverse' : 'textSecondary'}>
          {subtext}
        </DSText>
      ) : null}
    </SelectableRow>
  );
}

const styles = StyleSheet.create({
  row: {
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    paddingHorizontal: DSGrid[20],
    paddingVertical: DSGrid[16],
    width: '100%',
  },
});
