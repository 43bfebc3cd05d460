import { DSColors, DSGrid, DSImage, DSRow, DSText } from 'design-system';
import { Touchable } from 'design-system/base/Touchable';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { getRecipeTotalTime } from '~/domain/meal/recipe';
import { settings } from '~/platform/settings';
import type { ServerRecipe } from '~/services/recipe-controller/types';
import { openUrlInDefaultBrowser } from '~/shared/browser/open-url';
import '~/translations/en/recipe-details';
import '~/translations/en/recipe-import';
import { t } from '~/translations/i18n';
import { formatRecipeTime } from '~/utils/format-dates';

import type { RecipeProps } from './RecipeScreen';

/** Shows the name, author, times and description of a recipe. */
export function RecipeAbout({ recipe, isCustom }: Omit<RecipeProps, 'source'>) {
  const { name, meal_description, prep_time_mins } = recipe;
  return (
    <View style={styles.column}>
      <DSText typography="nantesH4Light" numberOfLines={3} accessibilityRole="header">
        {name}
      </DSText>
      <RecipeCreator recipe={recipe} />
      {prep_time_mins || (isCustom && prep_time_mins === 0) ? (
        <DSRow style={styles.times}>
          <RecipeTime label="Prep" minutes={prep_time_mins} />
          <View style={styles.line} />
          <RecipeTime label="Total" minutes={getRecipeTotalTime(recipe)} />
        </DSRow>
      ) : null}
      {meal_description ? (
        <View>
          <DSText typography="p2Regular">{t('recipe-details.meal-description-title')}</DSText>
          <CollapsibleText text={meal_description} numberOfLines={3} />
        </View>
      ) : null}
    </View>
  );
}

const RecipeTime = ({ label, minutes }: { label: string; minutes?: number }) =>
  minutes === undefined ? null : (
    <DSText typography="p3Light">
      <DSText typography="p3Regular">{`${label} `}</DSText>
      {formatRecipeTime(minutes)}
    </DSText>
  );

/**
 * Names the author of the recipe, or else the website that it comes from. Links to the website if there is
 * one.
 */
function RecipeCreator({ recipe: { recipe_creator: creator, imported_from_url } }: { recipe: ServerRecipe }) {
  const site = readWebsite(imported_from_url);
  const name = creator?.name ?? site?.name;
  if (!name) return null;
  const text = creator?.name ?? `${t('recipe-import.creator_prefix')} ${name}`;
  const isKnownByIcon = site && (!creator?.name || creator.photo === '');
  const picture = isKnownByIcon ? site.icon : creator?.photo;
  return (
    <DSRow style={styles.creator}>
      {picture ? <DSImage source={{ uri: picture }} style={styles.portrait} /> : null}
      {site ? (
        <Touchable
          accessibilityRole="link"
          hitSlop={DSGrid[12]}
          onPress={() => void openUrlInDefaultBrowser(site.url).catch(() => undefined)}
        >
          <DSText typography="p3Light" textDecorationLine="underline">
            {text}
          </DSText>
        </Touchable>
      ) : (
        <DSText typography="p3Light">{text}</DSText>
      )}
    </DSRow>
  );
}

/** Returns `undefined` for anything other than the URL of a web page. */
function readWebsite(url: string | null | undefined) {
  if (!url || !/^https?:/i.test(url) || !URL.canParse(url)) return undefined;
  return {
    url,
    name: new URL(url).hostname.replace(/^www\./, ''),
    icon: `${settings.faviconHost}/s2/favicons?sz=48&domain_url=${url}`,
  };
}

/** Shows the first lines of a text. If the text is longer, a button shows the rest. */
function CollapsibleText({ text, numberOfLines }: { text: string; numberOfLines: number }) {
  const [isExpanded, setIsExpanded] = useState(false);
  const [heights, setHeights] = useState({ clipped: 0, full: 0 });
  const isCut = heights.full > heights.clipped + 1;
  return (
    <View>
      <DSText
        typography="p3Light"
        numberOfLines={isExpanded ? undefined : numberOfLines}
        onLayout={({ nativeEvent: { layout } }) => {
          if (!isExpanded) setHeights((known) => ({ ...known, clipped: layout.height }));
        }}
      >
        {text}
      </DSText>
      <View aria-hidden style={styles.measure}>
        <DSText
          typography="p3Light"
          onLayout={({ nativeEvent: { layout } }) =>
            setHeights((known) => ({ ...known, full: layout.height }))
          }
        >
          {text}
        </DSText>
      </View>
      {isCut ? (
        <Touchable
          accessibilityRole="button"
          hitSlop={DSGrid[12]}
          onPress={() => setIsExpanded(!isExpanded)}
          style={styles.more}
        >
          <DSText typography="p3Regular" textDecorationLine="underline">
            {t(isExpanded ? 'collapsible-text.collapse-label' : 'collapsible-text.expand-label')}
          </DSText>
        </Touchable>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: DSGrid[16] },
  creator: { alignItems: 'center', gap: DSGrid[8] },
  line: { alignSelf: 'stretch', backgroundColor: DSColors.borderSecondary, width: 1 },
  measure: { left: 0, opacity: 0, pointerEvents: 'none', position: 'absolute', right: 0, top: 0 },
  more: { alignSelf: 'flex-start', marginTop: DSGrid[4] },
  portrait: { borderRadius: DSGrid[12], height: DSGrid[24], width: DSGrid[24] },
  times: { gap: DSGrid[16] },
});
