import { DSColors, DSGrid } from 'design-system';
import { Fragment, useEffect, useEffectEvent, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { useCompanionComponent, useIsComponentInView } from '../list/component-context';
import { CompanionListItemHeader } from './CompanionListItemHeader';

interface Props<Item> {
  title: string;
  onPress?: () => void;
  data: readonly Item[];
  describe: (item: Item, index: number) => { id: string; title: string };
  renderContent: (item: Item, index: number) => ReactElement;
}

/** A few rows under each other. */
export function CompanionVerticalList<Item>({ title, onPress, data, describe, renderContent }: Props<Item>) {
  const { handleCompanionComponentContentViewed } = useCompanionComponent();
  const isInView = useIsComponentInView();
  const tellOfRows = useEffectEvent(() =>
    data.forEach((item, contentIndex) => {
      const { id: contentId, title: contentTitle } = describe(item, contentIndex);
      handleCompanionComponentContentViewed({ contentId, contentIndex, contentTitle });
    }),
  );
  useEffect(() => {
    if (isInView) tellOfRows();
  }, [isInView, data.length]);

  return (
    <View>
      <CompanionListItemHeader title={title} onPress={onPress} />
      {data.map((item, index) => (
        <Fragment key={describe(item, index).id}>
          {index > 0 ? <View style={styles.divider} /> : null}
          {renderContent(item, index)}
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  divider: { backgroundColor: DSColors.borderSecondary, height: 1, marginVertical: DSGrid[8] },
});
