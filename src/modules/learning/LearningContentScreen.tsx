import { useNavigationState } from '@react-navigation/native';
import { DSScreen, DSTopNavigation } from 'design-system';
import { useEffect } from 'react';

import { createScreenViewedEvent } from '~/analytics/freemium/app-events';
import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { Loaded } from '~/shared/lists/Loaded';
import '~/translations/en/learning';
import { t } from '~/translations/i18n';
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

/** Lists collections and lessons: those of the top level in a tab, or those of one collection. */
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

/** Shows large cards if there are only collections, otherwise a path of lessons. */
function Body(place: { parentId?: string; grandparentId?: string }) {
  const { siblings, content, children } = useGetContent(place);

  const placeholder = <LearningMetaContent variant="loading" />;
  const failure = { title: t('learning.errors.generic-error') };
  return (
    <Loaded query={children} placeholder={placeholder} failure={failure}>
      {(parts) =>
        parts.every(({ schema }) => schema?.type === 'COLLECTION') ? (
          <LearningCollectionsContent parentContentId={place.parentId} collections={parts} />
        ) : (
          <Loaded query={{ ...siblings, currentData: content }} placeholder={placeholder} failure={failure}>
            {(known) => <LearningSnakeContent content={known} childContent={parts} />}
          </Loaded>
        )
      }
    </Loaded>
  );
}
