import { Image } from 'expo-image';

import type { VectorImageProps } from './VectorImage';

/** A browser draws vectors as it does pictures. */
export function VectorImage({ uri, ...props }: VectorImageProps) {
  return <Image {...props} source={uri} contentFit="contain" />;
}
