import { useNavigationState } from '@react-navigation/native';
import { DSScreen, DSTopNavigation } from 'design-system';
import { useEffect } from 'react';

import { createScreenViewedEvent } from '~/analytics/freemium/app-events';
import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import {
  defaultLearningScreensParams,
  LearningScreens,
  useAppNavigation,
  useAppRoute,
} from '~/utils/navigation';

import { AccountBalance } from './AccountBalance';
import { LearningCollectionsContent } from './collections/LearningCollectionsContent';
import { LearningMetaContent } from './LearningMetaContent';
import { LearningSnakeContent } from './snake/LearningSnakeContent';
import { useGetContent } from './use-get-content';

/** What there is to learn: at the top level as a tab, and each collection on a screen of its own. */
export function LearningContentScreen() {
  const navigation = useAppNavigation();
  const isOnStack = useNavigationState(({ type }) => type === 'stack');
  const { params } = useAppRoute<'LearningContent'>();
  const { parentId, grandparentId } = params ?? defaultLearningScreensParams.LearningContent;

  useEffect(() => {
    const place = { parentId, grandparentId };
    freemiumAnalyticsService.track(createScreenViewedEvent(LearningScreens.LearningContent, place));
  }, [parentId, grandparentId]);

  return (
    <DSScreen
      scrollDisabled
      horizontalPadding={false}
      backgroundColor="surfaceSecondary"
      stickyHeader={
        <DSTopNavigation
          colorVariant="grey"
          back={isOnStack ? navigation.goBack : undefined}
          rightItems={{ defaultState: { items: [{ item: <AccountBalance currency="AVOCADO" /> }] } }}
        />
      }
    >
      <Body parentId={parentId} grandparentId={grandparentId} />
    </DSScreen>
  );
}

/** Big cards for collections alone, else a path from one lesson to the next. */
function Body(place: { parentId?: string; grandparentId?: string }) {
  const { siblings, content, children } = useGetContent(place);

  const parts = children.currentData;
  if (!parts) return <LearningMetaContent variant={children.isError ? 'error' : 'loading'} />;
  if (parts.every(({ schema }) => schema?.type === 'COLLECTION'))
    return <LearningCollectionsContent parentContentId={place.parentId} collections={parts} />;
  if (!content) return <LearningMetaContent variant={siblings.isError ? 'error' : 'loading'} />;
  return <LearningSnakeContent content={content} childContent={parts} />;
}
