import { DSButton } from 'design-system';

import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';

import { createOnboardingScreenTappedEvent } from '../onboarding-events';

interface Props {
  pageName: string;
  tapLocation: 'primary_cta' | 'secondary_cta';
  text: string;
  onPress?: () => unknown;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

/** A button that reports the tap to analytics before it calls `onPress`. */
export function PageButton({ pageName, tapLocation, text, onPress, ...accessibility }: Props) {
  return (
    <DSButton
      {...accessibility}
      variant={tapLocation === 'primary_cta' ? 'secondary' : 'quaternary'}
      size="xl"
      text={text}
      onPress={() => {
        freemiumAnalyticsService.track(
          createOnboardingScreenTappedEvent({ pageName, tapLocation, ctaTitle: text }),
        );
        return onPress?.();
      }}
    />
  );
}
