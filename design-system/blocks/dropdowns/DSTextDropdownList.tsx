import { useState } from 'react';

import type { IconName } from '../icon/DSIcon';
import { DSColumn } from '../../base/DSColumn';
import { DSGrid } from '../tokens/spacing';
import type { TypographyName } from '../tokens/typography';
import { DSTextDropdown } from './DSTextDropdown';

interface Props {
  items: { id: string; title: string; body?: string; iconName?: IconName }[];
  /** Called with the id of an item when the member opens it. */
  callback?: (id: string) => void;
  titleTypography?: TypographyName;
  bodyTypography?: TypographyName;
}

/** A list of questions and answers. Only one answer is open at a time. */
export function DSTextDropdownList({ items, callback, titleTypography, bodyTypography }: Props) {
  const [openId, setOpenId] = useState<string>();

  const toggle = (id: string) => {
    if (id !== openId) callback?.(id);
    setOpenId(id === openId ? undefined : id);
  };

  return (
    <DSColumn style={{ gap: DSGrid[16] }}>
      {items.map(({ id, ...item }) => (
        <DSTextDropdown
          key={id}
          {...item}
          titleTypography={titleTypography}
          bodyTypography={bodyTypography}
          expanded={id === openId}
          callback={() => toggle(id)}
        />
      ))}
    </DSColumn>
  );
}
