import character from 'assets/images/core-loop/level-up-screen-character.png';
import star from 'assets/images/core-loop/reward-star.svg';
import { DSGrid, DSImage, DSText, Moving } from 'design-system';
import type { Motion } from 'design-system/motion/motion';
import { spring } from 'design-system/motion/spring';
import { StyleSheet, View } from 'react-native';

const STIFF = 150;
const STAR_SIZE = 128;
const CHARACTER_SIZE = 300;
const FLIP_AFTER_MS = 1100;

const growFrom = (smallest: number, size: number): Motion => ({
  opacity: [0, { to: 1, lasts: 600 }],
  scale: spring(smallest / size, 1, STIFF),
});
const flip: Motion = { turn: [0, { to: 180, lasts: 1000 }] };
const fadeOut: Motion = { opacity: [1, { to: 0, lasts: 300 }] };
const fadeIn: Motion = { opacity: [0, { to: 1, lasts: 300 }] };

interface Props {
  previousLevel?: number;
  currentLevel?: number;
}

/** A star that flips over and shows the new level. */
export const LevelUpStar = ({ previousLevel, currentLevel }: Props) => (
  <View style={styles.box}>
    <Moving motion={growFrom(20, CHARACTER_SIZE)} delay={500} style={styles.character}>
      <DSImage source={character} resizeMode="contain" style={StyleSheet.absoluteFill} />
    </Moving>
    <Moving motion={growFrom(20, STAR_SIZE)} style={styles.star}>
      <Moving motion={flip} delay={FLIP_AFTER_MS} style={StyleSheet.absoluteFill}>
        <DSImage source={star} resizeMode="contain" style={StyleSheet.absoluteFill} />
      </Moving>
    </Moving>
    <Moving motion={fadeOut} delay={FLIP_AFTER_MS} aria-hidden style={styles.level}>
      <DSText typography="lotaH3Regular" allowFontScaling={false}>
        {previousLevel}
      </DSText>
    </Moving>
    <Moving motion={fadeIn} delay={1800} style={styles.level}>
      <DSText typography="lotaH3Regular" allowFontScaling={false}>
        {currentLevel}
      </DSText>
    </Moving>
  </View>
);

const styles = StyleSheet.create({
  // Shrinks on low screens to make room for the texts. The character's head is then cut off.
  box: { alignItems: 'center', flexShrink: 1, height: 340, width: CHARACTER_SIZE },
  character: { bottom: DSGrid[20], height: CHARACTER_SIZE, position: 'absolute', width: CHARACTER_SIZE },
  level: { bottom: DSGrid[40] + DSGrid[2], position: 'absolute' },
  star: { bottom: 0, height: STAR_SIZE, position: 'absolute', width: STAR_SIZE },
});
