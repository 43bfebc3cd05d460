import type { VideoPlayer } from 'expo-video';

import { ignoreInterruptedPlay } from './ignore-interrupted-play';
import { moveFilm } from './move-film';

/** Plays the film. If it failed to load, loads it again first and continues from the same position. */
export function startFilm(player: VideoPlayer, address: string | null) {
  ignoreInterruptedPlay();
  if (player.status === 'error') {
    const { currentTime } = player;
    player.replace(address);
    moveFilm(player, currentTime);
  }
  player.play();
}
