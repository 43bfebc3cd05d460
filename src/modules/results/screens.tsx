import { lazyScreen } from '~/shared/navigation/lazy-screen';
import type { ScreensGroup } from '~/shared/navigation/root-stack';
import type { ModularResultsType } from '~/store/slices/results-playback';

import type { PlaybackModule } from './shared/factor-impact';

declare module '~/utils/navigation' {
  interface AppRoutes {
    Profile: undefined;
    // The parameters are missing if a link opened the screen.
    ModularResultsPlaybackOnboarding: { resultsType: ModularResultsType } | undefined;
    CelebrateResultsUnlocked: { resultsType: ModularResultsType } | undefined;
    ResultsPlaybackVideo: { videoType: 'bloodSugar' | 'bloodFat' | 'microbiome' };
    BloodSugarPlayback: undefined;
    BloodSugarPlaybackCarousel: undefined;
    BloodFatPlayback: undefined;
    BloodFatPlaybackCarousel: undefined;
    FactorInfo: { factor: string; playbackModule: PlaybackModule } | undefined;
    ResultsPlayback: undefined;
    YourGutHealth: undefined;
    YourGutHealthPlayback: undefined;
    EditSleepInfo: { editMode: 'add' | 'edit' } | undefined;
    EditExerciseInfo: { editMode: 'add' | 'edit' } | undefined;
    MicrobiomeScoreDecreasers: { entryPoint: string };
    UnderstandingYourMicrobiomeRetestResults: { entryPoint: 'profile' | 'journal' };
    UnderstandingYourDietAssessmentResults: undefined;
    YourBacteria: { entryPoint: 'good' | 'bad' };
    YourBacteriaIntro: { entryPoint: 'good' | 'bad' };
    YourResultsLoading: { type: ModularResultsType } | undefined;
    ResultsTimeline: undefined;
  }
}

const loadStories = () => {
  FactorInfoScreen.preload();
  return import('./stories/story-screens');
};
const BloodSugarPlaybackCarouselScreen = lazyScreen(
  async () => (await loadStories()).BloodSugarPlaybackCarouselScreen,
);
const BloodFatPlaybackCarouselScreen = lazyScreen(
  async () => (await loadStories()).BloodFatPlaybackCarouselScreen,
);
const YourGutHealthPlaybackScreen = lazyScreen(async () => (await loadStories()).YourGutHealthPlaybackScreen);
const YourGutHealthScreen = lazyScreen(
  async () => (await import('./gut-health/YourGutHealthScreen')).YourGutHealthScreen,
);
const ResultsPlaybackVideoScreen = lazyScreen(async () => {
  BloodSugarPlaybackCarouselScreen.preload();
  return (await import('./films/ResultsPlaybackVideoScreen')).ResultsPlaybackVideoScreen;
});
const MicrobiomeScoreDecreasersScreen = lazyScreen(
  async () => (await import('./films/MicrobiomeScoreDecreasersScreen')).MicrobiomeScoreDecreasersScreen,
);
const UnderstandingYourMicrobiomeRetestResultsScreen = lazyScreen(
  async () =>
    (await import('./films/UnderstandingYourMicrobiomeRetestResultsScreen'))
      .UnderstandingYourMicrobiomeRetestResultsScreen,
);
const YourBacteriaScreen = lazyScreen(
  async () => (await import('./bacteria/YourBacteriaScreen')).YourBacteriaScreen,
);
const YourBacteriaIntroScreen = lazyScreen(
  async () => (await import('./bacteria/YourBacteriaIntroScreen')).YourBacteriaIntroScreen,
);
const ResultsPlaybackScreen = lazyScreen(async () => {
  // Preloads the screens behind the cards, so that they open without a delay.
  for (const next of [
    BloodSugarPlaybackScreen,
    ResultsPlaybackVideoScreen,
    YourGutHealthScreen,
    UnderstandingYourDietAssessmentResultsScreen,
  ])
    next.preload();
  return (await import('./hub/ResultsPlaybackScreen')).ResultsPlaybackScreen;
});
const BloodSugarPlaybackScreen = lazyScreen(
  async () => (await import('./hub/PlaybackIntro')).BloodSugarPlaybackScreen,
);
const BloodFatPlaybackScreen = lazyScreen(
  async () => (await import('./hub/PlaybackIntro')).BloodFatPlaybackScreen,
);
const ModularResultsPlaybackOnboardingScreen = lazyScreen(async () => {
  YourResultsLoadingScreen.preload();
  return (await import('./unlock/ModularResultsPlaybackOnboardingScreen'))
    .ModularResultsPlaybackOnboardingScreen;
});
const YourResultsLoadingScreen = lazyScreen(async () => {
  for (const next of [ResultsPlaybackScreen, CelebrateResultsUnlockedScreen]) next.preload();
  return (await import('./unlock/YourResultsLoadingScreen')).YourResultsLoadingScreen;
});
const CelebrateResultsUnlockedScreen = lazyScreen(
  async () => (await import('./unlock/CelebrateResultsUnlockedScreen')).CelebrateResultsUnlockedScreen,
);
const FactorInfoScreen = lazyScreen(async () => {
  for (const next of [EditSleepInfoScreen, EditExerciseInfoScreen]) next.preload();
  return (await import('./factors/FactorInfoScreen')).FactorInfoScreen;
});
const EditSleepInfoScreen = lazyScreen(
  async () => (await import('./questions/EditSleepInfoScreen')).EditSleepInfoScreen,
);
const EditExerciseInfoScreen = lazyScreen(
  async () => (await import('./questions/EditExerciseInfoScreen')).EditExerciseInfoScreen,
);
const ResultsTimelineScreen = lazyScreen(
  async () => (await import('./timeline/ResultsTimelineScreen')).ResultsTimelineScreen,
);
const UnderstandingYourDietAssessmentResultsScreen = lazyScreen(
  async () =>
    (await import('./diet/UnderstandingYourDietAssessmentResultsScreen'))
      .UnderstandingYourDietAssessmentResultsScreen,
);

export const resultsPlaybackScreensGroup: ScreensGroup = (stack) => (
  <stack.Group>
    <stack.Screen name="Profile" component={ResultsPlaybackScreen} />
    <stack.Screen name="ResultsPlayback" component={ResultsPlaybackScreen} />
    <stack.Screen name="BloodSugarPlayback" component={BloodSugarPlaybackScreen} />
    <stack.Screen name="BloodFatPlayback" component={BloodFatPlaybackScreen} />
    <stack.Screen
      name="ModularResultsPlaybackOnboarding"
      component={ModularResultsPlaybackOnboardingScreen}
      options={{ animation: 'none' }}
    />
    <stack.Screen name="YourResultsLoading" component={YourResultsLoadingScreen} />
    <stack.Screen name="CelebrateResultsUnlocked" component={CelebrateResultsUnlockedScreen} />
    <stack.Screen name="FactorInfo" component={FactorInfoScreen} />
    <stack.Screen name="EditSleepInfo" component={EditSleepInfoScreen} />
    <stack.Screen name="EditExerciseInfo" component={EditExerciseInfoScreen} />
    <stack.Screen
      name="UnderstandingYourDietAssessmentResults"
      component={UnderstandingYourDietAssessmentResultsScreen}
    />
    <stack.Screen name="BloodSugarPlaybackCarousel" component={BloodSugarPlaybackCarouselScreen} />
    <stack.Screen name="BloodFatPlaybackCarousel" component={BloodFatPlaybackCarouselScreen} />
    <stack.Screen name="YourGutHealthPlayback" component={YourGutHealthPlaybackScreen} />
    <stack.Screen name="YourGutHealth" component={YourGutHealthScreen} />
    <stack.Screen name="ResultsPlaybackVideo" component={ResultsPlaybackVideoScreen} />
    <stack.Screen name="MicrobiomeScoreDecreasers" component={MicrobiomeScoreDecreasersScreen} />
    <stack.Screen
      name="UnderstandingYourMicrobiomeRetestResults"
      component={UnderstandingYourMicrobiomeRetestResultsScreen}
    />
    <stack.Screen name="YourBacteria" component={YourBacteriaScreen} />
    <stack.Screen name="YourBacteriaIntro" component={YourBacteriaIntroScreen} />
    <stack.Screen name="ResultsTimeline" component={ResultsTimelineScreen} />
  </stack.Group>
);
