import { DSRoundButton, type DSRoundButtonProps } from '../buttons/DSRoundButton';
import type { ItemGroup } from './types';

type ButtonProps = Partial<Pick<DSRoundButtonProps, 'variant' | 'size'>> &
  Omit<DSRoundButtonProps, 'variant' | 'size'>;

/** Returns an `ItemGroup` of round buttons with the same size and variant. */
export function buildTopNavigationRoundButtonItems(
  defaultButtons: ButtonProps[],
  scrolledButtons?: ButtonProps[],
  variant: DSRoundButtonProps['variant'] = 'quinary',
): ItemGroup {
  const stateOf = (buttons: ButtonProps[]) => ({
    items: buttons.map((button) => ({
      item: <DSRoundButton {...button} key={button.iconName} size="m" variant={variant} />,
    })),
  });
  return {
    defaultState: stateOf(defaultButtons),
    scrolledState: scrolledButtons && stateOf(scrolledButtons),
  };
}
