import { DSGrid, DSImage, DSText } from 'design-system';
import { StyleSheet, useWindowDimensions, View, type ImageSourcePropType } from 'react-native';

interface Props {
  image: ImageSourcePropType;
  introText: string;
  titleText: string;
  bodyText: string;
}

/** A story page with a picture, a title and a text. */
export function VerticalStoryInformationPage({ image, introText, titleText, bodyText }: Props) {
  const { height } = useWindowDimensions();
  return (
    <View style={styles.page}>
      <DSImage source={image} resizeMode="contain" style={[styles.picture, { height: height / 3 }]} />
      <DSText typography="p3Regular" textAlign="center">
        {introText}
      </DSText>
      <DSText typography="lotaH5Regular" textAlign="center" accessibilityRole="header" style={styles.title}>
        {titleText}
      </DSText>
      <DSText typography="p2Light" textAlign="center">
        {bodyText}
      </DSText>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'center' },
  // Cancels the padding of the page, so that the picture takes the full width.
  picture: { marginBottom: DSGrid[16], marginHorizontal: -DSGrid[24] },
  title: { marginBottom: DSGrid[16], marginTop: DSGrid[8] },
});
