import { companionListItemDimensions } from '~/shared/companion/layout';

export const videoSize = { width: companionListItemDimensions.width, height: 468 };
