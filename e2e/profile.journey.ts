import { test } from 'node:test';

import { openApp } from './support/app.ts';
import { waitForMessage } from './support/messages.ts';
import { signIn } from './support/sign-in.ts';

test('a free member can change their name, send feedback and delete their account', async (t) => {
  const { page, control } = await openApp(t);
  const press = (name: string) => page.getByRole('button', { name, exact: true }).last().click();
  await signIn(page, 'frank@kiv.test');
  await press('Profile tab');
  await press('Edit profile');
  await page.getByRole('textbox').first().fill('Francis');
  await control({ fault: '500', path: 'first_name', times: 1 });
  await press('Save');
  await waitForMessage(page, 'Your profile wasn’t updated. Please try again');
  await press('Save');
  await page.getByText('Francis', { exact: true }).waitFor();

  await press('Give feedback');
  const form = page.frameLocator('iframe');
  await form.getByRole('textbox').first().fill('The lemon');
  await form.getByText('Send').click();
  await page.locator('iframe').waitFor({ state: 'detached' });

  await press('Delete account');
  await page.getByPlaceholder('Type delete').fill('delete');
  await control({ fault: '500', path: 'gdpr/delete', times: 1 });
  await press('Delete my account');
  await press('Delete');
  await page.getByText('Your account wasn’t deleted. Please try again').waitFor();
  await press('Delete my account');
  await press('Delete');
  await signIn(page, 'frank@kiv.test');
  await page.getByRole('alert').first().waitFor();
  await page.getByTestId('email-login-button').waitFor();
});
