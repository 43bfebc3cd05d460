const isLink = () => location.pathname.startsWith('/mobile-app/');

/** The address of the page, where it is a link into the app. */
export const getInitialLink = async (): Promise<string | null> => (isLink() ? location.href : null);

/** Without this the link would open once more when the page is loaded again. */
export function spendInitialLink() {
  if (isLink()) history.replaceState(history.state, '', '/');
}

export const expectInitialLink = () => undefined;
