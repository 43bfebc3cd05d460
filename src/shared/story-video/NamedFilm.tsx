import type { VideoPlayer } from 'expo-video';
import { StyleSheet, View } from 'react-native';

import { Film } from '~/platform/film/Film';
import '~/translations/en/design-system';
import { t } from '~/translations/i18n';

interface Props {
  player: VideoPlayer;
  name?: string;
}

/** A film that fills a page. Screen readers read its name. */
export const NamedFilm = ({ player, name = t('design-system.story-video-page.film') }: Props) => (
  <View accessibilityRole="header" accessibilityLabel={name} style={styles.film}>
    <Film isFullScreen player={player} style={styles.film} />
  </View>
);

const styles = StyleSheet.create({ film: { height: '100%', width: '100%' } });
