/** The blocks of the programme's timeline, in their order. */
export const ContentBlock = {
  PreTest: 'pre_test',
  TestDay: 'test_day',
  OneOOne: '101',
  OneOTwo: '102',
  OneOThree: '103',
  TwoOOne: '201',
  TwoOTwo: '202',
  TwoOThree: '203',
  ThreeOOne: '301',
  ThreeOTwo: '302',
  FourOOne: '401',
  FourOTwo: '402',
  Thrive: 'thrive',
} as const;
export type ContentBlock = (typeof ContentBlock)[keyof typeof ContentBlock];

const blocks: Readonly<Record<ContentBlock, { minDays: number; inPlan: boolean }>> = {
  pre_test: { minDays: 1, inPlan: false },
  test_day: { minDays: 1, inPlan: false },
  '101': { minDays: 3, inPlan: false },
  '102': { minDays: 10, inPlan: false },
  '103': { minDays: 7, inPlan: false },
  '201': { minDays: 7, inPlan: true },
  '202': { minDays: 14, inPlan: true },
  '203': { minDays: 14, inPlan: true },
  '301': { minDays: 14, inPlan: true },
  '302': { minDays: 14, inPlan: true },
  '401': { minDays: 14, inPlan: true },
  '402': { minDays: 14, inPlan: true },
  thrive: { minDays: 1, inPlan: true },
};

/** Returns the length of a block in days. The last block of a phase also includes all later days. */
export const contentBlockMinSizeInDays = (block: ContentBlock): number => blocks[block].minDays;

export const inPlan = (block: ContentBlock): boolean => blocks[block].inPlan;

export const firstBlockInTest = () => ContentBlock.TestDay;
export const lastBlockInTest = () => ContentBlock.OneOThree;
export const firstBlockInPlan = () => ContentBlock.TwoOOne;
export const lastBlockInPlan = () => ContentBlock.Thrive;
