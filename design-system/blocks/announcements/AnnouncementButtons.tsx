import { ButtonRow } from '../buttons/ButtonRow';
import type { DSButtonProps } from '../buttons/DSButton';
import { DSGrid } from '../tokens/spacing';

export interface AnnouncementButton extends Pick<
  DSButtonProps,
  'text' | 'onPress' | 'accessibilityLabel' | 'accessibilityHint'
> {
  variant?: DSButtonProps['variant'];
}

interface Props {
  size: DSButtonProps['size'];
  buttonLeft: AnnouncementButton;
  buttonRight?: AnnouncementButton;
}

export function AnnouncementButtons({ size, buttonLeft, buttonRight }: Props) {
  const buttons = buttonRight ? [buttonLeft, buttonRight] : [buttonLeft];
  return (
    <ButtonRow
      buttons={buttons.map(({ variant = 'primary', ...button }) => ({ ...button, variant, size }))}
      gap={DSGrid[8]}
    />
  );
}
