/*
 * Switches the language of a running application and checks that no Russian letter is left
 * anywhere in the page, before and after a reload.
 */
import { expect, test } from '@playwright/test';
import type { Page } from '@playwright/test';

import { backKey, heading, signIn } from './steps';

async function speak(page: Page, language: string) {
  await page.evaluate(() => phone.show('Development'));
  await page.getByRole('radio', { name: language }).click();
  await backKey(page);
}

test('another language changes every text of the open application, and stays', async ({ page }) => {
  const shown = page.locator('body');
  await signIn(page, '+79007100016');
  await expect(page.getByText('Обновите фото документов').last()).toBeAttached();

  await speak(page, 'English');
  await expect(page.getByText('Extend your subscription')).toBeAttached();
  // The letter ё lies outside the range а-я and needs naming; the i flag adds the capitals. The
  // English text awaited above shows that the switch has happened.
  await expect(shown).not.toHaveText(/[а-яё]/i);

  await page.reload();
  await expect(page.getByText('Extend your subscription')).toBeAttached();
  await expect(shown).not.toHaveText(/[а-яё]/i);

  await speak(page, 'Русский');
  await expect(heading(page, 'Тарифы')).toBeAttached();
});
