import {
  DSColors,
  DSGrid,
  DSRenderHtml,
  DSRoundButton,
  DSScreenColumn,
  DSShadowStyleByElevation,
  ScreenFoot,
} from 'design-system';
import { FootFade } from 'design-system/blocks/screen/FootFade';
import { useEffect, useState, type ReactNode } from 'react';
import { Animated, StatusBar, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { LowerLayer } from '~/platform/layers/LowerLayer';
import { HeightSheet } from '~/shared/bottom-modal/HeightSheet';
import { AnimatedHeaderImage } from '~/shared/photo-sources/AnimatedHeaderImage';
import '~/translations/en/design-system';
import { t } from '~/translations/i18n';

interface Props {
  imageUrl?: string;
  /** Shown on top of the picture. */
  info: ReactNode;
  /** Shown in the bar once the sheet covers the info. */
  title?: string;
  goBack: () => void;
  /** Shown at the right end of the bar. */
  options?: ReactNode;
  footer?: ReactNode;
  /** Space between the info and the sheet when the sheet is at its lowest height. */
  sheetGap: number;
  /** When this changes, the sheet closes and opens again with the new content. */
  phase?: string;
  children: ReactNode;
}

/** A screen with a picture, information on top of it, and a sheet that the member can pull up over both. */
export function ProgramSheetScreen({
  imageUrl,
  info,
  title,
  goBack,
  options,
  footer,
  sheetGap,
  phase,
  children,
}: Props) {
  const { width, height } = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const [position] = useState(() => new Animated.Value(0));
  const [infoHeight, setInfoHeight] = useState(USUAL_INFO_HEIGHT);
  const [footHeight, setFootHeight] = useState(0);
  const [isRaised, setIsRaised] = useState(false);
  const share = (inputRange: number[], outputRange: number[]) =>
    position.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });

  const shownPhase = useShownPhase(phase);
  const lowest = Math.max(MIN_SHEET, height - INFO_TOP - infoHeight - sheetGap);
  return (
    <View style={styles.screen}>
      <StatusBar translucent backgroundColor="transparent" barStyle="light-content" />
      <View style={StyleSheet.absoluteFill}>
        <AnimatedHeaderImage
          imageUrl={imageUrl}
          imageWidth={width}
          imageHeight={height}
          scrollY={share([0, 1], [0, height / 4])}
        />
        <View style={styles.shade} />
      </View>
      <LowerLayer isCovered={isRaised}>
        <View
          // A covered screen reports a height of 0. In that case, keeps the last real height.
          onLayout={({ nativeEvent }) => setInfoHeight((before) => nativeEvent.layout.height || before)}
          style={[DSScreenColumn, styles.info]}
        >
          {info}
        </View>
      </LowerLayer>
      <HeightSheet
        key={shownPhase}
        heights={[lowest, '100%']}
        position={position}
        isClosed={shownPhase !== phase}
        onRest={(index) => setIsRaised(index > 0)}
        footHeight={footHeight}
      >
        {children}
      </HeightSheet>
      <View style={[styles.bar, { paddingTop: Math.max(insets.top, DSGrid[16]) }]}>
        <Animated.View style={[styles.barGround, { opacity: share([0.85, 1], [0, 1]) }]} />
        <View style={[DSScreenColumn, styles.barItems]}>
          <DSRoundButton
            size="m"
            variant="quinary"
            iconName="ArrowLeftSmallCentreAligned"
            accessibilityLabel={t('design-system.back-button.accessibility-label')}
            onPress={goBack}
          />
          <Animated.View style={[styles.title, { opacity: share([0.8, 1], [0, 1]) }]} aria-hidden>
            {title ? <DSRenderHtml typography="p1Light">{title}</DSRenderHtml> : null}
          </Animated.View>
          {options}
        </View>
      </View>
      <View onLayout={({ nativeEvent }) => setFootHeight(nativeEvent.layout.height)} style={styles.foot}>
        {shownPhase === phase ? <FootFade ground={DSColors.surfacePrimary} /> : null}
        {footer ? (
          <ScreenFoot
            style={[DSScreenColumn, styles.footItems, { paddingBottom: Math.max(insets.bottom, DSGrid[24]) }]}
          >
            {footer}
          </ScreenFoot>
        ) : null}
      </View>
    </View>
  );
}

/** Returns `phase`. After a change, returns the old one until the sheet has closed. */
function useShownPhase(phase: string | undefined) {
  const [shown, setShown] = useState(phase);
  useEffect(() => {
    if (shown === phase) return;
    const timer = setTimeout(() => setShown(phase), CHANGE_MS);
    return () => clearTimeout(timer);
  }, [shown, phase]);
  return shown;
}

const CHANGE_MS = 1300;
const BAR_HEIGHT = 100;
const INFO_TOP = BAR_HEIGHT + DSGrid[16];
/** Assumed height of the info until it is measured, so that the sheet doesn't open over it. */
const USUAL_INFO_HEIGHT = 144;
const MIN_SHEET = 160;

const styles = StyleSheet.create({
  screen: { backgroundColor: DSColors.secondaryBrandDefault, flex: 1, overflow: 'hidden' },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(20, 20, 20, 0.4)' },
  info: { paddingHorizontal: DSGrid[16], position: 'relative', top: INFO_TOP },
  bar: { left: 0, minHeight: BAR_HEIGHT, pointerEvents: 'box-none', position: 'absolute', right: 0, top: 0 },
  barGround: {
    ...StyleSheet.absoluteFill,
    ...DSShadowStyleByElevation[5],
    backgroundColor: DSColors.surfacePrimary,
    pointerEvents: 'none',
  },
  barItems: {
    alignItems: 'center',
    flexDirection: 'row',
    flexGrow: 1,
    gap: DSGrid[8],
    paddingHorizontal: DSGrid[16],
  },
  title: { flex: 1 },
  foot: { bottom: 0, left: 0, pointerEvents: 'box-none', position: 'absolute', right: 0 },
  footItems: { backgroundColor: DSColors.surfacePrimary, padding: DSGrid[16] },
});
