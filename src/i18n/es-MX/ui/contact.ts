/*
 * Mexican Spanish texts for friends, requests and blocked players, typed against the English
 * object.
 */
import type * as english from '@/i18n/en-US/ui/contact';

/**
 * The [item:10017] marker in the gift limit message refers to an item by id instead of by a
 * translated name. Leave the brackets, prefix and number unchanged when rewording the sentence.
 */
export const contact: typeof english.contact = {
  accept: 'Aceptar',
  add: 'Agregar',
  applied: 'Solicitud enviada, pendiente de aprobación',
  blocked: 'Jugador bloqueado',
  blockTips: 'No recibirás mensajes de los jugadores bloqueados.',
  blockTitle: 'Bloquear jugador',
  confirmRemove: '¿Seguro que quieres eliminar este contacto?',
  emptyBlocked: 'No hay jugadores bloqueados',
  emptyFriend: 'No hay amigos',
  emptyPending: 'No hay solicitudes de amistad',
  emptyRecommend: 'No hay sugerencias por ahora. Intenta más tarde.',
  friendshipReceiveDailyLimit: 'Límite diario alcanzado para reclamar [item:10017]',
  newApplication: 'Nueva solicitud de amistad',
  receiveGift: 'Recibir regalo',
  recommend: 'Sugerencias',
  reject: 'Rechazar',
  remove: 'Quitar',
  sendGift: 'Enviar regalo',
};
