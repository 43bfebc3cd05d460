import type { FormComponent, PickerItem } from '~/platform/bug-reports';

const feedbackTypes: PickerItem[] = [
  { key: 'bug', text: 'Bug', tag: 'bug' },
  { key: 'suggestion', text: 'Suggestion', tag: 'suggestion' },
];

/**
 * Returns the areas for a picker. `team` is the number of the team that gets the reports. Several areas can
 * have the same team.
 */
const areasOf = (edition: string, areas: readonly (readonly [text: string, team: number])[]): PickerItem[] =>
  areas.map(([text, team]) => ({ key: `${edition}-team-${team}`, text, tag: `${edition}-team-${team}` }));

const classicAreas = areasOf('classic', [
  ['Please select...', 1],
  ['Account Management', 2],
  ['Community', 3],
  ['Food & Recipe Search', 4],
  ['Food Details Page', 5],
  ['Home Tab', 5],
  ['Improve Tab', 4],
  ['Meal Logging', 4],
  ['Notifications', 2],
  ['Nutrition Info & Scoring', 6],
  ['Onboarding', 2],
  ['Programs & Challenges', 5],
  ['Testing & Results', 3],
  ['Other / Unsure', 1],
]);

const freemiumAreas = areasOf('freemium', [
  ['Please select...', 1],
  ['Account Creation & Onboarding', 2],
  ['Barcode Scanning', 3],
  ['Food Scoring', 4],
  ['Food Images', 5],
  ['Logging', 6],
  ['Homepage', 3],
  ['Learning Content', 7],
  ['Key Takeaway', 8],
  ['Photologging Results', 6],
  ['Plant Counter', 4],
  ['Recharge Score', 3],
  ['Rewards, Streaks, Levels', 3],
  ['Streak History', 2],
  ['Other / Unsure', 1],
]);

const createForm = (areas: PickerItem[]): FormComponent[] => [
  { type: 'title', key: 'title', label: 'Title', initialValue: '', isRequired: true },
  { type: 'text', key: 'description', label: 'Description', initialValue: '', isRequired: true },
  { type: 'picker', key: 'feedback_type', label: 'Feedback type', items: feedbackTypes },
  { type: 'picker', key: 'team', label: 'Domain (Please select)', items: areas },
  { type: 'attachments' },
];

export const classicReportForm = createForm(classicAreas);
export const freemiumReportForm = createForm(freemiumAreas);
