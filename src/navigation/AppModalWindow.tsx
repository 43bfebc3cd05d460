import type { OpenAppModal } from '~/shared/app-modal/AppModalProvider';
import { ModalWindow } from '~/shared/app-modal/ModalWindow';

import { appModalContents } from './app-modal-contents';

/** Shows the app's modal with the contents of all features in `appModalContents`. */
export const AppModalWindow = ({ modal }: { modal: OpenAppModal }) => (
  <ModalWindow modal={modal} contents={appModalContents} />
);
