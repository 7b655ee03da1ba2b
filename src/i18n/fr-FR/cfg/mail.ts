import { createMarkupTemplate, createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/cfg/mail';
import { MailType } from '@/proto-enums';

export const mail: typeof english.mail = {
  [MailType.adminSent]: {
    title: createMarkupTemplate('{title}'),
    content: createMarkupTemplate('{content}'),
  },
  [MailType.arenaDaily]: {
    title: createTemplate("Récompense quotidienne de l'arène - Rang {rank}"),
    content: createTemplate(
      "Vous avez obtenu la place n° {rank} au classement quotidien de l'arène, veuillez récupérer votre récompense.",
    ),
  },
  [MailType.arenaSeason]: {
    title: createTemplate("Récompense de saison de l'arène - Rang {rank}"),
    content: createTemplate(
      "Vous avez obtenu la place n° {rank} au classement de la saison précédente de l'arène, veuillez récupérer votre récompense.",
    ),
  },
  [MailType.auctionSold]: {
    title: createTemplate('Vente aux enchères réussie'),
    content: createTemplate('Votre objet a été vendu aux enchères. Réclamez vos gains, taxe déduite.'),
  },
  [MailType.starterReward]: {
    title: createTemplate('Pack de démarrage'),
    content: createTemplate(
      "Bienvenue dans Quarnveil ! La route est longue, alors nous avons préparé quelques affaires pour vous. Réclamez votre pack de départ, et que l'aube éclaire votre chemin.",
    ),
  },
  [MailType.teamArenaDaily]: {
    title: createTemplate("Récompense quotidienne d'arène d'équipe - Rang {rank}"),
    content: createTemplate(
      "Dans le classement de l'arène d'équipe d'aujourd'hui, vous êtes classé {rank}. Veuillez réclamer vos récompenses.",
    ),
  },
  [MailType.teamArenaSeason]: {
    title: createTemplate("Récompense de saison d'arène d'équipe - Rang {rank}"),
    content: createTemplate(
      "Dans le classement de la saison précédente de l'arène d'équipe, vous êtes classé {rank}. Veuillez réclamer vos récompenses.",
    ),
  },
  [MailType.treasureBossKiller]: {
    title: createTemplate('Récompense pour avoir vaincu le seigneur des trésors'),
    content: createTemplate(
      'Vous avez vaincu le seigneur des trésors trouvé par votre ami, veuillez récupérer votre récompense.',
    ),
  },
  [MailType.treasureBossOwner]: {
    title: createTemplate('Récompense du découvreur de seigneur des trésors'),
    content: createTemplate(
      'Le seigneur des trésors que vous avez trouvé a été vaincu, veuillez récupérer votre récompense.',
    ),
  },
  [MailType.treasureBossSeason]: {
    title: createTemplate('Récompense de points de chasse au trésor - Rang {rank}'),
    content: createTemplate(
      "Après une semaine d'efforts, vous avez atteint la place n° {rank} au classement des points de chasse au trésor, veuillez récupérer votre récompense.",
    ),
  },
  [MailType.userSent]: {
    title: createTemplate('[trunc:{content}:20]'),
    content: createTemplate('{content}'),
  },
};
