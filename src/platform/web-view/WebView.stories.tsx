import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { DSText } from 'design-system/blocks/text/DSText';
import { useRef, useState } from 'react';
import { View } from 'react-native';

import type { WebViewHandle } from './types';
import { WebView } from './WebView';

/** Shows a web page that can open other pages of the gallery, but not its home page. */
function Page() {
  const page = useRef<WebViewHandle>(null);
  const [addresses, setAddresses] = useState<string[]>([]);
  return (
    <View style={{ flex: 1, height: 400 }}>
      <WebView
        ref={page}
        address={`${window.location.origin}/iframe.html?id=buttons-dsbutton--sizes`}
        title="Buttons"
        allowedOrigins={[window.location.origin]}
        onAddress={(address) => {
          setAddresses((before) => [...before, address]);
          if (new URL(address).pathname === '/') page.current?.stop();
        }}
      />
      <DSText typography="p4Light">{addresses.join('\n')}</DSText>
    </View>
  );
}

const meta = { title: 'Platform/WebView', component: Page } satisfies Meta<typeof Page>;

export default meta;

export const Followed: StoryObj<typeof meta> = {};
