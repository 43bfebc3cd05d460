// The browser's back button would leave the page with all that was filled in. So one more entry of the same page
// lies on top of its history: a press takes that entry off, we ask who listens, and go forward to it again.

const OWN_ENTRY = 'above-the-app';

const listeners: (() => boolean)[] = [];

// Browsers skip entries that a page adds before the member has touched it.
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
