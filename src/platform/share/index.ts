import { Platform, Share } from 'react-native';

import type { ShareContent, ShareResult } from './types';

/** Opens the phone's share sheet, and answers when it has closed. Android never tells that nothing was chosen. */
export async function share({ title, message, link }: ShareContent): Promise<ShareResult> {
  // Android passes on texts alone.
  const content =
    Platform.OS === 'ios' && link
      ? { title, message, url: link }
      : { title, message: [message, link].filter(Boolean).join('\n') };
  const { action, activityType } = await Share.share(content, { dialogTitle: title, subject: title });
  return { isShared: action !== Share.dismissedAction, target: activityType ?? undefined };
}
