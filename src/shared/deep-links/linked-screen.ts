let linkedScreen: string | undefined;

/** Stores the name of the last screen that a link has opened. */
export function rememberLinkedScreen(name: string) {
  linkedScreen = name;
}

export const isLinkedScreen = (name: string) => name === linkedScreen;
