import { Image } from 'expo-image';

import type { VectorImageProps } from './VectorImage';

/** Shows an SVG from a URL. Browsers can show it like any other image. */
export function VectorImage({ uri, ...props }: VectorImageProps) {
  return <Image {...props} source={uri} contentFit="contain" />;
}
