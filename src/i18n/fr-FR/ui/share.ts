import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/share';

export const share: typeof english.share = {
  cardTitle: {
    teamArenaInvite: "Invitation à l'Arène d'équipe",
  },
  channelPicker: 'Partager avec',
  expired: 'Expiré',
  expiresAt: createTemplate('Expire : {1}'),
  friendSearch: 'Chercher un ami',
  friendsEmpty: 'Aucun ami trouvé',
  goView: 'Voir',
  joinReason: {
    alreadyMember: "Vous êtes déjà membre d'une guilde",
    conditionNotMet: 'Vous ne remplissez pas les conditions de la guilde',
    full: 'Cette guilde est complète',
    notRecruiting: 'Cette guilde ne recrute pas',
  },
  label: 'Partager',
  success: 'Partagé',
  type: {
    auctionListing: 'Annonce de vente',
    guildInvite: 'Invitation de guilde',
    hero: 'Héros',
    identifiedGear: 'Équipement identifié',
    mount: 'Monture',
    teamArenaInvite: "Invitation à l'Arène d'équipe",
    trinket: 'Accessoire',
  },
  unavailable: {
    delisted: 'Cette annonce a été retirée',
    destroyed: "Cet objet n'existe plus",
    expired: 'Cette annonce a expiré',
    notFound: 'Introuvable désormais',
    sold: 'Déjà vendu',
  },
};
