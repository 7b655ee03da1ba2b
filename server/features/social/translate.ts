import { ChatTranslateRequest, ChatTranslateResponse } from '@/social/chat/messages';
import { route } from '../../wire/routes';

/** This server can't translate: it returns foreign texts in quotation marks. */
route(ChatTranslateRequest, (_, { items, locale: target }) => {
  const foreign = (items ?? []).filter(({ locale }) => locale !== target);
  return ChatTranslateResponse.create({
    translations: Object.fromEntries(foreign.map(({ id, message }) => [id, `“${message}”`])),
    locales: Object.fromEntries(foreign.map(({ id, locale }) => [id, locale || 'fr-FR'])),
  });
});
