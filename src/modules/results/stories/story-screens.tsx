import { useAppNavigation } from '~/utils/navigation';

import { ResultsStory } from './ResultsStory';

export function BloodSugarPlaybackCarouselScreen() {
  const navigation = useAppNavigation();
  return <ResultsStory playbackModule="bloodSugar" onEnd={() => navigation.popTo('Profile')} />;
}

export function BloodFatPlaybackCarouselScreen() {
  const navigation = useAppNavigation();
  return <ResultsStory playbackModule="bloodFat" onEnd={() => navigation.popTo('Profile')} />;
}

/** Opened from the gut health screen, and returns there at the end. */
export function YourGutHealthPlaybackScreen() {
  const navigation = useAppNavigation();
  return <ResultsStory playbackModule="microbiome" onEnd={navigation.goBack} />;
}
