import { sampleFoodIds } from '~/domain/meal/sample-foods';

import { DrawerExpandableRow } from '../DrawerExpandableRow';
import { NavigateToScreenDrawerRow } from '../NavigateToScreenDrawerRow';

const source = 'dev_menu';
const SAMPLE_FORM = 'e298f175-90f4-4a92-8fe7-8c9bf74e1814';

export const GlobalFlows = () => (
  <DrawerExpandableRow label="Global flows">
    <NavigateToScreenDrawerRow label="Meal Planning" routeName="PlanLanding" routeParams={{ source }} />
    <NavigateToScreenDrawerRow
      label="Meal Planning Onboarding"
      routeName="OnboardingIntro"
      routeParams={{ source, stage: 0 }}
    />
    <NavigateToScreenDrawerRow
      label="Meal Planning Recipe Selection"
      routeName="SavedRecipeSelection"
      routeParams={{ source }}
    />
    <NavigateToScreenDrawerRow label="Edibles Search Example Flows" routeName="DevEdiblesSearch" />
    <NavigateToScreenDrawerRow label="NPS Surveys" routeName="DevShowSurvey" />
    <NavigateToScreenDrawerRow
      label="CouldNotScoreFood"
      routeName="SearchStack"
      routeParams={{ screen: 'CouldNotScoreFood', params: { id: sampleFoodIds.unscored } }}
    />
    <NavigateToScreenDrawerRow
      label="AddFoodToDatabase"
      routeName="SearchStack"
      routeParams={{ screen: 'AddFoodToDatabase' }}
    />
    <NavigateToScreenDrawerRow routeName="FeedbackForm" routeParams={{ typeformUrl: 'typeformUrl' }} />
    <NavigateToScreenDrawerRow routeName="AccessDenied" />
    <NavigateToScreenDrawerRow routeName="Upgrade" />
    <NavigateToScreenDrawerRow
      label="MockNativeForm"
      routeName="GenericForm"
      routeParams={{ formId: SAMPLE_FORM, formType: 'generic' }}
    />
  </DrawerExpandableRow>
);
