import type { TextProps } from 'react-native';

const ENDS_IN_WORD = /[\p{L}\p{N}]$/u;
const BEGINS_IN_WORD = /^[\p{L}\p{N}]/u;

/** Returns props for a text. They call `onCut` when a word is split between two lines. */
export const onCutWord = (
  onCut: () => void,
  { onTextLayout }: TextProps,
): Pick<TextProps, 'onLayout' | 'onTextLayout'> => ({
  onTextLayout: (event) => {
    onTextLayout?.(event);
    const texts = event.nativeEvent.lines.map(({ text }) => text);
    if (texts.some((text, line) => ENDS_IN_WORD.test(text) && BEGINS_IN_WORD.test(texts[line + 1] ?? ''))) {
      onCut();
    }
  },
});
