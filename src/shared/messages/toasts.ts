import type { FunctionComponent } from 'react';

import { createWatchedValue } from '~/platform/watched-value/watched-value';

/**
 * Props of each type of toast. A feature declares its own type beside its toast:
 * `declare module '~/shared/messages/toasts' { interface ToastInputs { ChallengeProgress: { … } } }`
 */
export interface ToastInputs {
  error: { text1: string; text2?: string };
}

/** The component for each type of toast. */
export type ToastConfig = { readonly [Type in keyof ToastInputs]: FunctionComponent<ToastInputs[Type]> };

type ToastRequest = {
  [Type in keyof ToastInputs]: {
    type: Type;
    props: ToastInputs[Type];
    /** Distance from the top of the screen, in points. */
    topOffset?: number;
    /** Milliseconds until the toast disappears. */
    visibilityTime?: number;
  };
}[keyof ToastInputs];

export type ShownToast = ToastRequest & { id: number };

let lastId = 0;
const shown = createWatchedValue<ShownToast | undefined>(undefined);

/** Shows a toast with its own design at the top of the screen. Replaces the current one. */
export function showToastCard(toast: ToastRequest) {
  lastId += 1;
  shown.set({ ...toast, id: lastId });
}

export const hideToast = () => shown.set(undefined);

/** Removes a toast that has disappeared, unless another one has replaced it. */
export function resetToastState(id: number) {
  if (shown.get()?.id === id) hideToast();
}

export const useShownToast = shown.useValue;
