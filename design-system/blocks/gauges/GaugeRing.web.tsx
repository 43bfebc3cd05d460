import { ringOf, startAngleOf, type GaugeRingProps } from './ring-geometry';

export function GaugeRing({ side, thickness, trackColor, color, fill, isClosed }: GaugeRingProps) {
  const { circle, track, length } = ringOf(side, thickness, isClosed);
  return (
    <svg width={side} height={side} style={{ transform: `rotate(${startAngleOf(isClosed)}deg)` }} aria-hidden>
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
