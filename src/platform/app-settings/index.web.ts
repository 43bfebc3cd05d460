/** A page can't open the browser's settings; the member finds them in the address bar. */
export const openAppSettings = () => undefined;

export const canOpenAppSettings = false;
