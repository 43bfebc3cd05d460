import { DSTextBlock } from 'design-system';
import { Image, StyleSheet } from 'react-native';

import type { AppModalContentProps } from '~/shared/app-modal/modal-requests';
import { planningStartFirstPlanImage } from '~/shared/planning/planning-images';
import '~/translations/en/planning';
import { t } from '~/translations/i18n';

import { AnnouncementFrame } from './AnnouncementFrame';

declare module '~/shared/app-modal/modal-requests' {
  interface AppModalInputs {
    MEAL_PLAN_ONBOARDING: { /** The `source` parameter of the plan screen. */ source?: string };
  }
}

/** Introduces the member's first plan. */
export function OnboardingModalContent({ source, onClose }: AppModalContentProps<'MEAL_PLAN_ONBOARDING'>) {
  const variant = source === 'onboarding' ? 'pre-population' : 'standard';
  return (
    <AnnouncementFrame buttonText={t(`planning.first-plan-modal.${variant}.btn-text`)} onClose={onClose}>
      <Image
        source={planningStartFirstPlanImage}
        accessible={false}
        resizeMode="contain"
        style={styles.picture}
      />
      <DSTextBlock
        size="L"
        isCentered
        title={t(`planning.first-plan-modal.${variant}.title`)}
        body={t(`planning.first-plan-modal.${variant}.body`)}
      />
    </AnnouncementFrame>
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', height: 182, maxWidth: '100%', width: 269 },
});
