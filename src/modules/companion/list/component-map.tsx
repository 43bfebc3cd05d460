import type { FunctionComponent } from 'react';

import { CompanionAcademyArticles } from '../articles/CompanionAcademyArticles';
import { CompanionCommunityGroupsBanner, CompanionPlenta } from '../cards/banners';
import { CompanionBloodSugarExperiments } from '../cards/CompanionBloodSugarExperiments';
import { CompanionDayScore } from '../cards/CompanionDayScore';
import { CompanionFoundationsNotStarted } from '../programs/CompanionFoundationsNotStarted';
import { CompanionLessons } from '../cards/CompanionLessons';
import { CompanionProgramStarted } from '../programs/CompanionProgramStarted';
import { CompanionProgramNotStartedCard } from '../programs/ProgramIntroductionCard';
import { CompanionSurveyOrReferral } from '../cards/CompanionSurveyOrReferral';
import { CompanionTask } from '../cards/CompanionTask';
import {
  CompanionAllResultsReady,
  CompanionMetabolicResultsReady,
  CompanionMicrobiomeResultsReady,
  CompanionRetestAnnouncement,
} from '../cards/results-ready';
import type { ComponentType, ContentType } from '../companion-events';
import { CompanionPodcasts } from '../podcasts/CompanionPodcasts';
import {
  CompanionBreakfastRecipes,
  CompanionGutBoostersRecipes,
  CompanionHighFibreRecipes,
  CompanionHighProteinRecipes,
  CompanionPersonalisedRecipes,
} from '../recipes/recipe-rails';
import { CompanionInstagramRecipes } from '../videos/CompanionInstagramRecipes';

interface Entry {
  component: FunctionComponent;
  componentType: ComponentType;
  contentType?: ContentType;
}

const card = (component: FunctionComponent): Entry => ({ component, componentType: 'card' });
const rail = (contentType: ContentType, component: FunctionComponent): Entry => ({
  component,
  componentType: 'rail',
  contentType,
});

/** Always fails. The service can send it to test that the tab survives a broken component. */
function ThrowComponent(): never {
  throw new Error('This component always fails');
}

/** The components that the service can send, by name. To add one, create a file and add a line here. */
export const companionListComponentsMap: Readonly<Record<string, Entry>> = {
  ACADEMY_ARTICLES: rail('ARTICLE', CompanionAcademyArticles),
  BLOOD_SUGAR_EXPERIMENTS: rail('STRUCTURED_CONTENT', CompanionBloodSugarExperiments),
  BREAKFAST_RECIPES: rail('RECIPE', CompanionBreakfastRecipes),
  COMMUNITY_GROUPS_BANNER: card(CompanionCommunityGroupsBanner),
  DAY_SCORE: card(CompanionDayScore),
  ERROR: { component: ThrowComponent, componentType: 'rail' },
  GUT_HEALTH_PROGRAM_NOT_STARTED_V2: card(CompanionProgramNotStartedCard),
  GUT_HEALTH_PROGRAM_STARTED: card(CompanionProgramStarted),
  HIGH_FIBER_RECIPES: rail('RECIPE', CompanionHighFibreRecipes),
  HIGH_GUT_BOOSTER_RECIPES: rail('RECIPE', CompanionGutBoostersRecipes),
  HIGH_PROTEIN_RECIPES: rail('RECIPE', CompanionHighProteinRecipes),
  LESSONS: rail('STRUCTURED_CONTENT', CompanionLessons),
  METABOLIC_RESULTS_READY: card(CompanionMetabolicResultsReady),
  MICROBIOME_RESULTS_READY: card(CompanionMicrobiomeResultsReady),
  PERSONALISED_RECIPES: rail('RECIPE', CompanionPersonalisedRecipes),
  RECIPE_VIDEOS: rail('RECIPE', CompanionInstagramRecipes),
  REFER_FRIENDS: card(CompanionSurveyOrReferral),
  RESULTS_READY: card(CompanionAllResultsReady),
  RETESTING_KIT_IN_TRANSIT: card(CompanionRetestAnnouncement),
  TASK: { component: CompanionTask, componentType: 'vertical_list' },
  KIV_PODCASTS: rail('PODCAST', CompanionPodcasts),
  KIV_FOUNDATIONS_PROGRAM_NOT_STARTED: card(CompanionFoundationsNotStarted),
  KIV_FOUNDATIONS_PROGRAM_STARTED: card(CompanionProgramStarted),
  PLENTA_BANNER: card(CompanionPlenta),
};

export const isKnownComponent = (name: string) => name in companionListComponentsMap;
