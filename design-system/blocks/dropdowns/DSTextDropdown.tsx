import { useState, type ReactNode } from 'react';

import type { IconName } from '../icon/DSIcon';
import type { TypographyName } from '../tokens/typography';
import type { rotatableStylesMap } from '../visuals/DSRotatableArrow';
import { HeaderDropdown } from './HeaderDropdown';
import { ReadMore } from './ReadMore';

export interface DSTextDropdownProps {
  title: string;
  titleTypography?: TypographyName;
  body?: string;
  bodyTypography?: TypographyName;
  iconName?: IconName;
  rotatableArrowVariant?: keyof typeof rotatableStylesMap;
  /** Shown above the body. If `null`, the body isn't shown either. */
  content?: ReactNode;
  /** Opens or closes the text whenever this value changes. In between, the member can open and close it. */
  expanded?: boolean;
  /** Called on each press, with the new state. */
  callback?: (isOpen: boolean) => void;
  /**
   * `header` is a title that opens the text below it. `readMore` is a long text that is cut off until it is
   * opened.
   */
  dropdownType?: 'header' | 'readMore';
}

/** A text that the member can open and close. */
export function DSTextDropdown({
  title,
  titleTypography = 'p2Light',
  expanded = false,
  callback,
  dropdownType = 'header',
  ...headerProps
}: DSTextDropdownProps) {
  const [{ isOpen, wantedByOwner }, setState] = useState({ isOpen: expanded, wantedByOwner: expanded });
  if (expanded !== wantedByOwner) setState({ isOpen: expanded, wantedByOwner: expanded });

  const toggle = () => {
    callback?.(!isOpen);
    setState({ isOpen: !isOpen, wantedByOwner });
  };

  const props = { title, titleTypography, isOpen, onPress: toggle };
  return dropdownType === 'header' ? <HeaderDropdown {...headerProps} {...props} /> : <ReadMore {...props} />;
}
