import { memo } from 'react';

import { HorizontalAnnouncement, type HorizontalAnnouncementProps } from './HorizontalAnnouncement';
import { VerticalAnnouncement, type VerticalAnnouncementProps } from './VerticalAnnouncement';

type Props =
  | ({ orientation: 'horizontal' } & HorizontalAnnouncementProps)
  | ({ orientation: 'vertical' } & VerticalAnnouncementProps);

/** A banner that announces something and leads to it. */
export const DSAnnouncement = memo(function DSAnnouncement(props: Props) {
  switch (props.orientation) {
    case 'horizontal':
      return <HorizontalAnnouncement {...props} />;
    case 'vertical':
      return <VerticalAnnouncement {...props} />;
    default:
      return null;
  }
});
