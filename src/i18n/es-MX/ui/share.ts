import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/share';

export const share: typeof english.share = {
  cardTitle: {
    teamArenaInvite: 'Invitación a la Arena de equipos',
  },
  channelPicker: 'Compartir con',
  expired: 'Vencido',
  expiresAt: createTemplate('Vence: {1}'),
  friendSearch: 'Buscar amigos',
  friendsEmpty: 'No se encontraron amigos',
  goView: 'Ver',
  joinReason: {
    alreadyMember: 'Ya eres miembro de un gremio',
    conditionNotMet: 'No cumples los requisitos del gremio',
    full: 'Este gremio está lleno',
    notRecruiting: 'Este gremio no recluta',
  },
  label: 'Compartir',
  success: 'Compartido',
  type: {
    auctionListing: 'Publicación de subasta',
    guildInvite: 'Invitación de gremio',
    hero: 'Héroe',
    identifiedGear: 'Equipo identificado',
    mount: 'Montura',
    teamArenaInvite: 'Invitación a la Arena de equipos',
    trinket: 'Accesorio',
  },
  unavailable: {
    delisted: 'Esta publicación fue retirada',
    destroyed: 'Este objeto ya no existe',
    expired: 'Esta publicación venció',
    notFound: 'Ya no se puede encontrar',
    sold: 'Ya se vendió',
  },
};
