import { DSTextInput } from 'design-system';
import type { ComponentProps } from 'react';

type Props = Omit<ComponentProps<typeof DSTextInput>, 'rightButtonType'>;

export function EmailInput({ onChangeText, ...props }: Props) {
  return (
    <DSTextInput
      iconName="Email"
      placeholderBackgroundColor="surfaceSecondary"
      keyboardType="email-address"
      autoCapitalize="none"
      autoCorrect={false}
      autoComplete="email"
      rightButtonType="clear"
      contextEnabled
      {...props}
      // Keyboards add a space after an address that they have suggested.
      onChangeText={(text) => onChangeText?.(text.trim())}
    />
  );
}
