import type { VideoPlayer } from 'expo-video';

import { ignoreInterruptedPlay } from './ignore-interrupted-play';
import { moveFilm } from './move-film';

/** A film that couldn't be loaded is asked for once more, and goes on from where it was. */
export function startFilm(player: VideoPlayer, address: string | null) {
  ignoreInterruptedPlay();
  if (player.status === 'error') {
    const { currentTime } = player;
    player.replace(address);
    moveFilm(player, currentTime);
  }
  player.play();
}
