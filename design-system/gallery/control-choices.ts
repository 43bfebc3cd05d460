import { getPropertyPaths, type PalettePath } from '../themed/icon/palette-path';
import type { ThemedTextColor, ThemedTypographyName } from '../themed/text/text-style';
import { COLOR_TOKENS } from '../tokens/colors/light';
import { DSTypography } from '../tokens/typography/styles';
import { TYPOGRAPHY_TOKENS } from '../tokens/typography/tokens';

// Options for the controls in the stories of the themed components.

export const variants = ['default', 'primary', 'accent'] as const;
export const buttonSizes = ['S', 'M', 'L'] as const;
export const colorPaths = getPropertyPaths(COLOR_TOKENS) as PalettePath[];
export const typeStyles = Object.keys(DSTypography) as ThemedTypographyName[];
export const iconSizes = Object.keys(TYPOGRAPHY_TOKENS.icon.vectorSize);

const textColors = Object.keys(COLOR_TOKENS.typography) as ThemedTextColor[];

/** Controls that the stories of `DSText` and `DSRenderHtml` share. */
export const textControls = {
  typography: { control: 'select', options: typeStyles },
  isItalic: { control: 'boolean' },
  isBold: { control: 'boolean' },
  color: { control: 'select', options: textColors },
  textAlign: { control: 'select', options: [undefined, 'auto', 'left', 'right', 'center', 'justify'] },
  textDecorationLine: {
    control: 'select',
    options: [undefined, 'none', 'underline', 'line-through', 'underline line-through'],
  },
} as const;

/** An `onPress` handler that takes a second, to show the busy state. */
export const takeASecond = () => new Promise((resolve) => setTimeout(resolve, 1000));
