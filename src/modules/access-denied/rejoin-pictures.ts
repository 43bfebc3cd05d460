import { settings } from '~/platform/settings';

/** Pictures that the content system keeps for this page. */
const pictureAt = (file: string) => ({ uri: `${settings.cmsHost}/assets/10000/${file}` });

export const heroVideoPicture = pictureAt('1734692689-kiv-hero-assembly-video-overlay-image.jpg');

export const getRejoinPicture = (name: string) => pictureAt(`1734692385-rejoin-${name}.png`);
