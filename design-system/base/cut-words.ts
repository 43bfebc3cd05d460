import type { TextProps } from 'react-native';

const ENDS_IN_WORD = /[\p{L}\p{N}]$/u;
const BEGINS_IN_WORD = /^[\p{L}\p{N}]/u;

/** What to give a text so that it calls back when a word goes on in the next line. */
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
