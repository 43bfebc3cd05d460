import { DSButton, DSColors, DSGrid, DSImage, DSRoundButton, DSRow, DSText, Touchable } from 'design-system';
import type { ScrollOffset } from 'design-system/blocks/screen/scroll-offset';
import { LinearGradient } from 'design-system/blocks/utils/LinearGradient';
import { Animated, StyleSheet, View } from 'react-native';

import type { CommunityGroup } from '~/services/social-gateway/types';
import '~/translations/en/community';
import { t } from '~/translations/i18n';

interface ImageProps {
  image?: string;
  scrollY: ScrollOffset;
  size: number;
}

/** The club's picture. It moves up more slowly than the list over it, and fades out. */
export function CommunityGroupScreenHeaderAnimatedImage({ image, scrollY, size }: ImageProps) {
  const translateY = scrollY.interpolate({
    inputRange: [0, size],
    outputRange: [0, -size / 10],
    extrapolateLeft: 'clamp',
  });
  const opacity = scrollY.interpolate({
    inputRange: [0, size / 2, size / 1.5],
    outputRange: [1, 0.8, 0],
    extrapolate: 'clamp',
  });
  return (
    <Animated.View style={[styles.image, { height: size, transform: [{ translateY }] }]}>
      <Animated.View style={[StyleSheet.absoluteFill, { opacity }]}>
        <DSImage source={{ uri: image }} accessible={false} style={styles.picture} />
        <LinearGradient colors={VEIL} towards="right" style={StyleSheet.absoluteFill} />
      </Animated.View>
    </Animated.View>
  );
}

/**
 * Lightens the left side, so that the dark text there can be read. The pictures show their food in the upper
 * right corner.
 */
const VEIL = ['rgba(255, 255, 255, 0.92)', 'rgba(255, 255, 255, 0.92) 40%', 'rgba(255, 255, 255, 0)'];

interface TextProps {
  group: CommunityGroup;
  scrollY: ScrollOffset;
  imageSize: number;
  onJoinPress: () => void;
}

export function CommunityGroupScreenHeroText({ group, scrollY, imageSize: size, onJoinPress }: TextProps) {
  const opacity = scrollY.interpolate({
    inputRange: [0, size / 4, size / 3, size / 2],
    outputRange: [1, 0.5, 0.2, 0],
    extrapolate: 'clamp',
  });
  return (
    <Animated.View style={[styles.texts, { opacity }]}>
      <DSText typography="p3Regular" style={styles.members}>
        {t('community.group.members', { count: group.number_of_members })}
      </DSText>
      <DSText typography="lotaH2Regular" accessibilityRole="header">
        {group.display_name}
      </DSText>
      <DSText typography="lotaH6Light">{group.description}</DSText>
      {group.has_joined ? null : (
        <View style={styles.join}>
          <DSButton
            variant="primary"
            size="xl"
            iconName="Heart"
            iconPosition="left"
            text={t('community.group.join-button-cta')}
            onPress={onJoinPress}
          />
        </View>
      )}
    </Animated.View>
  );
}

export const CommunityGroupAddPost = ({ onPress }: { onPress: () => void }) => (
  <Touchable
    accessibilityRole="button"
    accessibilityLabel={t('community.group.add-post-button.accessibility-label')}
    accessibilityHint={t('community.group.add-post-button.accessibility-hint')}
    onPress={onPress}
  >
    <DSRow style={styles.addPost}>
      <View style={styles.addPostTexts}>
        <DSText typography="p2Regular">{t('community.group.you')}</DSText>
        <DSText typography="p2Light" color="textTertiary">
          {t('community.group.add-post-button.placeholder')}
        </DSText>
      </View>
      <DSRoundButton variant="primary" size="xxl" iconName="Plus" accessible={false} onPress={onPress} />
    </DSRow>
  </Touchable>
);

const styles = StyleSheet.create({
  addPost: { alignItems: 'center', backgroundColor: DSColors.surfacePrimary, padding: DSGrid[16] },
  addPostTexts: { flex: 1 },
  image: { backgroundColor: DSColors.surfacePrimary, left: 0, position: 'absolute', right: 0, top: 0 },
  join: { marginTop: DSGrid[16] },
  members: { textTransform: 'uppercase' },
  picture: { height: '100%', width: '100%' },
  texts: { gap: DSGrid[4], padding: DSGrid[16] },
});
