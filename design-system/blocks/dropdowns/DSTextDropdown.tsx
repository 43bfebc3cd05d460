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
  /** Shown above the body; null leaves out the body, too. */
  content?: ReactNode;
  /** What the owner wants. Between two changes of that the member decides. */
  expanded?: boolean;
  /** Hears of each press, with the state to come. */
  callback?: (isOpen: boolean) => void;
  /** A header that opens a text under it, or a long text with a link to read it all. */
  dropdownType?: 'header' | 'readMore';
}

/** A text that opens. */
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
