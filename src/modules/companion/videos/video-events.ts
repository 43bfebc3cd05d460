import { analyticsService } from '~/analytics/classic/analytics-service';

/** A video, and the component that shows it. */
export interface ShownVideo {
  video: { id: string; title: string };
  /** Index of the video in its component, from 0. */
  rank: number;
  componentName: string;
  variant?: string;
}

/** In seconds. */
export interface PlaybackInfo {
  length: number;
  position: number;
}

export function trackVideoInteraction(
  { video, rank, componentName, variant }: ShownVideo,
  { length, position }: PlaybackInfo,
  where: { view_location: 'companion' | 'full-screen'; tap_location: string },
) {
  analyticsService.track({
    type: 'companion-video-interaction',
    component_name: componentName,
    component_variant: variant,
    content_rank: rank,
    content_id: video.id,
    content_title: video.title,
    video_length: length,
    video_time_interaction: position,
    video_progress_interaction: length && position ? position / length : 0,
    ...where,
  });
}

export function trackFullScreenVideoViewed(
  { video, componentName }: ShownVideo,
  { length, position }: PlaybackInfo,
) {
  analyticsService.track({
    type: 'companion-fullscreen-video-viewed',
    component_name: componentName,
    content_id: video.id,
    content_title: video.title,
    video_length: length,
    video_time_start: position,
  });
}

export function trackVideoLoadTime({ video, rank, componentName }: ShownVideo, milliseconds: number) {
  analyticsService.track({
    type: 'companion-video-load-time',
    component_name: componentName,
    content_id: video.id,
    content_title: video.title,
    content_rank: rank,
    video_load_time: milliseconds,
  });
}
