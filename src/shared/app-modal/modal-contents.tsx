import type { FunctionComponent } from 'react';

import type { OpenAppModal } from './AppModalProvider';
import type { AppModalContentProps, AppModalTypes } from './modal-requests';

export type AppModalContents = {
  readonly [Type in AppModalTypes]: FunctionComponent<AppModalContentProps<Type>>;
};

interface ContentProps {
  onClose: () => void;
  onPress: (argument?: unknown) => void;
}

/** Returns the content of the modal, or `null` if no feature provides it. */
export function getModalFragment(
  contents: AppModalContents,
  { type, modalContent, close, press }: OpenAppModal,
) {
  const Content = contents[type] as FunctionComponent<ContentProps> | undefined;
  return Content ? <Content {...modalContent} onClose={close} onPress={press} /> : null;
}
