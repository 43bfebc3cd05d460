import { DSScreen } from 'design-system';
import type { ComponentProps, ReactNode } from 'react';

import { BackOverlay } from './BackOverlay';
import { ScanKivBarcode } from './ScanKivBarcode';

interface Props extends ComponentProps<typeof ScanKivBarcode> {
  onBack?: () => void;
  /** Shown on top of the scanner. */
  children?: ReactNode;
}

/** A screen with a barcode scanner and a back button. */
export const ScannerScreen = ({ onBack, children, ...scanner }: Props) => (
  <DSScreen
    scrollDisabled
    horizontalPadding={false}
    backgroundColor="surfaceInverse"
    statusBarStyle="light-content"
  >
    <ScanKivBarcode {...scanner} />
    <BackOverlay onBack={onBack} />
    {children}
  </DSScreen>
);
