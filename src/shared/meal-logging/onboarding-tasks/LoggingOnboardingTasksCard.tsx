import card from 'assets/images/logging-onboarding/tasks/card.png';
import { DSCard, DSGrid, DSProgressBar } from 'design-system';
import { View } from 'react-native';

import '~/translations/en/logging-onboarding';
import { t } from '~/translations/i18n';

import { useHowManyCompletedOnboardingTasks } from './logging-tasks';

/** A card that shows how many ways to log a meal the member has tried. */
export function LoggingOnboardingTasksCard({ onPress }: { onPress: () => void }) {
  const tasks = useHowManyCompletedOnboardingTasks();
  return (
    <DSCard
      imageSource={card}
      title={t('logging-onboarding.tasks-card.title')}
      body={
        <View style={{ paddingRight: DSGrid[16], paddingTop: DSGrid[2] }}>
          <DSProgressBar
            leftPercentage={0}
            rightPercentage={(100 * tasks.completedTasks) / (tasks.totalTasks || 1)}
            barColor="tealDecorative"
            backgroundBarColor="surfaceQuaternary"
            labelPosition="inline"
            leftLabelText={t('logging-onboarding.tasks-card.progress-bar-label', tasks)}
          />
        </View>
      }
      onPress={onPress}
      rightIconButton={{
        iconName: 'ArrowRightSmallCentreAligned',
        variant: 'quinary',
        accessible: false,
        onPress,
      }}
    />
  );
}
