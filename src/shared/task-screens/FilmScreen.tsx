import { DSScreen } from 'design-system';

import { TaskScreenMode } from './task-screen-mode';
import { TaskStory, type FilmPage } from './TaskStory';

interface Props extends FilmPage {
  /** In place of going back. Null where members can only go on. */
  onClose?: (() => void) | null;
}

/** A film that is a screen of its own. */
export const FilmScreen = ({ onClose, ...film }: Props) => (
  <DSScreen scrollDisabled horizontalPadding={false} disableInsets>
    <TaskStory mode={TaskScreenMode.Incomplete} pages={[{ ...film, isLocked: true }]} onClose={onClose} />
  </DSScreen>
);
