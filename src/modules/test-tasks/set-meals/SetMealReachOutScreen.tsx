import { DSButton, DSScreen, DSStoryInformationPage, DSTopNavigation } from 'design-system';

import { isTooLittle } from '~/domain/set-meals/set-meal-amounts';
import { openIntercomChat } from '~/shared/support/kiv-intercom';
import { useSetMealDetails, useSetMealType } from './use-set-meal-details';
import '~/translations/en/set-meals';
import { t } from '~/translations/i18n';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';

import { getSetMealPictures } from './set-meal-pictures';
import { useLogSetMeal } from './use-log-set-meal';
import { useRestOfFast } from './use-rest-of-fast';

/**
 * Logs a set meal that the member didn't finish. If they ate too little for results, opens the support chat.
 */
export function SetMealReachOutScreen() {
  const navigation = useAppNavigation();
  const { quantity } = useAppRoute<'SetMealReachOut'>().params;
  const setMealType = useSetMealType();
  const { isCookiesSetMeal } = useSetMealDetails();
  const needsHelp = isTooLittle(quantity, setMealType);
  const logSetMeal = useLogSetMeal();
  const { isOver } = useRestOfFast();
  const goOn = async () => {
    const isLogged = await logSetMeal();
    if (!navigation.isFocused()) return;
    if (!needsHelp) return navigation.push(isOver ? 'SetMealFastingInfo' : 'SetMealVideo');
    if (isLogged) navigation.popToTop();
    await openIntercomChat('set_meal_reach_out_screen');
  };

  const texts = isCookiesSetMeal ? 'set-meals.cookies' : 'set-meals';
  const title = needsHelp ? 'incomplete-cant-calculate-results' : 'incomplete-take-into-account';
  const body = needsHelp ? 'incomplete-get-in-touch' : 'incomplete-less-accurate';
  return (
    <DSScreen
      stickyHeader={<DSTopNavigation colorVariant="white" back={navigation.goBack} />}
      stickyFooter={
        <DSButton
          variant="primary"
          size="xl"
          text={t(needsHelp ? 'set-meals.contact-us' : 'set-meals.got-it')}
          onPress={goOn}
        />
      }
      scrollDisabled
    >
      <DSStoryInformationPage
        image={getSetMealPictures(isCookiesSetMeal, setMealType).tooLittle}
        miniTitle={t('set-meals.incomplete-mini-title')}
        title={t(`set-meals.${title}`)}
        body={t(`${texts}.${body}`)}
      />
    </DSScreen>
  );
}
