import { DSCard, DSGrid, DSRenderHtml, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { selectProgramOverviewItems } from '~/store/slices/program';
import '~/translations/en/programs';
import { t } from '~/translations/i18n';

/** Describes a programme that the member hasn't started yet. */
export function OverviewBlock() {
  const { overviewDescription = '', achievements, topics } = useSelector(selectProgramOverviewItems);
  const lists = [
    { heading: t('programs.overview-block.achievement-title'), items: achievements },
    { heading: t('programs.overview-block.topics-title'), items: topics },
  ];
  return (
    <View style={styles.block}>
      <View style={styles.section}>
        <DSText typography="p1Regular" accessibilityRole="header">
          {t('programs.overview-block.overview-title')}
        </DSText>
        <DSRenderHtml typography="p2Light" color="textSecondary">
          {overviewDescription}
        </DSRenderHtml>
      </View>
      {lists.map(({ heading, items = [] }) => (
        <View key={heading} style={styles.section}>
          <DSText typography="p1Regular" accessibilityRole="header">
            {heading}
          </DSText>
          {items.map(({ title = '', description, imageUrl }) => (
            <DSCard
              key={title}
              title={title}
              body={description}
              imageSource={imageUrl ? { uri: imageUrl } : undefined}
            />
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: DSGrid[32] },
  section: { gap: DSGrid[8] },
});
