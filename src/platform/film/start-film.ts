import type { VideoPlayer } from 'expo-video';

import { ignoreInterruptedPlay } from './ignore-interrupted-play';

/** A film that couldn't be loaded is asked for once more. */
export function startFilm(player: VideoPlayer, address: string | null) {
  ignoreInterruptedPlay();
  if (player.status === 'error') player.replace(address);
  player.play();
}
