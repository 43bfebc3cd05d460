import type { VideoPlayer } from 'expo-video';
import { Platform } from 'react-native';

/**
 * Jumps to a position in the film. Safari never plays a film that is moved before it has loaded, so there the
 * jump waits until then.
 */
export function moveFilm(player: VideoPlayer, seconds: number) {
  const isSafari = Platform.OS === 'web' && navigator.vendor.startsWith('Apple');
  if (!isSafari || player.duration || seconds === 0) {
    player.currentTime = seconds;
    return;
  }
  const waiting = player.addListener('statusChange', ({ status }) => {
    if (status !== 'readyToPlay') return;
    waiting.remove();
    player.currentTime = seconds;
  });
}
