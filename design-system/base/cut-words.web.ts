import type { onCutWord as onCutWordOfPhone } from './cut-words';

const WORDS = /[\p{L}\p{N}]+/gu;

/** Whether the longest word of a text is split between two lines. */
function isCut(text: Text): boolean {
  const [longest] = [...text.data.matchAll(WORDS)].sort(([one], [other]) => other.length - one.length);
  if (!longest) return false;
  const word = document.createRange();
  word.setStart(text, longest.index);
  word.setEnd(text, longest.index + longest[0].length);
  return new Set([...word.getClientRects()].map(({ top }) => top)).size > 1;
}

/** Browsers don't report the lines of a text. So this checks the position of the longest word. */
export const onCutWord: typeof onCutWordOfPhone = (onCut, { onLayout }) => ({
  onLayout: (event) => {
    onLayout?.(event);
    const { target } = event.nativeEvent as unknown as { target: Node };
    const texts = document.createTreeWalker(target, NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) if (isCut(texts.currentNode as Text)) return onCut();
  },
});
