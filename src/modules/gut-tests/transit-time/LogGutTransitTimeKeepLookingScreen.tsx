import keepLooking from 'assets/images/tasks/task/log-gut-transit-time/log-gut-transit-time-3.png';
import { DSButton, DSScreen, DSStoryInformationPage } from 'design-system';

import '~/translations/en/log-gut-transit-time';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

/** Asks members who haven't seen blue stool yet to keep looking. */
export function LogGutTransitTimeKeepLookingScreen() {
  const navigation = useAppNavigation();
  return (
    <DSScreen scrollDisabled horizontalPadding={false}>
      <DSStoryInformationPage
        image={keepLooking}
        miniTitle={t('log-gut-transit-time.keep-looking-step-1')}
        title={t('log-gut-transit-time.keep-looking-title-1')}
        body={t('log-gut-transit-time.keep-looking-body-1')}
        bottomView={
          <DSButton
            variant="primary"
            size="xl"
            text={t('log-gut-transit-time.cta-keep-looking')}
            onPress={navigation.popToTop}
          />
        }
      />
    </DSScreen>
  );
}
