import { Platform, Share } from 'react-native';

import type { ShareContent, ShareResult } from './types';

/**
 * Opens the phone's share sheet, and resolves when it has closed. On Android, `isShared` is true even if the
 * member has chosen nothing.
 */
export async function share({ title, message, link }: ShareContent): Promise<ShareResult> {
  // Android only shares text, so the link becomes part of the message.
  const content =
    Platform.OS === 'ios' && link
      ? { title, message, url: link }
      : { title, message: [message, link].filter(Boolean).join('\n') };
  const { action, activityType } = await Share.share(content, { dialogTitle: title, subject: title });
  return { isShared: action !== Share.dismissedAction, target: activityType ?? undefined };
}
