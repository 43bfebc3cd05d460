import { DSGrid, DSScreen, DSText, DSTopNavigation } from 'design-system';
import { ButtonRow } from 'design-system/blocks/buttons/ButtonRow';
import { StyleSheet, View } from 'react-native';

import { useSetMealDetails } from './use-set-meal-details';
import '~/translations/en/set-meals';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

/** Asks the member to try and finish the set meal. */
export function SetMealQuantityWarningScreen() {
  const navigation = useAppNavigation();
  const texts = useSetMealDetails().isCookiesSetMeal ? 'set-meals.cookies' : 'set-meals';
  return (
    <DSScreen
      stickyHeader={<DSTopNavigation colorVariant="white" back={navigation.goBack} />}
      stickyFooter={
        <ButtonRow
          gap={DSGrid[12]}
          buttons={[
            {
              variant: 'primary',
              size: 'xl',
              text: t('set-meals.cookies.button-1'),
              onPress: () => navigation.push('SetMealQuantitySelection'),
            },
            {
              variant: 'primary',
              size: 'xl',
              text: t('set-meals.cookies.button-2'),
              onPress: navigation.goBack,
            },
          ]}
        />
      }
    >
      <View style={styles.texts}>
        <DSText typography="p2Light" textAlign="center">
          {t('set-meals.warning')}
        </DSText>
        <DSText typography="lotaH5Regular" textAlign="center" accessibilityRole="header">
          {t(`${texts}.warning-title`)}
        </DSText>
        <DSText typography="p2Light" color="textSecondary" textAlign="center">
          {t(`${texts}.warning-body`)}
        </DSText>
      </View>
    </DSScreen>
  );
}

const styles = StyleSheet.create({
  texts: { flexGrow: 1, gap: DSGrid[16], justifyContent: 'center', paddingBottom: DSGrid[40] },
});
