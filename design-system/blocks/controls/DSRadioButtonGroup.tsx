import { Fragment } from 'react';
import { StyleSheet } from 'react-native';

import { DSRadioButton } from '../buttons/DSRadioButton';
import { DSColumn } from '../../base/DSColumn';
import { DSText } from '../text/DSText';
import { DSGrid } from '../tokens/spacing';
import { Touchable } from '../../base/Touchable';
import { DSDivider } from '../visuals/DSDivider';

interface Props {
  /** `value` is also the text of the row. */
  options: { value: string }[];
  selectedValue?: string;
  onChange?: (value: string) => void;
  size: 'S' | 'L';
  hasDivider?: boolean;
}

export function DSRadioButtonGroup({ options, selectedValue, onChange, size, hasDivider = false }: Props) {
  return (
    <DSColumn accessibilityRole="radiogroup">
      {options.map(({ value }, index) => (
        <Fragment key={value}>
          {hasDivider && index > 0 ? <DSDivider /> : null}
          <Touchable
            accessibilityRole="radio"
            accessibilityLabel={value}
            aria-checked={value === selectedValue}
            onPress={() => onChange?.(value)}
            style={styles.row}
          >
            <DSRadioButton isSelected={value === selectedValue} size={size} />
            <DSText typography="p2Light" style={styles.text}>
              {value}
            </DSText>
          </Touchable>
        </Fragment>
      ))}
    </DSColumn>
  );
}

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: DSGrid[16],
    paddingLeft: DSGrid[20],
    paddingVertical: DSGrid[16],
  },
  text: { flexShrink: 1 },
});
