import { StyleSheet } from 'react-native';

import { FadingPresence } from '../../motion/FadingPresence';
import { DSText } from '../text/DSText';
import { DSColors, type ColorRole } from '../tokens/colors';
import { DSGrid } from '../tokens/spacing';
import { DSTypography } from '../tokens/typography';

interface Props {
  text: string | undefined;
  isShown: boolean;
  backgroundColor: ColorRole;
  fontScale: number;
}

/** Shows the placeholder as a small label on the border of a field, once the field contains a text. */
export function FloatingLabel({ text, isShown, backgroundColor, fontScale }: Props) {
  const top = 2 - (DSTypography.p3Light.lineHeight * fontScale) / 2;
  return (
    <FadingPresence
      isShown={isShown}
      direction="down"
      style={[styles.label, { backgroundColor: DSColors[backgroundColor], top }]}
    >
      <DSText typography="p3Light" color="textSecondary" numberOfLines={1}>
        {text}
      </DSText>
    </FadingPresence>
  );
}

const styles = StyleSheet.create({
  label: {
    left: DSGrid[12],
    maxWidth: '100%',
    paddingHorizontal: DSGrid[8],
    pointerEvents: 'none',
    position: 'absolute',
  },
});
