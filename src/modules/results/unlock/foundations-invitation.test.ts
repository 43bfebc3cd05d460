import { shouldInviteToFoundations } from './foundations-invitation';

type Programs = Parameters<typeof shouldInviteToFoundations>[0];

const foundations = (status: Programs[number]['status']) => ({
  status,
  program: { internal_id: 'kiv_foundations' },
});
const another = (status: Programs[number]['status']) => ({ status, program: { internal_id: 'kiv_gut' } });

test('invites members to Foundations if they have no programme, or have quit it and started no other', () => {
  const cases: [Programs, boolean][] = [
    [[], true],
    [[foundations('QUIT')], true],
    [[foundations('QUIT'), another('NOT_STARTED')], true],
    [[foundations('NOT_STARTED')], false],
    [[foundations('IN_PROGRESS')], false],
    [[foundations('QUIT'), another('COMPLETED')], false],
    [[another('QUIT')], false],
  ];
  expect(cases.map(([programs]) => shouldInviteToFoundations(programs))).toEqual(
    cases.map(([, answer]) => answer),
  );
});
