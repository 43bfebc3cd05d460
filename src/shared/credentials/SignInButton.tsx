import { DSButton } from 'design-system';
import type { ComponentProps } from 'react';

import { RoundedButtonWrapper } from './RoundedButtonWrapper';

type Props = Pick<ComponentProps<typeof DSButton>, 'iconName' | 'text' | 'onPress' | 'testID'>;

/** One of the ways into an account, new or old. */
export const SignInButton = (props: Props) => (
  <RoundedButtonWrapper>
    <DSButton variant="quaternary" size="xl" {...props} />
  </RoundedButtonWrapper>
);
