import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { Modal, TextInput } from 'react-native';

import { LowerLayer } from './LowerLayer';
import { ScreenLayer } from './ScreenLayer';
import { UpperLayer } from './UpperLayer';

it('is left by Escape from a text field, and also when nothing has the focus', async () => {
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

it('gives the focus back as soon as it begins to leave', async () => {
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

it('leaves focus and keys to the screen until it opens', async () => {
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

it('keeps the focus where a dialog opens together with its screen', async () => {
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
