import { DSText } from 'design-system';

import { settings } from '~/platform/settings';
import { isAlphaBuild } from '~/utils/build-info';

/** Which change a preview build shows. */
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
