import {
  DSActionCard,
  DSBorderRadius,
  DSButton,
  DSColors,
  DSFoodImage,
  DSGrid,
  DSRoundButton,
  DSRow,
  ScreenFoot,
} from 'design-system';
import { StyleSheet, View } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { photoUrls } from '~/domain/meal/meal-pictures';
import { pickPhoto } from '~/platform/photo-library';
import { transformCountryCodeToAPI } from '~/services/base/country';
import { useGetByRecipeIdQuery } from '~/services/recipe-controller/endpoints';
import { scoreNumberOf } from '~/shared/favourites/favourite-recipes';
import { DefaultUIMessageDismissTime, useMessage } from '~/shared/messages/use-message';
import { useNavigateToEdiblesSearch } from '~/shared/search-stack/use-navigate-to-edibles-search';
import { selectShouldShowFoodScores, useStudyCountry } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';
import '~/translations/en/community';
import '~/translations/en/community-chat';
import { t } from '~/translations/i18n';

import { readPictureToShare } from './picture-to-share';
import type { PostAsset } from './post-asset';

interface Props {
  asset?: PostAsset;
  onAssetChange: (asset: PostAsset | undefined) => void;
  setAssetLoading: (isLoading: boolean) => void;
}

/** Shows the attached photo or recipe, or buttons to add one. */
export const CommunityPostEditorFooter = ({ asset, ...props }: Props) => (
  <ScreenFoot style={styles.footer}>
    {asset ? (
      <AssetPendingUpload asset={asset} onRemove={() => props.onAssetChange(undefined)} />
    ) : (
      <Actions {...props} />
    )}
  </ScreenFoot>
);

function AssetPendingUpload({ asset, onRemove }: { asset: PostAsset; onRemove: () => void }) {
  const isRecipe = asset.type === 'recipe';
  const areScoresShown = useAppSelector(selectShouldShowFoodScores);
  // For a recipe that is already in the post, only the id is known.
  const { data: recipe } = useGetByRecipeIdQuery(
    { id: isRecipe ? asset.recipeId : '' },
    { skip: !isRecipe || asset.name !== undefined },
  );
  const title = isRecipe
    ? (asset.name ?? recipe?.name ?? t('community.post-editor-screen.assets.recipe'))
    : t('community.post-editor-screen.assets.image');
  const picture = isRecipe ? (asset.thumbnailUri ?? (recipe && photoUrls(recipe))) : asset.uri;
  return (
    <View style={styles.attached}>
      <DSActionCard
        title={title}
        score={isRecipe && areScoresShown ? (asset.score ?? (recipe && scoreNumberOf(recipe))) : undefined}
        leftSection={
          <DSFoodImage
            variant="square"
            imageSource={picture ? { uri: picture } : undefined}
            placeholderIcon={isRecipe ? 'DinnerCentre' : 'Photos'}
          />
        }
        rightSection={
          <DSRoundButton
            variant="quinary"
            size="m"
            iconName="CloseSmall"
            accessibilityLabel={t('community-chat.message.cancel')}
            onPress={onRemove}
          />
        }
      />
    </View>
  );
}

function Actions({ onAssetChange, setAssetLoading }: Omit<Props, 'asset'>) {
  const { showToast } = useMessage();
  const country = transformCountryCodeToAPI(useStudyCountry());

  const searchRecipe = useNavigateToEdiblesSearch({
    searchRequest: { filters: { mealTypes: [], category: 'recipe', nutrition: [], foodLists: [] } },
    analytics: { source: 'community_groups' },
    hideQuickFilters: true,
    hideSearchTabs: true,
    rightActionButton: {
      iconName: 'Plus',
      size: 'm',
      variant: 'quinary',
      onPressCallback: ({ id, title, type, photoUrl, score }) => {
        if (type !== 'recipe') return;
        analyticsService.track({ type: 'community_group_recipe_attached' });
        onAssetChange({
          type: 'recipe',
          recipeId: id,
          recipeCountry: country,
          thumbnailUri: photoUrl,
          name: title,
          score: score ?? undefined,
        });
      },
    },
  });

  async function addPhoto() {
    analyticsService.track({ type: 'community_group_upload_file_tapped' });
    setAssetLoading(true);
    try {
      const photo = await pickPhoto({ quality: 1 });
      if (!photo) return;
      const file = await readPictureToShare(photo).catch(() => undefined);
      if (!file) {
        showToast(t('community.post-editor-screen.assets.actions.error'), {
          dismissAfter: DefaultUIMessageDismissTime,
        });
        return;
      }
      analyticsService.track({ type: 'community_group_file_uploaded' });
      onAssetChange({ type: 'image', uri: file.uri, file });
    } catch {
      // If the photo can't be picked, nothing is attached.
    } finally {
      setAssetLoading(false);
    }
  }

  return (
    <DSRow style={styles.actions}>
      <View style={styles.action}>
        <DSButton
          variant="tertiary"
          size="m"
          iconName="DinnerCentre"
          iconPosition="left"
          text={t('community.post-editor-screen.assets.actions.add-recipe')}
          onPress={() => {
            analyticsService.track({ type: 'community_group_add_recipe_tapped' });
            searchRecipe();
          }}
        />
      </View>
      <View style={styles.action}>
        <DSButton
          variant="tertiary"
          size="m"
          iconName="Photos"
          iconPosition="left"
          text={t('community.post-editor-screen.assets.actions.add-image')}
          onPress={addPhoto}
        />
      </View>
    </DSRow>
  );
}

const styles = StyleSheet.create({
  action: { flex: 1 },
  actions: { gap: DSGrid[8] },
  attached: {
    borderColor: DSColors.borderPrimary,
    borderRadius: DSBorderRadius[8],
    borderWidth: 1,
    overflow: 'hidden',
  },
  footer: { padding: DSGrid[16] },
});
