const isLink = () => location.pathname.startsWith('/mobile-app/');

/** Returns the page's URL if it is a link into the app. */
export const getInitialLink = async (): Promise<string | null> => (isLink() ? location.href : null);

/** Removes the link from the address bar. Otherwise, reloading the page would open it again. */
export function spendInitialLink() {
  if (isLink()) history.replaceState(history.state, '', '/');
}

export const resetInitialLink = () => undefined;
