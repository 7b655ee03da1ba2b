// @vitest-environment jsdom
import { expect, test, vi } from 'vitest';
import { logger } from '@/core/logger';
import { currentTranslation, resolveLanguage } from '@/i18n-shared';
import { I18N_EN_US } from '@/i18n/en-US';
import { DialogContainer } from '@/kit/dialog-container';
import { mount, settle } from '@/kit/testing/mount';
import { openLanguageDialog } from './language-dialog';

// The start texts fail at first and load later, while the game texts succeed throughout, so the
// start texts alone decide the outcome.
test('if a language could not be loaded, the player can choose it again', async () => {
  vi.useFakeTimers();
  vi.spyOn(logger, 'warn').mockImplementation(() => {});
  vi.spyOn(logger, 'error').mockImplementation(() => {});
  const german = resolveLanguage('de');
  vi.spyOn(german, 'loadGameTexts').mockResolvedValue(I18N_EN_US);
  const load = vi.spyOn(german, 'loadStartTexts').mockRejectedValue(new Error('offline'));
  const { find } = await mount(<DialogContainer />, { locale: 'de-DE' });
  // Lets ten seconds of fake time pass while loading still fails.
  await settle(() => vi.advanceTimersByTimeAsync(10_000));
  load.mockResolvedValue(I18N_EN_US);
  await settle(openLanguageDialog);
  // Opening the dialog doesn't change the language, even though loading would work by now.
  expect(currentTranslation.locale).toBe('en-US');
  // The test was mounted with de-DE, so this picks the same locale again, and that choice must
  // still load the texts.
  await settle(() => find('[data-testid=language-option-de-DE]')!.click());
  expect(currentTranslation.locale).toBe('de-DE');
  vi.useRealTimers();
});
