import { setFontScale } from 'design-system/base/font-scale';
import { forgetPresses } from 'design-system/base/haste';

import { openAppModal } from '~/shared/app-modal/AppModalProvider';
import { openBugReport } from '~/platform/bug-reports';
import { getScheduledNotifications } from '~/platform/notifications';
import { parkLink } from '~/shared/deep-links/parked-link';
import { isNotProdBuild } from '~/utils/build-info';
import { navigationRef } from '~/utils/navigation';

/**
 * Functions that browser journeys need, but that no single control in the app offers. Production builds don't
 * have them.
 */
if (isNotProdBuild())
  Object.assign(globalThis, {
    journeyHandle: {
      navigationRef,
      openAppModal,
      openBugReport,
      setFontScale,
      forgetPresses,
      getScheduledNotifications,
      followLink: parkLink,
    },
  });
