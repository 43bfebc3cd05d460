import { fireEvent, screen, waitFor } from '@testing-library/react';

import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';

// For tests of the pagers, which also render the pages next to the current one.

const track = jest.spyOn(freemiumAnalyticsService, 'track');

/** Returns the analytics events since the last call. */
export function takeEvents() {
  const events = track.mock.calls.flat();
  track.mockClear();
  return events;
}

export function isInReach(element: HTMLElement | null): boolean {
  return !element || (!element.inert && isInReach(element.parentElement));
}

/** Returns the control with this label on the current page. */
export const control = (label: string) => screen.getAllByLabelText(label).find(isInReach);

export const press = (label: string) => fireEvent.click(control(label)!);

export function readProgress() {
  const bar = document.querySelector('[role=progressbar]')!;
  return `${bar.getAttribute('aria-valuenow')} of ${bar.getAttribute('aria-valuemax')}`;
}

/** Presses one button on each page, and waits for the next page. */
export async function turnPages(...labels: string[]) {
  for (const label of labels) {
    const before = readProgress();
    press(label);
    await waitFor(() => expect(readProgress()).not.toBe(before));
  }
}
