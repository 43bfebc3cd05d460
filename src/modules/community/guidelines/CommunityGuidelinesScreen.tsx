import { DSButton, DSCard, DSColumn, DSGrid, DSScreen, DSTextBlock, DSTopNavigation } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import '~/translations/en/community';
import { t } from '~/translations/i18n';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';

import { communityImages } from '../community-images';

const rules = [
  ['medical-advice', communityImages.communityGuidelines1],
  ['practice-kindness', communityImages.communityGuidelines2],
  ['no-hate-bullying', communityImages.communityGuidelines3],
  ['celebrate-all-bodies', communityImages.communityGuidelines4],
  ['respect-privacy', communityImages.communityGuidelines5],
  ['stay-on-topic', communityImages.communityGuidelines6],
] as const;

/** Shows the rules of the community. New members see them after they have answered the consent question. */
export function CommunityGuidelinesScreen() {
  const navigation = useAppNavigation();
  const { params } = useAppRoute<'Community.Guidelines'>();
  const isOnboardingVariant = params?.isOnboardingVariant ?? false;

  const agree = () => {
    analyticsService.track(
      isOnboardingVariant
        ? { type: 'community_onboarding_next_tapped', source: 'guidelines' }
        : { type: 'community_guidelines_cta_tapped' },
    );
    navigation.goBack();
  };
  return (
    <DSScreen
      backgroundColor="surfacePrimary"
      stickyHeader={
        <DSTopNavigation colorVariant="white" back={isOnboardingVariant ? undefined : navigation.goBack} />
      }
      stickyFooter={
        <DSButton variant="primary" size="xl" text={t('community.guidelines.button')} onPress={agree} />
      }
    >
      <View style={styles.heading}>
        <DSTextBlock
          size="XL"
          isCentered
          title={t('community.guidelines.title')}
          body={t('community.guidelines.body')}
        />
      </View>
      <DSColumn style={styles.cards}>
        {rules.map(([rule, imageSource]) => (
          <DSCard
            key={rule}
            imageSource={imageSource}
            title={t(`community.guidelines.${rule}.title`)}
            body={t(`community.guidelines.${rule}.body`)}
          />
        ))}
      </DSColumn>
    </DSScreen>
  );
}

const styles = StyleSheet.create({
  cards: { gap: DSGrid[12] },
  heading: { paddingVertical: DSGrid[24] },
});
