import { sendRequest } from '@/core/requests';
import { currentTranslation } from '@/i18n-shared';
import { ChatTranslateItem, ChatTranslateRequest, ChatTranslateResponse } from './messages';

interface Written {
  id: string;
  message: string;
  /** The language it is written in, when known. */
  locale?: string;
}

interface Translations {
  /** By id, as far as there are any. */
  translations: Readonly<Record<string, string | undefined>>;
  /** The languages found, by id. */
  locales: Readonly<Record<string, string | undefined>>;
}

/** Translates what players have written into the language of the interface. */
export async function translate(items: readonly Written[]): Promise<Translations> {
  const { locale } = currentTranslation;
  const nothing = { translations: {}, locales: {} };
  if (!items.length || !locale) return nothing;
  const request = ChatTranslateRequest.create({
    items: items.map(({ locale: written, ...item }) =>
      ChatTranslateItem.create({ ...item, locale: written || undefined }),
    ),
    locale,
  });
  const response = await sendRequest(request, ChatTranslateResponse);
  return { translations: response?.translations ?? {}, locales: response?.locales ?? {} };
}
