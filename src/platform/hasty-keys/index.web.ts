import { forgetPresses, isMeantForLastControl } from 'design-system/base/haste';

/**
 * Ignores Enter and Space right after another press if the focus has moved to another control by itself. This
 * happens when a sheet opens or a screen closes.
 */
export function ignoreUnintendedKeyPresses() {
  const filter = (event: KeyboardEvent) => {
    if (event.key !== 'Enter' && event.key !== ' ') return forgetPresses();
    if (event.repeat || !isMeantForLastControl({ control: event.target, at: event.timeStamp, x: 0, y: 0 }))
      return;
    event.preventDefault();
    event.stopPropagation();
  };
  document.addEventListener('keydown', filter, true);
}
