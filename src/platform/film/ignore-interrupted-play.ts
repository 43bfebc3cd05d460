/** Does nothing: phones report no error if a film is closed before it starts. */
export function ignoreInterruptedPlay() {}
