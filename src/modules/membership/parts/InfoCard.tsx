import { DSBorderRadius, DSGrid, DSImage, DSRow, DSText } from 'design-system';
import { useMeasureScale } from 'design-system/blocks/text/use-measure-scale';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { Card } from './Card';

interface Props {
  imageUrl?: ImageSourcePropType;
  title: string;
  info: string;
  description?: string;
  amount?: string;
}

/** Fits the longest word of the texts, at the normal font size. */
const TEXT_WIDTH = 80;

/** Shows a picture, texts and an amount. If the font is large, the amount moves below the texts. */
export function InfoCard({ imageUrl, title, info, description, amount }: Props) {
  const flexBasis = TEXT_WIDTH * useMeasureScale();
  return (
    <Card>
      <DSRow style={styles.row}>
        <DSImage source={imageUrl} style={styles.picture} />
        <View style={[styles.texts, { flexBasis }]}>
          <DSText typography="p2Regular">{title}</DSText>
          <DSText typography="p3Light" color="textSecondary">
            {info}
          </DSText>
        </View>
        {amount ? (
          <DSText typography="p2Regular" style={styles.amount}>
            {amount}
          </DSText>
        ) : null}
      </DSRow>
      {description ? (
        <DSText typography="p3Light" color="textSecondary">
          {description}
        </DSText>
      ) : null}
    </Card>
  );
}

const styles = StyleSheet.create({
  amount: { marginLeft: 'auto' },
  picture: { borderRadius: DSBorderRadius[8], height: 56, width: 56 },
  row: { alignItems: 'center', columnGap: DSGrid[12], flexWrap: 'wrap' },
  texts: { flexGrow: 1, flexShrink: 1 },
});
