import { DSText } from 'design-system';
import type { ComponentProps } from 'react';
import { Platform } from 'react-native';

import { openUrlInDefaultBrowser } from '~/shared/browser/open-url';

type TextProps = ComponentProps<typeof DSText>;

interface Props extends Pick<TextProps, 'typography' | 'isItalic' | 'children'> {
  address: string;
  onOpen?: () => void;
}

/** A link in what a member has written: it opens beside the app, which says and hands over nothing. */
export function WrittenLink({ address, onOpen, ...props }: Props) {
  // In the browser it can be reached by key, and copied.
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
        // What no app on the phone can open shows no message.
        void openUrlInDefaultBrowser(address).catch(() => undefined);
      }}
      {...browserProps}
    />
  );
}
