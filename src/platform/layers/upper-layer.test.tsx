import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { Modal, TextInput } from 'react-native';

import { LowerLayer } from './LowerLayer';
import { ScreenLayer } from './ScreenLayer';
import { UpperLayer } from './UpperLayer';

it('Escape closes the layer, both from a text field and when nothing has the focus', async () => {
  const onLeave = jest.fn();
  render(
    <UpperLayer onLeave={onLeave} isLeaving={false}>
      <TextInput />
    </UpperLayer>,
  );
  await userEvent.click(screen.getByRole('textbox'));
  await userEvent.keyboard('{Escape}');
  expect(onLeave).toHaveBeenCalledTimes(1);

  screen.getByRole('textbox').blur();
  await userEvent.keyboard('{Escape}');
  expect(onLeave).toHaveBeenCalledTimes(2);
});

it('the lower layer gets the focus back as soon as the upper one starts to close', async () => {
  const Layers = ({ isOpen }: { isOpen: boolean }) => (
    <>
      <LowerLayer isCovered={isOpen}>
        <TextInput aria-label="below" />
      </LowerLayer>
      <UpperLayer onLeave={() => undefined} isLeaving={!isOpen}>
        <TextInput aria-label="above" />
      </UpperLayer>
    </>
  );
  const { rerender } = render(<Layers isOpen={false} />);
  screen.getByLabelText('below').focus();
  rerender(<Layers isOpen />);
  screen.getByLabelText('above').focus();
  rerender(<Layers isOpen={false} />);
  expect(document.activeElement).toBe(screen.getByLabelText('below'));
});

it('a layer that isn’t open yet takes neither the focus nor keys', async () => {
  const onLeave = jest.fn();
  const Layer = ({ isOpen }: { isOpen: boolean }) => (
    <UpperLayer isOpen={isOpen} onLeave={onLeave} isLeaving={false}>
      <TextInput />
    </UpperLayer>
  );
  const { rerender } = render(<Layer isOpen={false} />);
  await userEvent.keyboard('{Escape}');
  expect(screen.queryByRole('dialog')).toBeNull();
  expect(document.activeElement).toBe(document.body);
  expect(onLeave).not.toHaveBeenCalled();

  rerender(<Layer isOpen />);
  expect(document.activeElement).toBe(screen.getByRole('dialog'));
  await userEvent.keyboard('{Escape}');
  expect(onLeave).toHaveBeenCalledTimes(1);
});

it('a screen doesn’t take the focus from a dialog that opens with it', async () => {
  const onFocus = jest.fn();
  render(
    <ScreenLayer isOpen>
      <Modal>
        <TextInput aria-label="first" />
        <TextInput aria-label="second" onFocus={onFocus} />
      </Modal>
    </ScreenLayer>,
  );
  await new Promise(requestAnimationFrame);
  screen.getByLabelText('second').focus();
  onFocus.mockClear();
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect(onFocus).not.toHaveBeenCalled();
});
