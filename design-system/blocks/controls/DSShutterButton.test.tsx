import { createEvent, fireEvent, render, screen } from '@testing-library/react';

import { DSShutterButton } from './DSShutterButton';

test('takes one photo per touch, even if the finger leaves the button', () => {
  const takePhoto = jest.fn();
  const begin = jest.fn();
  render(<DSShutterButton onPress={takePhoto} onPressIn={begin} />);
  const button = screen.getByRole('button', { name: 'Take photo' });

  fireEvent.mouseDown(button);
  expect(begin).toHaveBeenCalledTimes(1);
  expect(takePhoto).not.toHaveBeenCalled();
  fireEvent.mouseUp(button);
  // In jsdom, clicks have no `pageX`. Without it, this one would count as a click by a screen reader.
  fireEvent(button, Object.assign(createEvent.click(button, { detail: 1 }), { pageX: 1 }));
  expect(takePhoto).toHaveBeenCalledTimes(1);

  fireEvent.mouseDown(button);
  fireEvent.mouseMove(document.body);
  fireEvent.mouseUp(document.body);
  expect(takePhoto).toHaveBeenCalledTimes(2);

  // Screen readers send a click like this one, without a touch.
  fireEvent.click(button, { detail: 0 });
  expect(takePhoto).toHaveBeenCalledTimes(3);
});
