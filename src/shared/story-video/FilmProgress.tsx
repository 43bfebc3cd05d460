import { useEventListener } from 'expo';
import type { VideoPlayer } from 'expo-video';
import { useState } from 'react';

import { Subtitles } from './Subtitles';
import { VideoSlider } from './VideoSlider';

interface Props {
  player: VideoPlayer;
  startPosition: number;
  subtitleUrl?: string;
  onMoved: (seconds: number) => void;
}

/** Subtitles and slider of a film. Only this component re-renders while the film plays. */
export function FilmProgress({ player, startPosition, subtitleUrl, onMoved }: Props) {
  const [position, setPosition] = useState(startPosition);
  useEventListener(player, 'timeUpdate', ({ currentTime }) => setPosition(currentTime));
  const duration = player.duration || 1;
  return (
    <>
      {subtitleUrl ? <Subtitles url={subtitleUrl} position={position} /> : null}
      <VideoSlider
        // Until the film has loaded, its duration is 0.
        value={player.duration ? position / duration : 0}
        onSlidingStart={() => player.pause()}
        onSlidingComplete={(part) => {
          setPosition(part * duration);
          onMoved(part * duration);
        }}
      />
    </>
  );
}
