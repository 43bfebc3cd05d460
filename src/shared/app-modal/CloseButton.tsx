import { DSRoundButton } from 'design-system';

import '~/translations/en/app-modal';
import { t } from '~/translations/i18n';

/** A round button that closes a modal, or a screen that looks like one. */
export const CloseButton = ({ onPress }: { onPress: () => void }) => (
  <DSRoundButton
    variant="quinary"
    size="m"
    iconName="CloseSmall"
    accessibilityLabel={t('app-modal.close')}
    onPress={onPress}
  />
);
