import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useBusyPress, type PressHandler } from '../../base/use-busy-press';
import { DSRow } from '../../base/DSRow';
import type { ThemedIconSize } from '../icon/DSIcon';
import { DSLoadingSpinner } from '../icon/DSLoadingSpinner';
import type { PalettePath } from '../icon/palette-path';
import type { ThemedTextColor, ThemedTypographyName } from '../text/text-style';
import { useTheme } from '../theme/DSThemeProvider';
import { DSPressable, type DSPressableProps } from './DSPressable';

interface SizeSettings {
  iconSize: ThemedIconSize;
  typography: ThemedTypographyName;
}

interface ColorSettings {
  typographyColor: ThemedTextColor;
  strokeColor: PalettePath;
}

const settingsBySize = {
  S: { iconSize: 'XS', typography: 'interfaceS' },
  M: { iconSize: 'S', typography: 'interfaceM' },
  L: { iconSize: 'M', typography: 'interfaceL' },
} as const satisfies Record<string, SizeSettings>;

const colorsByVariant = {
  default: { typographyColor: 'strong', strokeColor: 'typography.strong' },
  primary: { typographyColor: 'contrast', strokeColor: 'typography.contrast' },
  accent: { typographyColor: 'alwaysDark', strokeColor: 'typography.alwaysDark' },
  disabled: { typographyColor: 'disabled', strokeColor: 'typography.disabled' },
} as const satisfies Record<string, ColorSettings>;

export type ButtonContentSettings = SizeSettings & ColorSettings;
export type ButtonSize = keyof typeof settingsBySize;

export interface DSButtonBaseProps extends Omit<DSPressableProps, 'children' | 'disabled' | 'onPress'> {
  /**
   * Renders the content. `settings` contains the text style, the icon size and the colours that fit the
   * button.
   */
  children: (settings: ButtonContentSettings) => ReactNode;
  variant?: Exclude<keyof typeof colorsByVariant, 'disabled'>;
  size?: ButtonSize;
  isDisabled?: boolean;
  /**
   * If the handler returns a promise, the button stays busy and ignores presses at least until it has
   * settled.
   */
  onPress?: PressHandler;
  /** If true, the button is as wide as its parent. Default: true. */
  shouldExpand?: boolean;
}

/**
 * The base of all themed buttons. Chooses the colours and sizes, and shows a spinner while the button is
 * busy.
 */
export function DSButtonBase({
  children,
  variant = 'default',
  size = 'M',
  isDisabled = false,
  onPress,
  shouldExpand = true,
  style,
  ...props
}: DSButtonBaseProps) {
  const { palette, spacing } = useTheme();
  const { isBusy, press } = useBusyPress(onPress);
  const look = isDisabled ? 'disabled' : variant;
  const settings = { ...settingsBySize[size], ...colorsByVariant[look] };

  return (
    <DSPressable
      accessibilityRole="button"
      {...props}
      aria-disabled={isDisabled || isBusy}
      aria-busy={isBusy}
      disabled={isDisabled}
      // While busy, the button isn't `disabled`: it would lose the keyboard focus.
      onPress={press}
      style={(state) => [
        styles.button,
        {
          backgroundColor: palette.interface[look],
          borderRadius: spacing.radius.interface.large,
          width: shouldExpand ? '100%' : undefined,
        },
        typeof style === 'function' ? style(state) : style,
      ]}
    >
      {/* While the button is busy, its content is only hidden, so that the button keeps its size. */}
      <DSRow style={[styles.content, isBusy && styles.hidden]}>{children(settings)}</DSRow>
      {isBusy ? (
        <View style={styles.spinner}>
          <DSLoadingSpinner color={settings.strokeColor} size={settings.iconSize} />
        </View>
      ) : null}
    </DSPressable>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', flexShrink: 1, justifyContent: 'center' },
  hidden: { opacity: 0 },
  spinner: { position: 'absolute' },
  button: { alignItems: 'center', alignSelf: 'flex-start', flexDirection: 'row', justifyContent: 'center' },
});
