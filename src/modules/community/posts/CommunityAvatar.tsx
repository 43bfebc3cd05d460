import { DSColorPalette, DSText } from 'design-system';
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';

const { orange, brown, pink, purple, lime, teal, cream } = DSColorPalette.decorative;

const avatarColours = {
  orange: orange[200],
  brown: brown[200],
  pink: pink[200],
  purple: purple[200],
  lime: lime[200],
  teal: teal[200],
  cream: cream[300],
} as const;
type AvatarColour = keyof typeof avatarColours;

const colourNames = Object.keys(avatarColours) as AvatarColour[];

/** Returns the colour of a member's avatar. The same name always gets the same colour. */
export function getCommunityAvatarColour(name: string): AvatarColour {
  let hash = 0;
  for (let place = 0; place < name.length; place += 1) hash = (31 * hash + name.charCodeAt(place)) | 0;
  return colourNames[Math.abs(hash) % colourNames.length]!;
}

const sizes = { s: 24, m: 56, full: '100%' } as const;

interface Props {
  name: string;
  /** Shown instead of the first letter of the name. */
  image?: ImageSourcePropType;
  size?: keyof typeof sizes | number;
}

export function CommunityAvatar({ name, image, size = 's' }: Props) {
  const side = typeof size === 'number' ? size : sizes[size];
  const backgroundColor = avatarColours[getCommunityAvatarColour(name)];
  return (
    <View style={[styles.circle, { backgroundColor, height: side, width: side }]}>
      <DSText typography="p4Regular" aria-hidden>
        {[...name][0]}
      </DSText>
      {image ? <Image source={image} accessible={false} style={StyleSheet.absoluteFill} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  circle: { alignItems: 'center', borderRadius: 999, justifyContent: 'center', overflow: 'hidden' },
});
