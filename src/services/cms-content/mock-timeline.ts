import type { TimelineContentItem } from '~/domain/test-programme/timeline-content';
import { readTimelinePages } from '~/domain/test-programme/timeline-pages';
import { settings } from '~/platform/settings';

const ITEMS_SKIPPED_PER_PAGE = 100;

const pages = readTimelinePages({ cms: settings.cmsHost, helpCentre: settings.helpCentreHost });

/**
 * Returns a page of fixed content for developers, without a network request. After the last page, the first
 * one follows again.
 */
export const readMockPage = (skip: number): TimelineContentItem[] =>
  pages[(skip / ITEMS_SKIPPED_PER_PAGE) % pages.length] ?? [];
