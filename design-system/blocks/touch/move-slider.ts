interface Slider {
  value: number;
  step: number;
  maximum: number;
}

/** Where a key takes a slider, if it takes it anywhere. */
export const moveSlider = (key: string, { value, step, maximum }: Slider): number | undefined =>
  ({
    ArrowRight: value + step,
    ArrowUp: value + step,
    ArrowLeft: value - step,
    ArrowDown: value - step,
    Home: 0,
    End: maximum,
  })[key];
