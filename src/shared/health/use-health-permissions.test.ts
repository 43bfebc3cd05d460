import { act, renderHook, waitFor } from '@testing-library/react';

import { healthStore } from '~/platform/health-store';

import { useHealthPermissions } from './use-health-permissions';

test('an open screen updates when a permission is granted on another one', async () => {
  const getGranted = jest.spyOn(healthStore, 'getGranted').mockResolvedValue([]);
  jest.spyOn(healthStore, 'requestAccess').mockImplementation(async () => {
    getGranted.mockResolvedValue(['Steps']);
  });
  const insights = renderHook(useHealthPermissions).result;
  const connections = renderHook(useHealthPermissions).result;
  await waitFor(() => expect(insights.current.isLoading).toBe(false));
  expect(insights.current.status).toBe(false);
  await act(() => connections.current.requestPermissions());
  expect(insights.current.status).toBe(true);
});
