import { FavFoodsSelectors } from '~/store/slices/favourites';
import { useAppSelector } from '~/store/store';

import { FavouriteButton, type FavouriteButtonProps } from './FavouriteButton';
import { useToggleFavouriteFood } from './use-favourite-foods';

interface Props extends Pick<
  FavouriteButtonProps,
  'itemName' | 'iconSize' | 'source' | 'sourceOrigin' | 'bucket'
> {
  id: string;
  /** Called when the heart is pressed. `change` settles when the change has ended, even if it failed. */
  onSetIsFavourite?: (isFavourite: boolean, change: Promise<unknown>) => void;
}

export function FoodFavouriteButton({ id, onSetIsFavourite, ...button }: Props) {
  const isFavourite = useAppSelector((state) => FavFoodsSelectors.selectById(state, id) !== undefined);
  const { toggleIsFavourite } = useToggleFavouriteFood({ shouldDisplayViewAllAction: false });
  return (
    <FavouriteButton
      {...button}
      itemType="food"
      isFavourite={isFavourite}
      setIsFavourite={(isNowFavourite) => {
        const toggling = toggleIsFavourite(id);
        onSetIsFavourite?.(isNowFavourite, toggling);
        return toggling;
      }}
    />
  );
}
