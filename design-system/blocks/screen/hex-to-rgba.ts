/** Returns a colour such as "#2D3246" as RGBA, with an opacity from 0 to 1. */
export function hexToRGBA(hex: string, opacity: number) {
  const digits = hex.replace('#', '');
  const [red, green, blue] = [0, 2, 4].map((start) => parseInt(digits.slice(start, start + 2), 16));
  return `rgba(${red}, ${green}, ${blue}, ${opacity})`;
}
