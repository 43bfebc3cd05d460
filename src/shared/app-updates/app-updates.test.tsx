import { act, renderHook } from '@testing-library/react';
import { startBackend } from 'test/backend';

import { clearCrashReports, getCrashReports } from '~/platform/crash-reports/reports';
import { AppModalProvider, useAppModal } from '~/shared/app-modal/AppModalProvider';

import { checkForceUpdate } from './check-force-update';
import { checkForForcedOTAUpdate, checkForNativeForcedUpdate, semVerFromString } from './versions';

const mockUpdates = { isAvailable: false };
jest.mock('~/platform/updates', () => ({ isUpdateAvailable: async () => mockUpdates.isAvailable }));
jest.mock('~/utils/build-info', () => ({
  ...jest.requireActual('~/utils/build-info'),
  currentBuildDate: new Date('2026-05-01T12:00:00Z'),
}));

test.each([
  ['3.10.0', '3.9.9', true],
  ['3.12.0', '3.12', false],
  ['4', '3.99.99', true],
  ['3.12.1', '4', false],
])('a minimum version of %s forces an update from %s: %s', (minimum, installed, isForced) => {
  expect(checkForNativeForcedUpdate(semVerFromString(minimum)!, semVerFromString(installed)!)).toBe(isForced);
});

test('a build is too old only if it is from before the minimum date', () => {
  const minimum = new Date('2026-05-01T12:00:00Z');
  expect(checkForForcedOTAUpdate(minimum, new Date('2026-05-01T12:00:00Z'))).toBe(false);
  expect(checkForForcedOTAUpdate(minimum, new Date('2026-05-01T11:59:59.999Z'))).toBe(true);
  expect(checkForForcedOTAUpdate(minimum, null)).toBe(false);
});

describe('the check', () => {
  async function check(
    versions: Record<string, string>,
    { considersStore = true, hasOTAUpdate = false } = {},
  ) {
    clearCrashReports();
    mockUpdates.isAvailable = hasOTAUpdate;
    const { control } = await startBackend('frank');
    await control(versions);
    const { result } = renderHook(useAppModal, { wrapper: AppModalProvider });
    await act(() => checkForceUpdate({ considersStore }));
    return { modal: result.current.state, reports: getCrashReports().map(({ message }) => message) };
  }

  it.each([
    ['from the store', { min_native_version: '9.0.0' }, {}, 'native'],
    ['over the air', { min_update_date: '2026-05-02T00:00:00Z' }, { hasOTAUpdate: true }, 'OTA'],
  ])('forces an update %s', async (_, versions, circumstances, updateType) => {
    const { modal } = await check(versions, circumstances);
    expect(modal).toMatchObject({ type: 'FORCE_UPDATE', modalContent: { updateType } });
  });

  it.each([
    ['the store is not considered', { min_native_version: '9.0.0' }, { considersStore: false }],
    ['none is available over the air', { min_update_date: '2026-05-02T00:00:00Z' }, {}],
    ['the build is new enough', { min_update_date: '2026-04-30T00:00:00Z' }, { hasOTAUpdate: true }],
  ])('forces no update if %s', async (_, versions, circumstances) => {
    expect(await check(versions, circumstances)).toMatchObject({ modal: { isVisible: false }, reports: [] });
  });

  it('reports a version that it can’t read, and forces no update', async () => {
    const { modal, reports } = await check({ min_native_version: '3.12.0-beta' });
    expect(modal.isVisible).toBe(false);
    expect(reports).toEqual(['Issue parsing semver from version strings']);
  });
});
