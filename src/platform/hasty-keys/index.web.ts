import { endHaste, isHasty } from 'design-system/base/haste';

/** The focus may have moved by itself, to what a sheet begins with or to what opened the screen that was closed. */
export function leaveOutHastyKeys() {
  const filter = (event: KeyboardEvent) => {
    if (event.key !== 'Enter' && event.key !== ' ') return endHaste();
    if (event.repeat || !isHasty({ control: event.target, at: event.timeStamp, x: 0, y: 0 })) return;
    event.preventDefault();
    event.stopPropagation();
  };
  document.addEventListener('keydown', filter, true);
}
