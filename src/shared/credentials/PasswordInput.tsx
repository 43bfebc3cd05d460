import { DSTextInput } from 'design-system';
import { useState, type ComponentProps } from 'react';

interface Props extends Omit<ComponentProps<typeof DSTextInput>, 'rightButtonType'> {
  autoComplete: 'current-password' | 'new-password';
  /** Labels of the button that shows or hides the password. */
  showLabel: string;
  hideLabel: string;
}

export function PasswordInput({ showLabel, hideLabel, ...props }: Props) {
  const [isShown, setIsShown] = useState(false);
  return (
    <DSTextInput
      iconName="LockSquare"
      placeholderBackgroundColor="surfaceSecondary"
      secureTextEntry={!isShown}
      autoCapitalize="none"
      autoCorrect={false}
      returnKeyType="go"
      rightButtonType="icon"
      rightIconButton={{
        iconName: isShown ? 'Eye' : 'EyeOff',
        accessibilityLabel: isShown ? hideLabel : showLabel,
        onPress: () => setIsShown(!isShown),
      }}
      {...props}
    />
  );
}
