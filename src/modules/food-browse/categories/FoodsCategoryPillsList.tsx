import { DSBorderRadius, DSColors, DSGrid, DSText, Touchable } from 'design-system';
import { useFontScale } from 'design-system/base/font-scale';
import { useRef } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';

import type { BrowseCategory, FoodsBrowseType } from '~/services/monolith/food-browse';

import { getCategoryImage } from './category-images';

interface Props {
  type: FoodsBrowseType;
  categories: readonly BrowseCategory[];
  currentId: string;
  onClickPill: (category: BrowseCategory) => void;
}

/** Shows the categories in a row that scrolls, with the current one as close to the middle as possible. */
export function FoodsCategoryPillsList({ type, categories, currentId, onClickPill }: Props) {
  const scale = Math.min(useFontScale(), MAX_FONT_SCALE);
  const width = PILL_WIDTH * scale;
  const scroller = useRef<ScrollView>(null);
  const rowWidth = useRef(0);
  const centre = (id: string, animated: boolean) => {
    const place = categories.findIndex(({ search_name }) => search_name === id);
    const middle = EDGE + place * (width + GAP) + width / 2;
    if (place >= 0) scroller.current?.scrollTo({ x: Math.max(0, middle - rowWidth.current / 2), animated });
  };
  return (
    <ScrollView
      ref={scroller}
      horizontal
      accessibilityRole="tablist"
      showsHorizontalScrollIndicator={false}
      onLayout={({ nativeEvent }) => {
        rowWidth.current = nativeEvent.layout.width;
        centre(currentId, false);
      }}
      style={styles.row}
      contentContainerStyle={styles.pills}
    >
      {categories.map((category) => {
        const { search_name: id, name } = category;
        const [firstWord, ...others] = name.split(' ');
        const picture = getCategoryImage(category, type);
        return (
          <Touchable
            key={id}
            accessibilityRole="tab"
            accessibilityLabel={name}
            aria-selected={id === currentId}
            onPress={() => {
              onClickPill(category);
              centre(id, true);
            }}
            style={[styles.pill, { height: PILL_HEIGHT * scale, width }, id === currentId && styles.selected]}
          >
            {picture ? (
              <View style={styles.pictureCorner}>
                <Image source={picture} style={styles.picture} />
              </View>
            ) : null}
            <DSText
              typography="p4Light"
              textAlign="center"
              numberOfLines={2}
              maxFontSizeMultiplier={MAX_FONT_SCALE}
              style={styles.name}
            >
              {[firstWord, others.join(' ')].filter(Boolean).join('\n')}
            </DSText>
          </Touchable>
        );
      })}
    </ScrollView>
  );
}

const PILL_WIDTH = 128;
const PILL_HEIGHT = DSGrid[48];
const MAX_FONT_SCALE = 1.5;
const GAP = DSGrid[16];
const EDGE = DSGrid[20];

const styles = StyleSheet.create({
  name: { flex: 1 },
  // Shows only the lower left food of the picture: all four would be too small to recognise.
  picture: { height: 150, left: -32, position: 'absolute', top: -110, width: 225 },
  pictureCorner: { alignSelf: 'flex-end', height: 40, overflow: 'hidden', width: 36 },
  pill: {
    alignItems: 'center',
    backgroundColor: DSColors.surfaceSecondary,
    borderColor: DSColors.surfaceSecondary,
    borderRadius: DSBorderRadius.full,
    borderWidth: 1,
    flexDirection: 'row',
    overflow: 'hidden',
    paddingHorizontal: DSGrid[8],
  },
  pills: { gap: GAP, paddingBottom: DSGrid[12], paddingHorizontal: EDGE },
  row: { flexGrow: 0 },
  selected: { borderColor: DSColors.borderFailure },
});
