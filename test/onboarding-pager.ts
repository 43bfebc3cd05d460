import { fireEvent, screen, waitFor } from '@testing-library/react';

import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';

// For tests of the pagers, whose neighbouring pages are drawn, too.

const track = jest.spyOn(freemiumAnalyticsService, 'track');

/** What has been reported since the last call. */
export function takeEvents() {
  const events = track.mock.calls.flat();
  track.mockClear();
  return events;
}

export function isInReach(element: HTMLElement | null): boolean {
  return !element || (!element.inert && isInReach(element.parentElement));
}

/** A control of the page in view. */
export const control = (label: string) => screen.getAllByLabelText(label).find(isInReach);

export const press = (label: string) => fireEvent.click(control(label)!);

export function readProgress() {
  const bar = document.querySelector('[role=progressbar]')!;
  return `${bar.getAttribute('aria-valuenow')} of ${bar.getAttribute('aria-valuemax')}`;
}

/** Presses one button a page. */
export async function turnPages(...labels: string[]) {
  for (const label of labels) {
    const before = readProgress();
    press(label);
    await waitFor(() => expect(readProgress()).not.toBe(before));
  }
}
