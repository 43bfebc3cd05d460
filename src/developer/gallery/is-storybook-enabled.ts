import { settings } from '~/platform/settings';

/** Whether this build has the gallery of components. */
export const isStorybookEnabled = () => settings.componentGallery === 'true';
