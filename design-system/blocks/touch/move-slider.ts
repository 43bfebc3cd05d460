interface Slider {
  value: number;
  step: number;
  maximum: number;
}

/**
 * Returns the new value after a key press, or `undefined` if the key doesn't move sliders. The value may be
 * outside the slider's range.
 */
export const moveSlider = (key: string, { value, step, maximum }: Slider): number | undefined =>
  ({
    ArrowRight: value + step,
    ArrowUp: value + step,
    ArrowLeft: value - step,
    ArrowDown: value - step,
    Home: 0,
    End: maximum,
  })[key];
