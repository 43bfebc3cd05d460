import { DSBorderRadius, DSGrid, DSImage, DSRow, DSText } from 'design-system';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { Card } from './Card';

interface Props {
  imageUrl?: ImageSourcePropType;
  title: string;
  info: string;
  description?: string;
  amount?: string;
}

export function InfoCard({ imageUrl, title, info, description, amount }: Props) {
  return (
    <Card>
      <DSRow style={styles.row}>
        <DSImage source={imageUrl} style={styles.picture} />
        <View style={styles.texts}>
          <DSText typography="p2Regular">{title}</DSText>
          <DSText typography="p3Light" color="textSecondary">
            {info}
          </DSText>
        </View>
        {amount ? <DSText typography="p2Regular">{amount}</DSText> : null}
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
  picture: { borderRadius: DSBorderRadius[8], height: 56, width: 56 },
  row: { alignItems: 'center', gap: DSGrid[12] },
  texts: { flex: 1 },
});
