import emptySearchCharacter from 'assets/images/core-loop/empty-search-character.png';
import {
  DSColors,
  DSDefaultScreenHorizontalPadding,
  DSGrid,
  DSImage,
  DSScreen,
  DSText,
  DSTopNavigation,
  Moving,
  useStickyNavScrollHandler,
} from 'design-system';
import type { Motion } from 'design-system/motion/motion';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTrackFreemiumAppScreenView } from '~/analytics/freemium/use-track-screen-view';
import { useHardwareBack } from '~/platform/hardware-back/use-hardware-back';
import { useKeyboardState } from '~/platform/keyboard/use-keyboard-state';
import { FreemiumList } from '~/shared/freemium-list/FreemiumList';
import { Loaded } from '~/shared/lists/Loaded';
import { NextPage } from '~/shared/lists/NextPage';
import { setFoodSearchTerm } from '~/store/slices/core-loop';
import { resetEditableInfo } from '~/store/slices/core-loop-meal-logging';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/meal-confirmation';
import { t } from '~/translations/i18n';
import { CoreLoopScreens, useAppNavigation, useAppRoute } from '~/utils/navigation';

import { FoodSearchBar } from './FoodSearchBar';
import { SearchResultListItem } from './SearchResultListItem';
import { useOnFoodSearchResultSelected } from './use-on-food-search-result-selected';
import { useSearch } from './use-search';

/** Without this delay, the empty state would flash before the first results. */
const EMPTY_STATE_DELAY_MS = 500;
const fadeIn: Motion = { opacity: [0, { to: 1, lasts: 200 }] };

/** Lets the member search for a food that is added to the meal, or that replaces an ingredient. */
export function SearchScreen() {
  const { flow, foodNameToSwap, searchTerm } = useAppRoute<'Search'>().params;
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const keyboard = useKeyboardState();
  const { scrollY, scrollHandler } = useStickyNavScrollHandler();
  const { pages, searchId } = useSearch();
  const selectFood = useOnFoodSearchResultSelected(searchId);
  useTrackFreemiumAppScreenView(CoreLoopScreens.Search);

  useEffect(() => {
    if (searchTerm) dispatch(setFoodSearchTerm(searchTerm));
  }, [dispatch, searchTerm]);

  const forgetEdit = () => void dispatch(resetEditableInfo());
  const goBack = () => {
    forgetEdit();
    navigation.goBack();
  };
  useHardwareBack(() => {
    forgetEdit();
    return false;
  });

  const isSwap = flow === 'swap';
  return (
    <DSScreen
      backgroundColor="surfaceSecondary"
      scrollDisabled
      keyboardAvoidingBehavior="height"
      scrollY={scrollY}
      stickyHeader={
        <>
          <DSTopNavigation
            colorVariant="transparent"
            back={goBack}
            title={t(`meal-confirmation-search-screen.top-nav.${isSwap ? 'swap' : 'add-ingredient'}`)}
          />
          <View style={styles.searchBar}>
            <FoodSearchBar />
          </View>
        </>
      }
    >
      <Loaded query={pages}>
        {(foods) =>
          foods.length > 0 ? (
            <FreemiumList
              variant="searchResult"
              items={foods}
              keyExtractor={({ id }) => id}
              scrollHandler={scrollHandler}
              onEndReached={pages.fetchNextPage}
              footer={<NextPage pages={pages} />}
              renderItem={({ item, index }) => (
                <SearchResultListItem
                  item={item}
                  index={index}
                  isFirst={index === 0}
                  isLast={index === foods.length - 1}
                  onSelect={selectFood}
                />
              )}
            />
          ) : (
            <Moving motion={fadeIn} delay={EMPTY_STATE_DELAY_MS} style={styles.empty}>
              <DSText typography="p1Light" textAlign="center">
                {t('meal-confirmation-search-screen.empty-state-body')}
              </DSText>
              <DSImage source={emptySearchCharacter} resizeMode="contain" style={styles.character} />
            </Moving>
          )
        }
      </Loaded>
      {isSwap && foodNameToSwap && keyboard.isVisible ? (
        <View style={styles.reminder}>
          <DSText typography="p3Regular" numberOfLines={1}>
            {t('meal-confirmation-search-screen.swap-food-reminder', { foodNameToSwap })}
          </DSText>
        </View>
      ) : null}
    </DSScreen>
  );
}

const styles = StyleSheet.create({
  character: { height: 137, width: 182 },
  empty: {
    alignItems: 'center',
    flex: 1,
    gap: DSGrid[24],
    paddingHorizontal: DSGrid[32],
    paddingTop: DSGrid[64],
  },
  reminder: {
    backgroundColor: DSColors.surfacePrimary,
    borderColor: DSColors.borderPrimary,
    borderTopWidth: 1,
    height: 42,
    justifyContent: 'center',
    marginHorizontal: -DSDefaultScreenHorizontalPadding,
    paddingHorizontal: DSDefaultScreenHorizontalPadding,
  },
  searchBar: { paddingHorizontal: DSDefaultScreenHorizontalPadding },
});
