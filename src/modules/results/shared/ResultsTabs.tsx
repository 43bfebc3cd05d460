import { DSColorPalette, DSTabs, DSText } from 'design-system';
import type { ComponentProps } from 'react';

/** What belongs together in the gut results, such as one test after the other. */
export const ResultsTabs = (props: Omit<ComponentProps<typeof DSTabs>, 'bar' | 'renderTitle'>) => (
  <DSTabs
    {...props}
    keepsContent
    bar={bar}
    renderTitle={(title, isActive) => (
      <DSText
        typography="p3Regular"
        color={isActive ? 'textPrimary' : 'textTertiary'}
        textAlign="center"
        // The bar is as high as one line, or as two where the months of many tests stand close together.
        maxFontSizeMultiplier={props.tabs.length > 2 ? 1.2 : 1.6}
      >
        {title}
      </DSText>
    )}
  />
);

const bar = { markColor: DSColorPalette.system.red[300], markHeight: 2 };
