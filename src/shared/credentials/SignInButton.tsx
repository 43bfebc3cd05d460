import { DSButton } from 'design-system';
import type { ComponentProps } from 'react';

import { RoundedButtonWrapper } from './RoundedButtonWrapper';

type Props = Pick<ComponentProps<typeof DSButton>, 'iconName' | 'text' | 'onPress' | 'testID'>;

/** A button for one way to sign in or create an account. */
export const SignInButton = (props: Props) => (
  <RoundedButtonWrapper>
    <DSButton variant="quaternary" size="xl" {...props} />
  </RoundedButtonWrapper>
);
