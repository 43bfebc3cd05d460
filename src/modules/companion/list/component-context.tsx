import { createContext, use, useMemo, useState, type ReactNode } from 'react';

import { analyticsService } from '~/analytics/classic/analytics-service';
import type { CompanionComponent } from '~/services/companion-tab/endpoints';
import { createWatchedValue } from '~/platform/watched-value/watched-value';
import { trackUserContentInteraction } from '~/services/user-content-tracker/track-interaction';
import { useAppDispatch } from '~/store/store';

import {
  companionComponentTappedEvent,
  companionContentTappedEvent,
  companionContentViewedEvent,
  type CompanionContentEvent,
  type ComponentType,
  type ContentDescriptor,
  type ContentType,
} from '../companion-events';

/** Creates a watched value with the names of the components that are in view. */
export const createVisibleComponents = () => createWatchedValue<ReadonlySet<string>>(new Set());
type VisibleComponents = ReturnType<typeof createVisibleComponents>;

interface ComponentContextValue {
  companionComponent: CompanionComponent;
  visibleComponents: VisibleComponents;
  isFullScreenComponent: boolean;
  handleCompanionComponentTapped: (tapLocation: string) => void;
  /** Reports a tap on one of the component's items, also to the content tracker. */
  handleCompanionComponentContentTapped: (content: ContentDescriptor, tapLocation?: string) => void;
  /** Reports that the member has seen an item, once while the component is mounted. */
  handleCompanionComponentContentViewed: (content: ContentDescriptor) => void;
}

const nothing = () => undefined;

const CompanionComponentContext = createContext<ComponentContextValue>({
  companionComponent: { name: 'ERROR' },
  visibleComponents: createVisibleComponents(),
  isFullScreenComponent: false,
  handleCompanionComponentTapped: nothing,
  handleCompanionComponentContentTapped: nothing,
  handleCompanionComponentContentViewed: nothing,
});

/** Returns the home tab component around the caller, and functions that report taps and views. */
export const useCompanionComponent = () => use(CompanionComponentContext);

/** Returns the data that the service sent with the component. */
export const useComponentPayload = () => useCompanionComponent().companionComponent.payload;

export function useIsComponentInView(): boolean {
  const { companionComponent, visibleComponents } = useCompanionComponent();
  return visibleComponents.usePart((names) => names.has(companionComponent.name));
}

interface Props {
  companionComponent: CompanionComponent;
  index: number;
  type: ComponentType;
  contentType?: ContentType;
  visibleComponents: VisibleComponents;
  isFullScreenComponent?: boolean;
  children: ReactNode;
}

export function CompanionComponentProvider({
  companionComponent,
  index,
  type,
  contentType,
  visibleComponents,
  isFullScreenComponent = false,
  children,
}: Props) {
  const dispatch = useAppDispatch();
  const [viewed] = useState(() => new Set<string>());
  const value = useMemo<ComponentContextValue>(() => {
    const trackContent = (event: CompanionContentEvent) => {
      analyticsService.track(event);
      void trackUserContentInteraction(dispatch, event);
    };
    const tapped = (tapLocation: string) =>
      analyticsService.track(companionComponentTappedEvent(companionComponent, index, tapLocation, type));
    return {
      companionComponent,
      visibleComponents,
      isFullScreenComponent,
      handleCompanionComponentTapped: tapped,
      handleCompanionComponentContentTapped(content, tapLocation = 'content') {
        tapped(tapLocation);
        const event = { component: companionComponent, rank: index, content, contentType };
        trackContent(companionContentTappedEvent(event, tapLocation, type));
      },
      handleCompanionComponentContentViewed(content) {
        if (viewed.has(content.contentId)) return;
        viewed.add(content.contentId);
        trackContent(
          companionContentViewedEvent({ component: companionComponent, rank: index, content, contentType }),
        );
      },
    };
  }, [
    companionComponent,
    index,
    type,
    contentType,
    visibleComponents,
    isFullScreenComponent,
    dispatch,
    viewed,
  ]);
  return <CompanionComponentContext value={value}>{children}</CompanionComponentContext>;
}
