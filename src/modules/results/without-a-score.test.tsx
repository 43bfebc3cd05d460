import { act, screen } from '@testing-library/react';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { deleteParticipantEvent, getParticipantEvents } from '~/services/journal/participant-event-thunks';
import { userTestResultsEndpoints } from '~/services/user-test-results/endpoints';

import { FactorInfoScreen } from './factors/FactorInfoScreen';
import { ResultsPlaybackVideoScreen } from './films/ResultsPlaybackVideoScreen';
import { BloodSugarPlaybackCarouselScreen } from './stories/story-screens';

const RESULTS = 'usertestresults-service';

async function openBloodSugarStory(member: string, fault?: string, path = RESULTS) {
  const { store, control } = await startBackend(member);
  if (fault) await control({ fault, path });
  await openScreen({ store, name: 'BloodSugarPlaybackCarousel', screen: BloodSugarPlaybackCarouselScreen });
}

test.each([
  ['results that haven’t arrived', 'wanda', undefined, 'Coming soon'],
  ['results that fail to load', 'rosa', '500', 'We couldn’t load your results. Please try again later.'],
])('the story gives no verdict for %s', async (_, member, fault, text) => {
  await openBloodSugarStory(member, fault);
  await screen.findAllByText(text);
  expect(screen.queryByText('What does this mean?')).toBeNull();
});

test('the story gives a verdict for a score', async () => {
  await openBloodSugarStory('rosa');
  await screen.findByText('What does this mean?');
});

test('if the member’s answers fail to load, the story shows the score and doesn’t call the answers missing', async () => {
  await openBloodSugarStory('rosa', '500', '/assessment/mapped');
  await screen.findByText('What does this mean?');
  await screen.findAllByText('Try again');
  expect(screen.queryByText('Other areas')).toBeNull();
});

test('if the diet score fails to load, the story doesn’t call it missing', async () => {
  await openBloodSugarStory('rosa', '500', 'ffq-diet-score');
  await screen.findByLabelText(/^Sleep: /);
  expect(screen.queryByLabelText(/^Diet quality/)).toBeNull();
});

test('blood results announce gut results only if a gut sample was sent', async () => {
  const { store, control } = await startBackend('rosa');
  await control({ member: 'rosa', study_day: 14 });
  const { results } = await store.dispatch(getParticipantEvents()).unwrap();
  await openScreen({ store, name: 'BloodSugarPlaybackCarousel', screen: BloodSugarPlaybackCarouselScreen });
  await screen.findByText('Results pending');
  const sent = results.find(({ event_type }) => event_type === ParticipantEventKey.TaskReturnStoolSample)!;
  await act(() => store.dispatch(deleteParticipantEvent(sent.id)));
  expect(screen.queryByText('Results pending')).toBeNull();
});

const openFactor = (store: Awaited<ReturnType<typeof startBackend>>['store'], factor: string) =>
  openScreen({
    store,
    name: 'FactorInfo',
    screen: FactorInfoScreen,
    params: { factor, playbackModule: 'bloodSugar' },
  });

test('blood results are explained by the gut score of the same test, even after a retest', async () => {
  const { store } = await startBackend('hanna');
  const { getTestingHistory } = userTestResultsEndpoints.endpoints;
  const history = await store.dispatch(getTestingHistory.initiate({ dummyData: false })).unwrap();
  const [first, latest] = history.test_results.map(({ results }) => results.microbiome?.score?.score);
  expect(latest).not.toBe(first);
  await openFactor(store, 'gut-microbiome-health');
  await screen.findByText(new RegExp(`^Your KIV microbiome health score is ${first}`));
});

test('if the member’s answers fail to load, factor pages don’t call them missing and show everything else', async () => {
  const { store, control } = await startBackend('rosa');
  await control({ fault: '500', path: '/assessment/mapped' });
  const { unmount } = await openFactor(store, 'sleep');
  await screen.findByText('What science says');
  expect(screen.queryByText(/^(We're missing|Tell us)/)).toBeNull();
  unmount();
  await openFactor(store, 'genetics');
  await screen.findByText('What this means');
});

test('skips the film about a result that hasn’t arrived', async () => {
  const { store, control } = await startBackend('rosa');
  await control({ member: 'rosa', study_day: 20 });
  await openScreen({
    store,
    name: 'ResultsPlaybackVideo',
    screen: ResultsPlaybackVideoScreen,
    params: { videoType: 'microbiome' },
    leadsTo: ['YourGutHealth'],
  });
  await screen.findByText('YourGutHealth');
});
