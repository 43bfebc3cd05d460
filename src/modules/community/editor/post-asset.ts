import type { FoodCountry } from '~/services/base/country';
import type { CommunityPost, ImageFile } from '~/services/social-gateway/types';

/** What goes with the text: one photo, or one recipe. */
export type PostAsset =
  | { type: 'image'; uri: string; /** Missing for the one that the post has already. */ file?: ImageFile }
  | {
      type: 'recipe';
      recipeId: string;
      recipeCountry: FoodCountry;
      thumbnailUri?: string;
      name?: string;
      score?: number;
    };

/** Until a recipe has loaded, its id stands for it: saving the post must not lose it. */
export function assetOfPost(post: CommunityPost | undefined, country: FoodCountry): PostAsset | undefined {
  if (post?.image_url) return { type: 'image', uri: post.image_url };
  if (post?.recipe) return { type: 'recipe', recipeId: post.recipe.id, recipeCountry: country };
  return undefined;
}

/** Whether the post has another one stored, or none, or one that has been taken off. */
export function hasAssetChanged(post: CommunityPost, asset: PostAsset | undefined): boolean {
  if (!asset) return Boolean(post.image_url ?? post.recipe);
  return asset.type === 'image' ? post.image_url !== asset.uri : post.recipe?.id !== asset.recipeId;
}
