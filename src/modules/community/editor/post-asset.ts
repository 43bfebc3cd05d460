import type { FoodCountry } from '~/services/base/country';
import type { CommunityPost, ImageFile } from '~/services/social-gateway/types';

/** The photo or recipe that is attached to a post. */
export type PostAsset =
  | { type: 'image'; uri: string; /** Missing if the post already has this photo. */ file?: ImageFile }
  | {
      type: 'recipe';
      recipeId: string;
      recipeCountry: FoodCountry;
      thumbnailUri?: string;
      name?: string;
      score?: number;
    };

/**
 * Returns the photo or recipe that the post already has. A recipe needs only its id, so that saving keeps it
 * even if it hasn't loaded.
 */
export function assetOfPost(post: CommunityPost | undefined, country: FoodCountry): PostAsset | undefined {
  if (post?.image_url) return { type: 'image', uri: post.image_url };
  if (post?.recipe) return { type: 'recipe', recipeId: post.recipe.id, recipeCountry: country };
  return undefined;
}

/** Whether the member has added, replaced or removed the photo or recipe of a saved post. */
export function hasAssetChanged(post: CommunityPost, asset: PostAsset | undefined): boolean {
  if (!asset) return Boolean(post.image_url ?? post.recipe);
  return asset.type === 'image' ? post.image_url !== asset.uri : post.recipe?.id !== asset.recipeId;
}
