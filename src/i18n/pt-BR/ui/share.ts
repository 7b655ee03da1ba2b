import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/share';

export const share: typeof english.share = {
  cardTitle: {
    teamArenaInvite: 'Convite para a Arena de Equipe',
  },
  channelPicker: 'Compartilhar com',
  expired: 'Expirado',
  expiresAt: createTemplate('Expira {1}'),
  friendSearch: 'Buscar amigos',
  friendsEmpty: 'Nenhum amigo encontrado',
  goView: 'Ver',
  joinReason: {
    alreadyMember: 'Você já pertence a uma guilda',
    conditionNotMet: 'Você não atende aos requisitos da guilda',
    full: 'Esta guilda está cheia',
    notRecruiting: 'Esta guilda não está recrutando',
  },
  label: 'Compartilhar',
  success: 'Compartilhado',
  type: {
    auctionListing: 'Anúncio de leilão',
    guildInvite: 'Convite de guilda',
    hero: 'Herói',
    identifiedGear: 'Equipamento identificado',
    mount: 'Montaria',
    teamArenaInvite: 'Convite para a arena de equipe',
    trinket: 'Acessório',
  },
  unavailable: {
    delisted: 'Este anúncio foi retirado',
    destroyed: 'Este item não existe mais',
    expired: 'Este anúncio expirou',
    notFound: 'Não está mais disponível',
    sold: 'Já vendido',
  },
};
