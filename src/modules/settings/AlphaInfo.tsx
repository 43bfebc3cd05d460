import { DSText } from 'design-system';

import { settings } from '~/platform/settings';
import { isAlphaBuild } from '~/utils/build-info';

/** In alpha builds, shows the number and title of the change that the build previews. */
export function AlphaInfo() {
  if (!isAlphaBuild()) return null;
  const { previewNumber, previewTitle } = settings;
  return (
    <>
      <DSText typography="p2Light">{previewNumber ? `ALPHA #${previewNumber}` : 'ALPHA'}</DSText>
      {previewTitle ? (
        <DSText typography="p3Light" color="textTertiary">
          {previewTitle}
        </DSText>
      ) : null}
    </>
  );
}
