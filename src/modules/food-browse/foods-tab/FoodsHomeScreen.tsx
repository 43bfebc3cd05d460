import {
  DSColors,
  DSGrid,
  DSScreen,
  DSScreenColumn,
  DSTextField,
  DSTopNavigation,
  buildTopNavigationRoundButtonItems,
  useStickyNavScrollHandler,
} from 'design-system';
import { StyleSheet, View } from 'react-native';

import { useHasTestedOnboardingFeatures } from '~/shared/meal-logging/onboarding-tasks/logging-tasks';
import { useNavigateToProfile } from '~/shared/navigation/use-navigate-to-profile';
import '~/translations/en/foods';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';
import { useToday } from '~/utils/use-today';

import { FoodBrowse, MealBrowse } from './CategoryCards';
import { MyFavourites } from './MyFavourites';
import { PlanningEntryPointAnnouncement, PlanningNextPlanCard } from './PlanningCards';
import { RecipeRailGroup } from './RecipeRailGroup';

const FRIDAY = 5;

/** Suggests recipes, and leads to all foods and recipes. */
export function FoodsHomeScreen() {
  const navigation = useAppNavigation();
  const openProfile = useNavigateToProfile();
  const { hasTestedBarcodeScan } = useHasTestedOnboardingFeatures();
  const { scrollY, scrollHandler } = useStickyNavScrollHandler();
  const today = useToday();
  const isWeekEnding = today.getDay() === 0 || today.getDay() >= FRIDAY;

  const openSearch = () => navigation.navigate('EdiblesSearch', { analytics: { source: 'foods-tab' } });
  const openScanner = () =>
    navigation.navigate('SearchStack', {
      screen: hasTestedBarcodeScan ? 'BarcodeScanScreen' : 'BarcodeScanIntroduction',
      flow: 'browse',
    });
  const profile = {
    iconName: 'ProfileSimple',
    accessibilityLabel: t('foods.profile'),
    onPress: openProfile,
  } as const;

  return (
    <DSScreen
      backgroundColor="surfaceSecondary"
      headerBackgroundColor="surfacePrimary"
      horizontalPadding={false}
      onScroll={scrollHandler}
      stickyHeader={
        <DSTopNavigation
          colorVariant="white"
          title={t('foods.title')}
          scrollY={scrollY}
          rightItems={buildTopNavigationRoundButtonItems(
            [profile],
            [
              { iconName: 'Search', accessibilityLabel: t('foods.search'), onPress: openSearch },
              { iconName: 'Scan', accessibilityLabel: t('foods.scan'), onPress: openScanner },
              profile,
            ],
          )}
        />
      }
    >
      <View style={DSScreenColumn}>
        <View style={styles.search}>
          <DSTextField
            disabled
            variant="secondary"
            textInputLeftIcon="Search"
            placeholder={t('foods.search-bar')}
            onPress={openSearch}
            rightIconButton={{
              iconName: 'Scan',
              variant: 'quinary',
              size: 'xl',
              accessibilityLabel: t('foods.scan'),
              onPress: openScanner,
            }}
          />
        </View>
        <PlanningEntryPointAnnouncement />
        {isWeekEnding ? <PlanningNextPlanCard today={today} /> : null}
        <MyFavourites source="foods-tab" />
        <RecipeRailGroup />
        <View style={styles.categories}>
          <MealBrowse />
          <FoodBrowse />
        </View>
      </View>
    </DSScreen>
  );
}

const styles = StyleSheet.create({
  categories: { gap: DSGrid[16] },
  search: { backgroundColor: DSColors.surfacePrimary, padding: DSGrid[16] },
});
