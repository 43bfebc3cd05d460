export const PhotoLogging = () => null;
