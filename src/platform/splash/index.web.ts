// The page draws its own splash before any script has loaded; it stands beside the app, not inside it.

export const keepSplash = () => undefined;

export function hideSplash() {
  const splash = document.getElementById('splash');
  if (!splash) return;
  splash.style.opacity = '0';
  splash.addEventListener('transitionend', () => splash.remove(), { once: true });
  setTimeout(() => splash.remove(), 400);
}
