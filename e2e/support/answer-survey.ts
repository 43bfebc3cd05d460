import type { FrameLocator } from 'playwright-core';

/** Fills in the required fields of a form, and sends it. */
export async function answerSurvey(form: FrameLocator) {
  await form.getByRole('button', { name: 'Send' }).waitFor();
  for (const choice of await form.locator('select:required').all()) await choice.selectOption({ index: 1 });
  for (const field of await form.locator('input:required').all()) {
    const type = (await field.getAttribute('type')) ?? '';
    await field.fill({ time: '07:00', number: '90' }[type] ?? 'none');
  }
  await form.getByRole('button', { name: 'Send' }).click();
}
