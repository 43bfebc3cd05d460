import { settings } from '~/platform/settings';

/** Returns the source of a picture in the content management system. */
const pictureAt = (file: string) => ({ uri: `${settings.cmsHost}/assets/10000/${file}` });

export const heroVideoPicture = pictureAt('1734692689-kiv-hero-assembly-video-overlay-image.jpg');

export const getRejoinPicture = (name: string) => pictureAt(`1734692385-rejoin-${name}.png`);
