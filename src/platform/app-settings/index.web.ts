/** Does nothing: a page can't open the browser's settings. Members find them in the address bar. */
export const openAppSettings = () => undefined;

export const canOpenAppSettings = false;
