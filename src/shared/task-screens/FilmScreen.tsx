import { DSScreen } from 'design-system';

import { BackOverlay } from './BackOverlay';
import { TaskScreenMode } from './task-screen-mode';
import { TaskStory, type FilmPage } from './TaskStory';

interface Props extends FilmPage {
  /** In place of going back. Null where members can only go on. */
  onClose?: (() => void) | null;
  /** One step of several: it leads back to the one before, and closes nothing. */
  isStep?: boolean;
}

/** A film that is a screen of its own. */
export const FilmScreen = ({ isStep = false, onClose, ...film }: Props) => (
  <DSScreen scrollDisabled horizontalPadding={false} disableInsets>
    <TaskStory
      mode={TaskScreenMode.Incomplete}
      pages={[{ ...film, isLocked: true }]}
      onClose={isStep ? null : onClose}
    />
    {isStep ? <BackOverlay /> : null}
  </DSScreen>
);
