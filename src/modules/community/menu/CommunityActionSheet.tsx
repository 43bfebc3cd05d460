import { DSColors } from 'design-system';
import type { Ref } from 'react';

import { KivActionSheet, type ActionSheetHandle } from '~/shared/dialogs/KivActionSheet';

export interface MenuOption {
  title: string;
  onPress?: () => void;
  isDestructive?: boolean;
}

interface Props {
  ref: Ref<ActionSheetHandle>;
  title: string;
  /** The last option must be the cancel button. */
  options: readonly MenuOption[];
}

export function CommunityActionSheet({ ref, title, options }: Props) {
  const destructive = options.findIndex(({ isDestructive }) => isDestructive);
  return (
    <KivActionSheet
      ref={ref}
      title={title}
      options={options.map((option) => option.title)}
      cancelButtonIndex={options.length - 1}
      destructiveButtonIndex={destructive < 0 ? undefined : destructive}
      tintColor={DSColors.textLinkActive}
      onPress={(index) => options[index]?.onPress?.()}
    />
  );
}
