import { createContext, use, useState } from 'react';
import { Text, type TextProps } from 'react-native';

import { onCutWord } from './cut-words';
import { getFontScale, useScaledTextStyle } from './font-scale';

/** What a text leaves to those within it. */
const ScaleAround = createContext<number>(Infinity);

const STEP = 0.9;

/** Text that is larger than designed, or as large as its longest word has room for. */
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
