import { sendRequest } from '@/core/requests';
import { currentTranslation } from '@/i18n-shared';
import { ChatTranslateItem, ChatTranslateRequest, ChatTranslateResponse } from './messages';

interface SourceText {
  id: string;
  message: string;
  /** Language of the message, if known. */
  locale?: string;
}

interface Translations {
  /** Translated texts by message id. Messages that weren't translated are missing. */
  translations: Readonly<Record<string, string | undefined>>;
  /** Detected languages by message id. */
  locales: Readonly<Record<string, string | undefined>>;
}

/** Translates messages to the language of the user interface. */
export async function translate(items: readonly SourceText[]): Promise<Translations> {
  const { locale } = currentTranslation;
  const nothing = { translations: {}, locales: {} };
  if (!items.length || !locale) return nothing;
  const request = ChatTranslateRequest.create({
    // Not `...item`: a message has other fields, which would be sent, too.
    items: items.map(({ id, message, locale: written }) =>
      ChatTranslateItem.create({ id, message, locale: written || undefined }),
    ),
    locale,
  });
  const response = await sendRequest(request, ChatTranslateResponse);
  return { translations: response?.translations ?? {}, locales: response?.locales ?? {} };
}
