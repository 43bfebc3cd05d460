import soundwave from 'assets/images/companion/soundwave.png';
import {
  DSBorderRadius,
  DSButton,
  DSColors,
  DSGrid,
  DSImage,
  DSText,
  DSTextBlock,
  Touchable,
} from 'design-system';
import { LinearGradient } from 'design-system/blocks/utils/LinearGradient';
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { formatVideotime } from '~/domain/texts/video-time';
import { settings } from '~/platform/settings';
import type { CompanionPodcast } from '~/services/companion-tab/payload';
import { companionListItemDimensions } from '~/shared/companion/layout';
import '~/translations/en/companion';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { useCompanionComponent } from '../list/component-context';

interface Props {
  podcast: CompanionPodcast;
  /** Starts at 0. */
  index: number;
  backgroundColor: string;
}

/** Shows a podcast episode and its expert. */
export const CompanionPodcastSnippetCard = memo(function CompanionPodcastSnippetCard({
  podcast,
  index,
  backgroundColor,
}: Props) {
  const navigation = useAppNavigation();
  const { id, title, duration, expert } = podcast;
  const { companionComponent, handleCompanionComponentContentTapped } = useCompanionComponent();
  const press = (location: string) => () => {
    handleCompanionComponentContentTapped(
      {
        contentId: id,
        contentIndex: index,
        contentTitle: title,
        contentTimeSeconds: duration,
        extra: { expert_name: expert.name },
      },
      location,
    );
    const { name: componentName } = companionComponent;
    navigation.navigate('CompanionFullScreenPodcasts', { initialIndex: index, componentName });
  };
  return (
    <Touchable accessible={false} onPress={press('content')} style={styles.card}>
      <LinearGradient
        colors={[`${DSColors.surfaceQuinary} 40%`, backgroundColor]}
        towards="135deg"
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.texts}>
        <DSTextBlock size="L" title={title} titleNumberOfLines={3} body={expert.callout} />
      </View>
      <View style={styles.lower}>
        <CompanionPodcastExpertThumbnail thumbnailUrl={expert.thumbnailUrl} />
        <DSImage source={soundwave} resizeMode="contain" style={styles.soundwave} />
        <View style={styles.foot}>
          <DSText typography="p3Light">{formatVideotime(duration, true)}</DSText>
          <DSButton
            variant="quaternary"
            size="m"
            shouldFitContainer={false}
            iconName="Play"
            iconPosition="right"
            text={t('companion.podcasts.cta')}
            accessibilityLabel={`${t('companion.podcasts.cta')}: ${title}`}
            onPress={press('CTA')}
          />
        </View>
      </View>
    </Touchable>
  );
});

const fallbacks = [1, 2].map((place) => `${settings.cmsHost}/assets/10000/podcast-expert-${place}.webp`);

function CompanionPodcastExpertThumbnail({ thumbnailUrl }: { thumbnailUrl?: string }) {
  const [fallback] = useState(() => fallbacks[Math.floor(Math.random() * fallbacks.length)]);
  return <DSImage source={{ uri: thumbnailUrl ?? fallback }} style={StyleSheet.absoluteFill} />;
}

const styles = StyleSheet.create({
  card: {
    backgroundColor: DSColors.surfaceQuinary,
    borderRadius: DSBorderRadius[12],
    flexGrow: 1,
    justifyContent: 'space-between',
    overflow: 'hidden',
    width: companionListItemDimensions.width,
  },
  texts: { padding: DSGrid[16] },
  lower: { height: 200 },
  soundwave: { height: 82, marginHorizontal: DSGrid[16], width: '70%' },
  foot: {
    alignItems: 'flex-start',
    bottom: DSGrid[16],
    gap: DSGrid[8],
    left: DSGrid[16],
    position: 'absolute',
  },
});
