import { DSText } from 'design-system';
import type { ComponentProps } from 'react';
import { Platform } from 'react-native';

import { openUrlInDefaultBrowser } from '~/shared/browser/open-url';

type TextProps = ComponentProps<typeof DSText>;

interface Props extends Pick<TextProps, 'typography' | 'isItalic' | 'children'> {
  address: string;
  onOpen?: () => void;
}

/** Shows a link from a member's text. It opens outside the app. */
export function WrittenLink({ address, onOpen, ...props }: Props) {
  // In browsers, `href` lets members reach the link with the keyboard and copy its address.
  const browserProps = Platform.OS === 'web' && { href: address };
  return (
    <DSText
      {...props}
      color="textLinkActive"
      textDecorationLine="underline"
      accessibilityRole="link"
      onPress={(event) => {
        event.preventDefault();
        onOpen?.();
        // Shows no error if no app can open the link.
        void openUrlInDefaultBrowser(address).catch(() => undefined);
      }}
      {...browserProps}
    />
  );
}
