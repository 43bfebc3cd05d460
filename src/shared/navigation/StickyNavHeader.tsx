import { DSColors, DSDefaultScreenHorizontalPadding, DSGrid, DSRoundButton } from 'design-system';
import type { IconName } from 'design-system/blocks/icon/DSIcon';
import type { ScrollOffset } from 'design-system/blocks/screen/scroll-offset';
import { ShadowedHeaderContainer } from 'design-system/blocks/screen/ShadowedHeaderContainer';
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import '~/translations/en/design-system';
import { t } from '~/translations/i18n';

const variants = {
  default: { ground: 'surfacePrimary', button: 'quaternary' },
  transparent: { ground: 'transparent', button: 'quaternary' },
  white: { ground: 'surfacePrimary', button: 'quinary' },
} as const;

interface Props {
  variant?: keyof typeof variants;
  onDismissPressed?: () => void;
  shouldShowBackButton?: boolean;
  backButtonIcon?: IconName;
  /** Replaces the back button. */
  leftItems?: ReactNode;
  titleView?: ReactNode;
  rightItems?: ReactNode;
  /** If set, a shadow appears below the bar when the content scrolls. */
  scrollY?: ScrollOffset;
  onLayout?: ViewProps['onLayout'];
  /** Below the bar. */
  children?: ReactNode;
}

/** A top bar with space for any kind of title. Can also be used over a picture. */
export function StickyNavHeader({
  variant = 'default',
  onDismissPressed,
  shouldShowBackButton = true,
  backButtonIcon = 'ArrowLeftLargeLeftAligned',
  leftItems,
  titleView,
  rightItems,
  scrollY,
  onLayout,
  children,
}: Props) {
  const { top } = useSafeAreaInsets();
  const { ground, button } = variants[variant];
  const bar = (
    <View onLayout={onLayout}>
      <View style={[styles.bar, { paddingTop: top + DSGrid[8] }]}>
        {leftItems ?? (
          <View style={shouldShowBackButton ? undefined : styles.hidden}>
            <DSRoundButton
              variant={button}
              size="m"
              iconName={backButtonIcon}
              isDisabled={!shouldShowBackButton}
              accessibilityLabel={t('design-system.back-button.accessibility-label')}
              onPress={onDismissPressed}
            />
          </View>
        )}
        {titleView}
        {rightItems}
      </View>
      {children}
    </View>
  );
  if (!scrollY) return <View style={[styles.above, { backgroundColor: DSColors[ground] }]}>{bar}</View>;
  return (
    <ShadowedHeaderContainer scrollY={scrollY} backgroundColor={ground}>
      {bar}
    </ShadowedHeaderContainer>
  );
}

const styles = StyleSheet.create({
  above: { zIndex: 99 },
  bar: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: DSGrid[8],
    justifyContent: 'space-between',
    paddingHorizontal: DSDefaultScreenHorizontalPadding,
  },
  // The button keeps its space, so that the title doesn't move.
  hidden: { opacity: 0 },
});
