export const isOffline = async (): Promise<boolean> => !navigator.onLine;
