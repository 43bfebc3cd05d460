import type { FrameLocator } from 'playwright-core';

/** Answers all that a form in the app asks for, and sends it. */
export async function answerSurvey(form: FrameLocator) {
  await form.getByRole('button', { name: 'Send' }).waitFor();
  for (const choice of await form.locator('select:required').all()) await choice.selectOption({ index: 1 });
  for (const field of await form.locator('input:required').all()) {
    const type = (await field.getAttribute('type')) ?? '';
    await field.fill({ time: '07:00', number: '90' }[type] ?? 'none');
  }
  await form.getByRole('button', { name: 'Send' }).click();
}
