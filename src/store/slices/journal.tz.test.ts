import type { ParticipantEvent } from '~/domain/test-programme/participant-events';

import {
  addToDayScores,
  clearInvalidDayScores,
  journalDateSelected,
  journalSlice,
  ParticipantEventSelectors,
  saveDayPrediction,
  selectDayPredictionByDate,
  selectDayPredictionForViewingDate,
  selectDayScoreForViewingDate,
  selectIsJournalViewingDateToday,
  selectJournalDateAsDate,
  selectJournalViewingDate,
  selectMealScores,
  setAllParticipantEvents,
  setJournalMealScores,
  setOpenMealPickerModal,
  setParticipantEvents,
  updateViewingDate,
  type JournalState,
} from './journal';

type Action = Parameters<typeof journalSlice.reducer>[1];

const run = (...actions: Action[]) => ({
  journal: actions.reduce(journalSlice.reducer, journalSlice.getInitialState()),
});

// The clocks change on 9 March and 2 November in Los Angeles, and on 30 March in London.
const days = [
  [2025, 3, 4],
  [2025, 3, 9],
  [2025, 3, 10],
  [2025, 3, 30],
  [2025, 11, 2],
] as const;

it.each(days)('stores %i-%i-%i under its own date, even in its last minute', (year, month, day) => {
  const key = [year, month, day].map((part) => String(part).padStart(2, '0')).join('-');
  const [first, last] = [new Date(year, month - 1, day), new Date(year, month - 1, day, 23, 59)];
  const state = run(updateViewingDate(last), saveDayPrediction({ date: last, prediction: { score: 70 } }));

  expect(Object.keys(state.journal.dayScores)).toEqual([key]);
  expect(selectJournalViewingDate(state)).toEqual(first);
  expect(selectDayPredictionForViewingDate(state)).toEqual({ score: 70 });
  expect(selectDayPredictionByDate(state, new Date(year, month - 1, day - 1))).toBeUndefined();
  const userProfile = { kivScore: { [key]: { date: key, day_score: 61 } } };
  expect(selectDayScoreForViewingDate({ ...state, userProfile })).toBe(61);
  expect(selectJournalDateAsDate(run(journalDateSelected(key)))).toEqual(first);
});

it('starts with today, and the week strip returns to the day in view when that changes', () => {
  const state = run();
  expect(selectIsJournalViewingDateToday(state)).toBe(true);
  expect(selectJournalDateAsDate(state)).toEqual(selectJournalViewingDate(state));
  const moved = run(journalDateSelected('2025-02-01'), updateViewingDate(new Date(2025, 2, 9)));
  expect(selectJournalDateAsDate(moved)).toEqual(new Date(2025, 2, 9));
  expect(selectDayPredictionForViewingDate(state)).toBeNull();
});

it('removes the scores of days with an unreadable date', () => {
  const dayScores = { '2025-03-04': null, '2025-03-04T10:00:00Z': null, 'Tue Mar 04 2025': null };
  const { journal } = run(addToDayScores([]));
  const cleared = journalSlice.reducer({ ...journal, dayScores }, clearInvalidDayScores());
  expect(Object.keys(cleared.dayScores)).toEqual(['2025-03-04', '2025-03-04T10:00:00Z']);
});

describe('with thousands of events and meals', () => {
  const event = (index: number): ParticipantEvent => ({
    id: `event-${index}`,
    event_type: 'LEARN_BEYOND_FOOD',
    level: 0,
    measured_at: '2025-03-04T10:00:00.000Z',
    measured_at_tz: 'UTC',
    test_configuration_id: null,
    created_at: new Date(Date.UTC(2025, 0, 1, 0, index)).toISOString(),
  });
  const shuffled = Array.from({ length: 5000 }, (_, index) => event((index * 7) % 5000));
  const meals = [{ id: '9' }, { id: '10' }, { id: 'none' }];
  const scored = ['9', '10'].map((id) => setJournalMealScores({ id, score: Number(id) }));
  const state = run(setAllParticipantEvents(shuffled), ...scored);

  it('lists events newest first', () => {
    const added = journalSlice.reducer(state.journal, setParticipantEvents([event(6000)]));
    const [newest, next] = ParticipantEventSelectors.selectIds({ journal: added });
    expect([newest, next]).toEqual(['event-6000', 'event-4999']);
  });

  it('calculates selectors again only if their data has changed', () => {
    const read = (journal: JournalState) => [
      selectJournalViewingDate({ journal }),
      selectMealScores({ journal }, meals),
      ParticipantEventSelectors.selectAll({ journal }),
    ];
    const before = read(state.journal);
    expect(before[1]).toEqual([
      { id: '9', score: 9 },
      { id: '10', score: 10 },
    ]);
    selectJournalViewingDate.resetRecomputations();
    selectMealScores.resetRecomputations();

    const unrelated = journalSlice.reducer(state.journal, setOpenMealPickerModal(true));
    read(unrelated).forEach((value, index) => expect(value).toBe(before[index]));
    expect([selectJournalViewingDate.recomputations(), selectMealScores.recomputations()]).toEqual([0, 0]);

    read(journalSlice.reducer(unrelated, setJournalMealScores({ id: 'none', score: 1 })));
    expect([selectJournalViewingDate.recomputations(), selectMealScores.recomputations()]).toEqual([0, 1]);
  });
});
