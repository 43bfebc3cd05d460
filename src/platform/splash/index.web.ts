// The page draws its own splash before any script has loaded; it stands beside the app, not inside it.
const splash = typeof document === 'undefined' ? null : document.getElementById('splash');

let settle: () => void = () => undefined;

/** Settles when the first screen shows. */
export const splashHidden = splash
  ? new Promise<void>((resolve) => {
      settle = resolve;
    })
  : Promise.resolve();

export const keepSplash = () => undefined;

export function hideSplash() {
  if (!splash) return;
  splash.style.opacity = '0';
  splash.addEventListener('transitionend', () => splash.remove(), { once: true });
  setTimeout(() => splash.remove(), 400);
  requestAnimationFrame(() => setTimeout(settle));
}
