import { DSGrid, DSScreen, DSSpacer, DSTopNavigation } from 'design-system';

import '~/translations/en/blood-sugar-sensor';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { ReaderAppAccount } from './ReaderAppAccount';
import { ReaderAppLink } from './ReaderAppLink';

export function LibreLoginDetailsScreen() {
  const navigation = useAppNavigation();
  return (
    <DSScreen
      backgroundColor="surfaceSecondary"
      stickyHeader={
        <DSTopNavigation
          colorVariant="transparent"
          back={navigation.goBack}
          title={t('libre-login-details.title')}
        />
      }
    >
      <DSSpacer orientation="column" size={DSGrid[48]} />
      <ReaderAppAccount />
      <DSSpacer orientation="column" size={DSGrid[40]} />
      <ReaderAppLink />
    </DSScreen>
  );
}
