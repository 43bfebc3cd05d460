import { DSColors, DSGrid } from 'design-system';
import { Fragment, useEffect, useEffectEvent, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { Loaded, type Query } from '~/shared/lists/Loaded';

import { useCompanionComponent, useIsComponentInView } from '../list/component-context';
import { CompanionListItemHeader } from './CompanionListItemHeader';

interface RowsProps<Item> {
  data: readonly Item[];
  describe: (item: Item) => { id: string; title: string };
  renderContent: (item: Item, index: number) => ReactElement;
}

interface Props<Item> extends Omit<RowsProps<Item>, 'data'> {
  title: string;
  onPress?: () => void;
  query: Query<readonly Item[]>;
}

/** A vertical list on the home tab, with a heading. */
export const CompanionVerticalList = <Item,>({ title, onPress, query, ...rows }: Props<Item>) => (
  <View>
    <CompanionListItemHeader title={title} onPress={onPress} />
    <Loaded query={query} isPart>
      {(data) => <Rows data={data} {...rows} />}
    </Loaded>
  </View>
);

function Rows<Item>({ data, describe, renderContent }: RowsProps<Item>) {
  const { handleCompanionComponentContentViewed } = useCompanionComponent();
  const isInView = useIsComponentInView();
  const tellOfRows = useEffectEvent(() =>
    data.forEach((item, contentIndex) => {
      const { id: contentId, title: contentTitle } = describe(item);
      handleCompanionComponentContentViewed({ contentId, contentIndex, contentTitle });
    }),
  );
  useEffect(() => {
    if (isInView) tellOfRows();
  }, [isInView, data.length]);

  return data.map((item, index) => (
    <Fragment key={describe(item).id}>
      {index > 0 ? <View style={styles.divider} /> : null}
      {renderContent(item, index)}
    </Fragment>
  ));
}

const styles = StyleSheet.create({
  divider: { backgroundColor: DSColors.borderSecondary, height: 1, marginVertical: DSGrid[8] },
});
