import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { DSTextField } from './DSTextField';
import { DSTextInput } from './DSTextInput';

const clearButton = () => screen.queryByRole('button', { name: 'Clear text' });

test('DSTextInput keeps the typed text until its value changes', async () => {
  const onChangeText = jest.fn();
  const field = (value?: string, editable?: boolean) => (
    <DSTextInput
      placeholder="Email"
      rightButtonType="clear"
      value={value}
      editable={editable}
      onChangeText={onChangeText}
    />
  );
  const { rerender } = render(field(''));
  const input = screen.getByRole<HTMLInputElement>('textbox', { name: 'Email' });
  expect(clearButton()).toBeNull();

  await userEvent.type(input, 'ann');
  expect(input.value).toBe('ann');
  await userEvent.click(clearButton()!);
  expect(input.value).toBe('');
  expect(onChangeText).toHaveBeenLastCalledWith('');

  rerender(field('bob@kiv.test', false));
  expect(input.value).toBe('bob@kiv.test');
  expect(clearButton()).toBeNull();
});

test('DSTextInput shows its error message only if it contains text', async () => {
  render(
    <DSTextInput
      placeholder="Email"
      error
      contextEnabled
      contextMessage="We never share it"
      errorMessage="Not an email address"
    />,
  );
  screen.getByText('We never share it');
  await userEvent.type(screen.getByRole('textbox'), 'a');
  screen.getByText('Not an email address');
  expect(screen.queryByText('We never share it')).toBeNull();
});

test('a disabled DSTextField is a button', async () => {
  const openSearch = jest.fn();
  const onChangeText = jest.fn();
  render(
    <DSTextField
      variant="primary"
      placeholder="Search foods"
      disabled
      value="Beans"
      onPress={openSearch}
      onChangeText={onChangeText}
    />,
  );
  await userEvent.click(screen.getByRole('button', { name: 'Search foods' }));
  expect(openSearch).toHaveBeenCalledTimes(1);

  await userEvent.click(clearButton()!);
  expect(onChangeText).toHaveBeenCalledWith('');
  expect(openSearch).toHaveBeenCalledTimes(1);
});
