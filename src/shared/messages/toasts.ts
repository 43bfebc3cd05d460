import type { FunctionComponent } from 'react';

import { createWatchedValue } from '~/platform/watched-value/watched-value';

/**
 * What each kind of toast is given. A feature adds its own beside its toast:
 * `declare module '~/shared/messages/toasts' { interface ToastInputs { ChallengeProgress: { … } } }`
 */
export interface ToastInputs {
  error: { text1: string; text2?: string };
}

/** How each kind is drawn. */
export type ToastConfig = { readonly [Type in keyof ToastInputs]: FunctionComponent<ToastInputs[Type]> };

type ToastRequest = {
  [Type in keyof ToastInputs]: {
    type: Type;
    props: ToastInputs[Type];
    /** Points from the top of the screen. */
    topOffset?: number;
    /** Milliseconds until it leaves. */
    visibilityTime?: number;
  };
}[keyof ToastInputs];

export type ShownToast = ToastRequest & { id: number };

let lastId = 0;
const shown = createWatchedValue<ShownToast | undefined>(undefined);

/** Shows a toast with a look of its own at the top of the screen, in place of the one that shows. */
export function showToastCard(toast: ToastRequest) {
  lastId += 1;
  shown.set({ ...toast, id: lastId });
}

export const hideToast = () => shown.set(undefined);

/** Forgets a toast that has left, unless another has taken its place. */
export function resetToastState(id: number) {
  if (shown.get()?.id === id) hideToast();
}

export const useShownToast = shown.useValue;
