import { createEvent, fireEvent, render, screen } from '@testing-library/react';

import { DSShutterButton } from './DSShutterButton';

test('takes one photo a touch, also when the finger leaves the button on its way', () => {
  const takePhoto = jest.fn();
  const begin = jest.fn();
  render(<DSShutterButton onPress={takePhoto} onPressIn={begin} />);
  const button = screen.getByRole('button', { name: 'Take photo' });

  fireEvent.mouseDown(button);
  expect(begin).toHaveBeenCalledTimes(1);
  expect(takePhoto).not.toHaveBeenCalled();
  fireEvent.mouseUp(button);
  // Here, a click has no place unless it is given one.
  fireEvent(button, Object.assign(createEvent.click(button, { detail: 1 }), { pageX: 1 }));
  expect(takePhoto).toHaveBeenCalledTimes(1);

  fireEvent.mouseDown(button);
  fireEvent.mouseMove(document.body);
  fireEvent.mouseUp(document.body);
  expect(takePhoto).toHaveBeenCalledTimes(2);

  // As a screen reader does.
  fireEvent.click(button, { detail: 0 });
  expect(takePhoto).toHaveBeenCalledTimes(3);
});
