import { loadLocalConfig } from '@/core/local-config';
import { resolveLanguage } from '@/i18n-shared/languages';
import { browserLanguage } from '@/platform/device';

export const firstLanguage = resolveLanguage(loadLocalConfig().locale || browserLanguage());

// Loads the texts while the rest of the client is still downloading. Errors are handled when the texts are needed.
firstLanguage.loadStartTexts().catch(() => {});
