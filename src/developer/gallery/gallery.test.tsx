import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { DevStorybookScreen } from './DevStorybookScreen';

test('controls change the component, and the palette applies to every story', async () => {
  const { store } = await startBackend('frank');
  await openScreen({ store, name: 'DevStorybook', screen: DevStorybookScreen });
  const press = async (text: string) => userEvent.click(screen.getByText(text));
  const open = async (title: string, story: string) => {
    await press(title);
    await press(story);
  };

  await open('Components/Button', 'VariantsMatrix');
  const buttons = () => screen.getAllByLabelText(/^[SML] Button$/);
  expect(buttons()).toHaveLength(9);
  // The story shows all sizes and variants, so it has no controls for them.
  expect(screen.queryByText('variant')).toBeNull();
  await userEvent.click(buttons()[0]!);
  screen.getByText('onPress');
  await userEvent.click(screen.getByLabelText('isDisabled'));
  for (const button of buttons()) expect(button.getAttribute('aria-disabled')).toBe('true');

  await press('dark');
  await userEvent.click(screen.getByLabelText('Go back'));
  await open('Tokens/Colors', 'Playground');
  screen.getByText('Theme: dark');

  await userEvent.click(screen.getByLabelText('Go back'));
  await open('Utility Components/Pressable', 'Playground');
  const scale = screen.getByLabelText<HTMLInputElement>('scale');
  await userEvent.clear(scale);
  await userEvent.type(scale, '0.5');
  expect(scale.value).toBe('0.5');
});
