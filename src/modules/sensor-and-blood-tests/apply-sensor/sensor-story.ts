import type { ImageSourcePropType } from 'react-native';

import type { InformationPage, TaskPage } from '~/shared/task-screens/TaskStory';
import type { TranslationKey } from '~/translations/types';

/** The parts of the instructions that depend on the model of the sensor. */
export interface SensorStory {
  chatOrigin: string;
  /** Returns the pages before the account for the reader app. */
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
