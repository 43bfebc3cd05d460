import type { ClassicAnalyticsEvent } from '~/analytics/classic/types';
import type { CompanionComponent } from '~/services/companion-tab/endpoints';

export type ComponentType = 'rail' | 'card' | 'vertical_list';
export type ContentType = 'ARTICLE' | 'STRUCTURED_CONTENT' | 'RECIPE' | 'PODCAST';

/** Describes an item of a component in analytics events. */
export interface ContentDescriptor {
  contentId: string;
  /** Starts at 0. */
  contentIndex: number;
  contentTitle?: string;
  contentTimeSeconds?: number;
  /** Further properties for the events of this item. */
  extra?: Readonly<Record<string, string | undefined>>;
}

/**
 * Returns the properties that all events of a component share. `rank` is its index in the list. Properties
 * that the service sends override the app's own.
 */
const baseOf = ({ name, variant, analytics }: CompanionComponent, rank: number) => ({
  component_name: name,
  component_variant: variant,
  component_rank: rank,
  ...(analytics as Record<string, string | undefined>),
});

const describe = ({ contentId, contentIndex, contentTitle, contentTimeSeconds }: ContentDescriptor) => ({
  content_id: contentId,
  content_rank: contentIndex,
  content_title: contentTitle,
  content_time_seconds: contentTimeSeconds,
});

export const companionComponentViewedEvent = (
  component: CompanionComponent,
  rank: number,
): ClassicAnalyticsEvent => ({ type: 'companion-component-viewed', ...baseOf(component, rank) });

export const companionComponentTappedEvent = (
  component: CompanionComponent,
  rank: number,
  tap_location: string,
  component_type: ComponentType,
): ClassicAnalyticsEvent => ({
  type: 'companion-component-tapped',
  ...baseOf(component, rank),
  component_type,
  tap_location,
});

interface ContentEvent {
  component: CompanionComponent;
  rank: number;
  content: ContentDescriptor;
  contentType?: ContentType;
}

export const companionContentTappedEvent = (
  { component, rank, content, contentType }: ContentEvent,
  tap_location: string,
  component_type: ComponentType,
) => ({
  type: 'companion-content-tapped' as const,
  ...baseOf(component, rank),
  component_type,
  tap_location,
  ...describe(content),
  content_type: contentType,
  ...content.extra,
});

export const companionContentViewedEvent = ({ component, rank, content, contentType }: ContentEvent) => ({
  type: 'companion-content-viewed' as const,
  ...baseOf(component, rank),
  ...describe(content),
  content_type: contentType,
  ...content.extra,
});

export type CompanionContentEvent = ReturnType<
  typeof companionContentTappedEvent | typeof companionContentViewedEvent
>;
