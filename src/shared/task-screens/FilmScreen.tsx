import { DSScreen } from 'design-system';

import { BackOverlay } from './BackOverlay';
import { TaskScreenMode } from './task-screen-mode';
import { TaskStory, type FilmPage } from './TaskStory';

interface Props extends FilmPage {
  /** Called instead of going back. If `null`, members can't close the film. */
  onClose?: (() => void) | null;
  /** Whether the film is one of several steps. It then has a back button instead of a close button. */
  isStep?: boolean;
}

/** Shows a film on a screen of its own. */
export const FilmScreen = ({ isStep = false, onClose, ...film }: Props) => (
  <DSScreen scrollDisabled horizontalPadding={false} disableInsets>
    <TaskStory mode={TaskScreenMode.Incomplete} pages={[film]} onClose={isStep ? null : onClose} />
    {isStep ? <BackOverlay /> : null}
  </DSScreen>
);
