import { DSStoryInformationPage } from 'design-system';
import type { ComponentProps } from 'react';

import { BottomModal } from '~/shared/bottom-modal/BottomModal';

interface Props extends ComponentProps<typeof DSStoryInformationPage> {
  isOpen: boolean;
  onClose: () => void;
}

/** A sheet that explains why the member should wait. */
export const WarningModal = ({ isOpen, onClose, ...page }: Props) => (
  <BottomModal isOpen={isOpen} setIsOpen={onClose} isHeightExtended isScrollable hasContentPadding={false}>
    <DSStoryInformationPage {...page} />
  </BottomModal>
);
