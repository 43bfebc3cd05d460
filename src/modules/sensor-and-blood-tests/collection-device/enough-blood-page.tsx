import doBloodTestTasso2 from 'assets/images/tasks/task/do-blood-test-tasso/do_blood_test_tasso_2.png';
import { DSButton, DSGrid, DSRow } from 'design-system';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import type { InformationPage } from '~/shared/task-screens/TaskStory';
import '~/translations/en/blood-tests';
import { t } from '~/translations/i18n';

/** Asks whether the member has collected enough blood for the laboratory. */
export const enoughBloodPage = (answers: ReactNode): InformationPage => ({
  isLocked: true,
  image: doBloodTestTasso2,
  miniTitle: t('blood-test-tasso-task.mini-title-2'),
  title: t('blood-test-tasso-task.title-2'),
  body: t('blood-test-tasso-task.enough-blood'),
  foot: answers,
});

interface Props {
  onReachOut: () => void;
  onConfirm: () => void;
}

export function EnoughBloodAnswers({ onReachOut, onConfirm }: Props) {
  return (
    <DSRow style={{ gap: DSGrid[12] }}>
      {[
        { text: t('blood-test-tasso-task.cta-i-havent'), onPress: onReachOut },
        { text: t('blood-test-tasso-task.cta-i-have'), onPress: onConfirm },
      ].map((answer) => (
        <View key={answer.text} style={{ flex: 1 }}>
          <DSButton variant="primary" size="xl" {...answer} />
        </View>
      ))}
    </DSRow>
  );
}
