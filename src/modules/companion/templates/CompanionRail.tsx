import type { ReactElement } from 'react';
import { View } from 'react-native';

import { Rail } from '~/shared/companion/Rail';

import { useCompanionComponent } from '../list/component-context';
import { CompanionListItemHeader } from './CompanionListItemHeader';

interface RailItem {
  id: string;
  title?: string;
  name?: string;
  /** In seconds. */
  duration?: number;
  expert?: { name: string };
  /** Further properties for analytics events, sent by the service. */
  optionalFields?: Record<string, string>;
}

interface Props<Item extends RailItem> {
  title: string;
  subtitle?: string;
  /** Opens a screen with all items. */
  onPress?: () => void;
  data: Item[];
  renderContent: (item: Item, index: number) => ReactElement;
  /** Called with the index of the first visible item. */
  onFirstVisibleChanged?: (index: number) => void;
}

/** A horizontal list on the home tab, with a heading. */
export function CompanionRail<Item extends RailItem>({
  title,
  subtitle,
  onPress,
  data,
  renderContent,
  onFirstVisibleChanged,
}: Props<Item>) {
  const { handleCompanionComponentTapped, handleCompanionComponentContentViewed } = useCompanionComponent();
  const viewAll = () => {
    handleCompanionComponentTapped('view_all_rail_item');
    onPress?.();
  };
  const reportViewed = (inView: { item: Item; place: number }[]) => {
    for (const { item, place } of inView) {
      handleCompanionComponentContentViewed({
        contentId: item.id,
        contentIndex: place,
        contentTitle: item.title ?? item.name,
        contentTimeSeconds: item.duration,
        extra: { expert_name: item.expert?.name, ...item.optionalFields },
      });
    }
    if (inView[0]) onFirstVisibleChanged?.(inView[0].place);
  };
  return (
    <View>
      <CompanionListItemHeader title={title} subtitle={subtitle} onPress={onPress} />
      <Rail
        items={data}
        renderItem={renderContent}
        onViewAll={onPress && viewAll}
        onItemsViewed={reportViewed}
      />
    </View>
  );
}
