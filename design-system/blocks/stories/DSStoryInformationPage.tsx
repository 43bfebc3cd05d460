import { use, useRef, useState, type ReactNode } from 'react';
import {
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type ImageSourcePropType,
  type ImageStyle,
  type LayoutChangeEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useFontScale } from '../../base/font-scale';
import { DSLinkButton } from '../buttons/DSLinkButton';
import { DSLabel } from '../chips/DSLabel';
import { DSImage } from '../media/DSImage';
import { FootFade } from '../screen/FootFade';
import { BackgroundColor } from '../screen/background-color';
import { ScreenFoot } from '../screen/ScreenFoot';
import { AvoidOrphans } from '../text/avoid-orphans';
import { DSText } from '../text/DSText';
import type { ColorRole } from '../tokens/colors';
import { DSGrid, DSScreenColumn } from '../tokens/spacing';
import { CoveredEdges } from './story-page-context';

interface Props {
  image?: ImageSourcePropType;
  /** Shown in a box of the same size as `image`. */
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
  /** Shown below the scrolling content. */
  bottomView?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

const SPACE_ABOVE = 104;
/**
 * Minimum distance between the content and the top of the window, in points. Leaves room for the phone's
 * status bar and for controls that lie over the page.
 */
const LEAST_SPACE_ABOVE = 56;
/** In points. A smaller picture would show nothing, so it moves below the texts instead. */
const LEAST_PICTURE = 72;
/** Space around the picture and below the texts, in points. */
const MARGINS = DSGrid[32] + DSGrid[40];

/** Makes room for the texts if the page is too low: first reduces the space above, then the picture. */
function useFit({ coveredTop, picture }: { coveredTop: number; picture: number }) {
  const [roomHeight, setRoomHeight] = useState<number>();
  const [textHeight, setTextHeight] = useState(0);
  // `top` is the page's distance from the top of the window. If there is a bar above the page, it needs less
  // space.
  const page = useRef<View>(null);
  const [top, setTop] = useState(0);
  const left = roomHeight === undefined ? Infinity : roomHeight - textHeight - MARGINS;
  const spaceAbove = Math.max(0, SPACE_ABOVE - coveredTop);
  const least = Math.min(spaceAbove, Math.max(0, LEAST_SPACE_ABOVE - Math.max(coveredTop, top)));
  const air = Math.min(spaceAbove, Math.max(least, left - picture));
  const isPictureLast = picture > 0 && left - air < LEAST_PICTURE;
  return {
    air,
    isPictureLast,
    greatestPicture: isPictureLast || left - air >= picture ? undefined : left - air,
    page,
    measureRoom({ nativeEvent }: LayoutChangeEvent) {
      setRoomHeight(nativeEvent.layout.height);
      page.current?.measureInWindow((_left, above) => setTop(above));
    },
    measureTexts: ({ nativeEvent }: LayoutChangeEvent) => setTextHeight(nativeEvent.layout.height),
  };
}

/** The usual page of a story, with a picture and texts below it. */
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
  const insets = useSafeAreaInsets();
  const covered = use(CoveredEdges);
  // With a large font, two words may be too long for one line. Then they aren't kept together.
  const keepsLastWordsTogether = useFontScale() < 1.5;
  const third = useWindowDimensions().height / 3;
  const ownHeight = StyleSheet.flatten(imageStyle)?.height;
  const pictureHeight = typeof ownHeight === 'number' ? ownHeight : third;
  const fit = useFit({ coveredTop: covered.top, picture: image || imageNode ? pictureHeight : 0 });
  const pictureStyle = [
    styles.picture,
    { height: third },
    imageStyle,
    fit.greatestPicture !== undefined && { maxHeight: fit.greatestPicture },
  ];
  const Foot = bottomView ? ScreenFoot : View;
  const picture = (
    <View style={styles.pictures}>
      {image ? <DSImage source={image} resizeMode="contain" style={pictureStyle} /> : null}
      {imageNode ? <View style={[pictureStyle, styles.pictureBox]}>{imageNode}</View> : null}
    </View>
  );

  return (
    <View ref={fit.page} style={[styles.page, { paddingTop: covered.top, paddingBottom: covered.bottom }]}>
      <ScrollView
        alwaysBounceVertical={false}
        onLayout={fit.measureRoom}
        contentContainerStyle={[styles.content, { paddingTop: fit.air }, style]}
      >
        {fit.isPictureLast ? null : picture}
        <View onLayout={fit.measureTexts}>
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
                {keepsLastWordsTogether ? AvoidOrphans(title) : title}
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
        </View>
        {fit.isPictureLast ? picture : null}
      </ScrollView>
      <Foot
        style={bottomView ? [styles.bottom, { paddingBottom: Math.max(DSGrid[24], insets.bottom) }] : null}
      >
        <FootFade ground={use(BackgroundColor)} />
        {bottomView}
      </Foot>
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
