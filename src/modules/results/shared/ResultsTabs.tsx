import { DSColorPalette, DSTabs, DSText } from 'design-system';
import type { ComponentProps } from 'react';

/** Tabs for the gut results, for example one for each test. */
export const ResultsTabs = (props: Omit<ComponentProps<typeof DSTabs>, 'bar' | 'renderTitle'>) => (
  <DSTabs
    {...props}
    keepsContentMounted
    bar={bar}
    renderTitle={(title, isActive) => (
      <DSText
        typography="p3Regular"
        color={isActive ? 'textPrimary' : 'textTertiary'}
        textAlign="center"
        // The bar has a fixed height. With three or more tabs, titles may need two lines, which only fit in a
        // smaller font.
        maxFontSizeMultiplier={props.tabs.length > 2 ? 1.2 : 1.6}
      >
        {title}
      </DSText>
    )}
  />
);

const bar = { markColor: DSColorPalette.system.red[300], markHeight: 2 };
