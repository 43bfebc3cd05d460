import { fireEvent, render, screen } from '@testing-library/react';
import { DSButton, DSText, Touchable } from 'design-system';
import { useState } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { BottomModal, type BottomModalProps } from './BottomModal';

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

function Picker({ isStubborn, ...props }: Partial<BottomModalProps> & { isStubborn?: boolean }) {
  const [isOpen, setIsOpen] = useState(true);
  return (
    <SafeAreaProvider initialMetrics={metrics}>
      <BottomModal {...props} isOpen={isOpen || Boolean(isStubborn)} setIsOpen={setIsOpen}>
        {({ closeModal }) => (
          <>
            <DSText typography="p1Regular" accessibilityRole="header">
              When?
            </DSText>
            <DSButton variant="primary" size="m" text="Now" onPress={closeModal} />
          </>
        )}
      </BottomModal>
    </SafeAreaProvider>
  );
}

const pressOutside = () => fireEvent.click(document.querySelector('[tabindex="-1"]:not([role])')!);
const press = (name: string) => () => fireEvent.click(screen.getByRole('button', { name }));

test.each([
  ['its close button', press('Close')],
  ['its content', press('Now')],
  ['a press outside', pressOutside],
  ['Escape', () => fireEvent.keyUp(document, { key: 'Escape' })],
])('%s closes the sheet, unless the parent keeps it open', async (_way, close) => {
  const { unmount } = render(<Picker />);
  close();
  expect(screen.queryByRole('dialog')).toBeNull();
  unmount();

  render(<Picker isStubborn />);
  close();
  await screen.findByRole('dialog', { name: 'When?' });
});

test('a press outside doesn’t close the sheet if that is switched off', () => {
  render(<Picker isBackdropPressToCloseDisabled />);
  pressOutside();
  screen.getByRole('dialog');
});

test('a press on the text of the sheet doesn’t press the card that contains the sheet', () => {
  const onPress = jest.fn();
  render(
    <Touchable onPress={onPress}>
      <Picker />
    </Touchable>,
  );
  fireEvent.click(screen.getByText('When?'));
  expect(onPress).not.toHaveBeenCalled();
});
