import { memo } from 'react';
import { StyleSheet } from 'react-native';

import { DSColumn } from '../../base/DSColumn';
import { DSTextBlock, type TextBlockSize } from '../text/DSTextBlock';
import { DSBorderRadius, DSGrid } from '../tokens/spacing';
import { DSRectLoader } from '../visuals/DSRectLoader';

interface Props {
  title?: string;
  subtitle?: string;
  isLoading?: boolean;
  textBlockSize?: TextBlockSize;
}

const barWidths = ['100%', '75%', '90%'] as const;

export const CardItemText = memo(function CardItemText({
  title,
  subtitle,
  isLoading = false,
  textBlockSize = 'XXS',
}: Props) {
  if (!isLoading) {
    return <DSTextBlock size={textBlockSize} title={title} titleNumberOfLines={2} body={subtitle} />;
  }
  return (
    <DSColumn style={styles.bars}>
      {barWidths.map((width) => (
        <DSColumn key={width} style={[styles.bar, { width }]}>
          <DSRectLoader />
        </DSColumn>
      ))}
    </DSColumn>
  );
});

const styles = StyleSheet.create({
  bars: { gap: DSGrid[4] },
  bar: { borderRadius: DSBorderRadius[6], height: DSGrid[16], overflow: 'hidden' },
});
