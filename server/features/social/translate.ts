import { ChatTranslateRequest, ChatTranslateResponse } from '@/social/chat/messages';
import { route } from '../../wire/routes';

/**
 * This server can't translate. It returns foreign texts in quotation marks, so that developers can see the layout.
 * Texts without a language count as French.
 */
route(ChatTranslateRequest, (_, { items, locale: target }) => {
  const foreign = (items ?? []).filter(({ locale }) => locale !== target);
  return ChatTranslateResponse.create({
    translations: Object.fromEntries(foreign.map(({ id, message }) => [id, `“${message}”`])),
    locales: Object.fromEntries(foreign.map(({ id, locale }) => [id, locale || 'fr-FR'])),
  });
});
