import mindfulEating from 'assets/images/level-progress/mindful-eating.png';
import { DSButton, DSGrid, DSImage, DSScreen, DSText, DSTopNavigation } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { LevelBenefit } from '~/domain/meal/meal-reward';
import { RewardFoodExamples } from '~/shared/rewards/RewardFoodExamples';
import '~/translations/en/level-progress';
import { t } from '~/translations/i18n';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';

const isLevelBenefit = (category: string): category is LevelBenefit => category in LevelBenefit;

/** Explains what members get this reward for. */
export function LevelProgressRewardScreen() {
  const navigation = useAppNavigation();
  const { rewardCategory } = useAppRoute<'LevelProgressReward'>().params;
  return (
    <DSScreen
      backgroundColor="surfaceSecondary"
      stickyHeader={<DSTopNavigation colorVariant="grey" back={navigation.goBack} />}
      stickyFooter={
        <DSButton
          variant="primary"
          size="xl"
          text={t('level-progress-reward-screen.cta')}
          onPress={navigation.goBack}
        />
      }
    >
      {isLevelBenefit(rewardCategory) ? (
        <RewardFoodExamples benefit={rewardCategory} />
      ) : (
        <MindfulEatingReward />
      )}
    </DSScreen>
  );
}

const MindfulEatingReward = () => (
  <View style={styles.reward}>
    <DSImage source={mindfulEating} style={styles.picture} />
    <DSText typography="nantesH3Light" textAlign="center" accessibilityRole="header">
      {t('level-progress-reward-screen.mindful-eating.title')}
    </DSText>
    <DSText typography="p1Light" color="textSecondary" textAlign="center">
      {t('level-progress-reward-screen.mindful-eating.body')}
    </DSText>
  </View>
);

const styles = StyleSheet.create({
  picture: { aspectRatio: 0.94, width: '100%' },
  reward: { gap: DSGrid[24] },
});
