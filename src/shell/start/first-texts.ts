import { loadLocalConfig } from '@/core/local-config';
import { resolveLanguage } from '@/i18n-shared/languages';
import { browserLanguage } from '@/platform/device';

export const firstLanguage = resolveLanguage(loadLocalConfig().locale || browserLanguage());

// Its texts come while most of the client is still on its way. Code that needs them shares the request and deals
// with its failure.
firstLanguage.loadStart().catch(() => {});
