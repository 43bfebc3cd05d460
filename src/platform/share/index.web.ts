import { copyText } from '~/platform/clipboard';
import { showActionSheet } from '~/platform/dialogs';

import type { ShareContent, ShareResult } from './types';

/** Opens the browser's share sheet, or our own if there is none. Resolves when it has closed. */
export async function share(content: ShareContent): Promise<ShareResult> {
  const { title, message: text, link: url } = content;
  if (!navigator.share) return offerCopy(content);
  try {
    await navigator.share({ title, text, url });
    return { isShared: true };
  } catch (cause) {
    if (cause instanceof DOMException && cause.name === 'AbortError') return { isShared: false };
    // Some browsers have a share sheet, but refuse to open it on this page, or too long after the press.
    return offerCopy(content);
  }
}

function offerCopy({ title, message, link }: ShareContent) {
  const text = [message, link].filter(Boolean).join('\n');
  return new Promise<ShareResult>((resolve, reject) => {
    showActionSheet({
      title,
      options: ['Copy', 'Cancel'],
      cancelButtonIndex: 1,
      onPress: (index) => {
        if (index === 0) copyText(text).then(() => resolve({ isShared: true, target: 'copy' }), reject);
        else resolve({ isShared: false });
      },
      onLeave: () => resolve({ isShared: false }),
    });
  });
}
