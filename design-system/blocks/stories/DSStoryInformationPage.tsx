import { useContext, type ReactNode } from 'react';
import {
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { DSLinkButton } from '../buttons/DSLinkButton';
import { DSLabel } from '../chips/DSLabel';
import { DSImage } from '../media/DSImage';
import { AvoidOrphans } from '../text/avoid-orphans';
import { DSText } from '../text/DSText';
import type { ColorRole } from '../tokens/colors';
import { DSGrid, DSScreenColumn } from '../tokens/spacing';
import { CoveredEdges } from './story-page-context';

interface Props {
  image?: ImageSourcePropType;
  /** Drawn in a box of the picture's size. */
  imageNode?: ReactNode;
  imageStyle?: StyleProp<ImageStyle>;
  miniTitle?: string;
  tagLineLabel?: string;
  title?: ReactNode;
  secondMiniTitle?: string;
  body?: string;
  bodyTextColor?: ColorRole;
  storyCustomBody?: ReactNode;
  ctaLabel?: string;
  ctaOnPress?: () => void;
  children?: ReactNode;
  /** Stays below what scrolls. */
  bottomView?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

const SPACE_ABOVE = 104;

/** The common page of a story: a picture, and texts under it. */
export function DSStoryInformationPage({
  image,
  imageNode,
  imageStyle,
  miniTitle,
  tagLineLabel,
  title,
  secondMiniTitle,
  body,
  bodyTextColor = 'textSecondary',
  storyCustomBody,
  ctaLabel,
  ctaOnPress,
  children,
  bottomView,
  style,
}: Props) {
  const window = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const covered = useContext(CoveredEdges);
  const pictureStyle = [styles.picture, { height: window.height / 3 }, imageStyle];

  return (
    <View style={[styles.page, { paddingTop: covered.top, paddingBottom: covered.bottom }]}>
      <ScrollView
        alwaysBounceVertical={false}
        contentContainerStyle={[
          styles.content,
          { paddingTop: Math.max(0, SPACE_ABOVE - covered.top) },
          style,
        ]}
      >
        <View style={styles.pictures}>
          {image ? <DSImage source={image} resizeMode="contain" style={pictureStyle} /> : null}
          {imageNode ? <View style={[pictureStyle, styles.pictureBox]}>{imageNode}</View> : null}
        </View>
        {miniTitle ? (
          <DSText typography="p2Light" textAlign="center" style={styles.section}>
            {miniTitle}
          </DSText>
        ) : null}
        {tagLineLabel ? (
          <View style={[styles.section, styles.tagLine]}>
            <DSLabel variant="quaternary" size="m" text={tagLineLabel} />
          </View>
        ) : null}
        <View style={styles.section}>
          {typeof title === 'string' ? (
            <DSText typography="nantesH5Light" textAlign="center" accessibilityRole="header">
              {AvoidOrphans(title)}
            </DSText>
          ) : (
            title
          )}
        </View>
        {secondMiniTitle ? (
          <DSText typography="p3Regular" textAlign="center" style={styles.section}>
            {secondMiniTitle}
          </DSText>
        ) : null}
        {body ? (
          <DSText typography="p2Light" color={bodyTextColor} textAlign="center" style={styles.section}>
            {body}
          </DSText>
        ) : null}
        {storyCustomBody}
        {ctaLabel ? (
          <DSLinkButton size="m" text={ctaLabel} isDisabled={!ctaOnPress} onPress={ctaOnPress} />
        ) : null}
        {children}
      </ScrollView>
      {bottomView ? (
        <View style={[styles.bottom, { paddingBottom: Math.max(DSGrid[24], insets.bottom) }]}>
          {bottomView}
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, width: '100%' },
  content: { ...DSScreenColumn, paddingBottom: DSGrid[40], paddingHorizontal: DSGrid[24] },
  section: { marginBottom: DSGrid[16] },
  pictures: { marginBottom: DSGrid[16], marginHorizontal: -DSGrid[8] },
  picture: { marginBottom: DSGrid[16], width: '100%' },
  pictureBox: { justifyContent: 'center' },
  tagLine: { flexDirection: 'row', justifyContent: 'center' },
  bottom: { ...DSScreenColumn, paddingHorizontal: DSGrid[24] },
});
