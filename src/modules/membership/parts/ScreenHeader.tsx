import { DSTopNavigation } from 'design-system';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { useAppNavigation } from '~/utils/navigation';

export function ScreenHeader({ title }: { title: string }) {
  const navigation = useAppNavigation();
  const goBack = () => {
    analyticsService.track({ type: 'membership_action_tapped', action: 'go_back' });
    navigation.goBack();
  };
  return <DSTopNavigation colorVariant="grey" title={title} back={goBack} />;
}
