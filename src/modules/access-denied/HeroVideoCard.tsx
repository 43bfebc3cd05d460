import { DSVideoThumbnailCard } from 'design-system';

import '~/translations/en/design-system';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { heroVideoPicture } from './rejoin-pictures';

const DURATION_S = 15;

export function HeroVideoCard() {
  const navigation = useAppNavigation();
  const play = t('design-system.video-thumbnail-card.play');
  return (
    <DSVideoThumbnailCard
      source={heroVideoPicture}
      duration={DURATION_S}
      width="100%"
      leftItemProps={{ variant: 'primary', size: 's', iconName: 'Play', text: play }}
      rightItemProps={{ variant: 'outline', size: 's' }}
      accessibilityLabel={play}
      onPress={() => navigation.push('KivHeroAssemblyVideo')}
    />
  );
}
