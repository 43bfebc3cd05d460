import type { VideoPlayer } from 'expo-video';
import { Platform } from 'react-native';

/** Safari never plays a film that was moved before it was loaded. Others begin it at its place at once. */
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
