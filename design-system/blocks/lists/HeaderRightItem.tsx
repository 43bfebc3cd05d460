import type { ReactNode } from 'react';

import { DSButton, type DSButtonProps } from '../buttons/DSButton';
import { DSRoundButton, type DSRoundButtonProps } from '../buttons/DSRoundButton';
import { DSIcon, type IconName } from '../icon/DSIcon';
import { DSFoodScore } from '../scores/DSFoodScore';

export type HeaderRightItemProps =
  | { type: 'component'; renderComponent: () => ReactNode }
  | {
      type: 'roundButton';
      iconName: IconName;
      text?: string;
      buttonVariant?: DSRoundButtonProps['variant'];
    }
  | { type: 'icon'; iconName: IconName }
  | { type: 'text'; text: string }
  | { type: 'textAndIcon'; text: string; iconName: IconName }
  | { type: 'score'; score?: number }
  | { type: 'button'; text: string; iconName?: IconName; buttonVariant?: DSButtonProps['variant'] };

/** Returns the text on the right of a heading, before the icon or button. */
export function getHeaderValue(item: HeaderRightItemProps | undefined, isPressable: boolean) {
  if (item?.type === 'text' || item?.type === 'textAndIcon') return item.text;
  return item?.type === 'roundButton' && isPressable ? item.text : undefined;
}

/**
 * Shows the right item of a `DSHeader`. The round button and the button aren't accessible: for screen
 * readers, the whole row is already a button.
 */
export function HeaderRightItem({ onPress, ...item }: HeaderRightItemProps & { onPress?: () => void }) {
  switch (item.type) {
    case 'component':
      return item.renderComponent();
    case 'roundButton':
      return onPress ? (
        <DSRoundButton
          variant={item.buttonVariant ?? 'primary'}
          size="m"
          iconName={item.iconName}
          accessible={false}
          onPress={onPress}
        />
      ) : null;
    case 'icon':
    case 'textAndIcon':
      return <DSIcon name={item.iconName} size="s" />;
    case 'text':
      return null;
    case 'score':
      return <DSFoodScore score={item.score} />;
    case 'button':
      return onPress ? (
        <DSButton
          variant={item.buttonVariant ?? 'primary'}
          size="s"
          text={item.text}
          iconName={item.iconName}
          iconPosition="right"
          shouldFitContainer={false}
          accessible={false}
        />
      ) : null;
  }
}
