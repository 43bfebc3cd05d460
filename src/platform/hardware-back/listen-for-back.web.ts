// The browser's back button would leave the page and lose what the member has entered. So the app adds an
// extra history entry for the same page. The back button then only removes this entry: the app calls its
// listeners and goes forward again. If no listener handles the press, the app really goes back.

const OWN_ENTRY = 'above-the-app';

const listeners: (() => boolean)[] = [];

// Called after every touch and key press: browsers skip history entries that a page adds before the first
// one.
function layEntry() {
  if (history.state !== OWN_ENTRY) history.pushState(OWN_ENTRY, '');
}

function onPopState() {
  if (history.state === OWN_ENTRY) return;
  const isHandled = listeners.toReversed().some((onBack) => onBack());
  if (isHandled) history.forward();
  else history.back();
}

function start() {
  document.addEventListener('pointerup', layEntry, true);
  document.addEventListener('keyup', layEntry, true);
  window.addEventListener('popstate', onPopState);
}

function stop() {
  document.removeEventListener('pointerup', layEntry, true);
  document.removeEventListener('keyup', layEntry, true);
  window.removeEventListener('popstate', onPopState);
}

export function listenForBack(onBack: () => boolean): () => void {
  if (listeners.length === 0) start();
  listeners.push(onBack);
  return () => {
    listeners.splice(listeners.lastIndexOf(onBack), 1);
    if (listeners.length === 0) stop();
  };
}
