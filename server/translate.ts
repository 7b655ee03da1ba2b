import { ChatTranslateRequest, ChatTranslateResponse } from '@/social/chat/messages';
import { route } from './routes';

/** Nobody here speaks other languages: a text comes back in quotation marks, so that its place can be seen. */
route(ChatTranslateRequest, (_, { items }) =>
  ChatTranslateResponse.create({
    translations: Object.fromEntries((items ?? []).map(({ id, message }) => [id, `“${message}”`])),
    locales: Object.fromEntries((items ?? []).map(({ id, locale }) => [id, locale || 'fr-FR'])),
  }),
);
