let linkedScreen: string | undefined;

/** Remembers which screen a link has named last. */
export function rememberLinkedScreen(name: string) {
  linkedScreen = name;
}

export const isLinkedScreen = (name: string) => name === linkedScreen;
