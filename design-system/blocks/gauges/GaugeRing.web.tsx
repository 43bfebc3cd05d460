import { ringOf, START_ANGLE, type GaugeRingProps } from './ring-geometry';

export function GaugeRing({ side, thickness, trackColor, color, fill }: GaugeRingProps) {
  const { circle, track, length } = ringOf(side, thickness);
  return (
    <svg width={side} height={side} style={{ transform: `rotate(${START_ANGLE}deg)` }} aria-hidden>
      <circle {...circle} stroke={trackColor} strokeDasharray={track.join(' ')} />
      {fill > 0 ? (
        <circle
          {...circle}
          stroke={color}
          strokeDasharray={`${length} ${length}`}
          style={{ strokeDashoffset: (1 - fill) * length, transition: 'stroke-dashoffset 500ms ease-out' }}
        />
      ) : null}
    </svg>
  );
}
