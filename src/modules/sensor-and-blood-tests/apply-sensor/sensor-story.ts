import type { ImageSourcePropType } from 'react-native';

import type { InformationPage, TaskPage } from '~/shared/task-screens/TaskStory';
import type { TranslationKey } from '~/translations/types';

/** What is told of one model of sensor, around the pages that ask something. */
export interface SensorStory {
  chatOrigin: string;
  /** Up to the account for the reader app. */
  introduction: (isInBritain: boolean) => TaskPage[];
  accountPicture: ImageSourcePropType;
  signInCheck: {
    page: () => InformationPage;
    confirm: TranslationKey;
    cancel: TranslationKey;
    isCancelAbove?: boolean;
  };
  deleteApp: { page: () => InformationPage; confirm: TranslationKey };
  steps: (isInBritain: boolean) => TaskPage[];
  ending: () => InformationPage;
}
