import { createContext, use, useState } from 'react';
import { Text, type TextProps } from 'react-native';

import { onCutWord } from './cut-words';
import { getFontScale, useScaledTextStyle } from './font-scale';

/** Font scale of the surrounding `LargeText`. `Infinity` if there is none. */
const ScaleAround = createContext<number>(Infinity);

const STEP = 0.9;

/** Shows text in the member's larger font size. Shrinks it if a word doesn't fit on one line. */
export function LargeText({ style, maxFontSizeMultiplier, ...props }: TextProps) {
  const scaleAround = use(ScaleAround);
  const [fitting, setFitting] = useState(getFontScale);
  const scale = Math.min(fitting, scaleAround, maxFontSizeMultiplier || Infinity);
  const isWithinText = scaleAround !== Infinity;
  const shrink = () => setFitting(Math.max(1, scale * STEP));
  const scaling = { allowFontScaling: props.allowFontScaling, maxFontSizeMultiplier: scale };
  return (
    <ScaleAround value={scale}>
      <Text
        {...props}
        {...(!isWithinText && scale > 1 && onCutWord(shrink, props))}
        {...scaling}
        style={useScaledTextStyle(style, scaling)}
      />
    </ScaleAround>
  );
}
