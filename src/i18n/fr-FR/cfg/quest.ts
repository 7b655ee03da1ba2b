import type { QuestTexts } from '@/i18n-shared/text-tables';
import type * as english from '@/i18n/en-US/cfg/quest';

const GIVER = '{givenBy}';
const KEEPER = '{returnTo}';
const PLAYER = '{player}';

const mainStory: Record<number, QuestTexts> = {
  1001001: {
    name: 'Cauchemar au réveil',
    givenTexts: [
      'Pendant ton sommeil, une ombre noire glisse devant ta fenêtre.',
      "Les vagues se taisent. Au loin, sur la mer, quelque chose de pourpre s'ouvre comme un œil.",
      'Il regarde le village. Puis il te regarde.',
      "« Non ! » Tu te redresses, le cœur battant, la main fermée sur une épée qui n'est pas là.",
      "Rien que la lumière grise du matin. Rien qu'un rêve. Et pourtant, le sol est mouillé d'eau de mer.",
    ],
  },
  1001002: {
    name: 'Parler à l’{returnTo}',
    guide: 'Va à la [tile:90001] et parle à l’{returnTo}.',
    givenTexts: [
      [
        GIVER,
        'On dirait que tu as vu un fantôme. Une lueur rouge en mer ? Je pêche ici depuis toujours. Tu as dû rêver.',
      ],
      [
        GIVER,
        "Mais les rêves, ce n'est pas mon métier. L’{returnTo} t'attend à la [tile:90001]. Dépêche-toi.",
      ],
    ],
    returnTexts: [[KEEPER, "Te voilà. J'allais justement te chercher."]],
  },
  1001003: {
    name: 'Épreuve de [feat:campaign]',
    givenTexts: [
      [
        GIVER,
        "Un rêve comme le tien est un appel. Mais la mer ne veut pas de novices : ta vraie épreuve t'attend dans la [feat:campaign].",
      ],
    ],
    returnTexts: [
      [
        KEEPER,
        'Tu es revenu sur tes deux pieds. Bien. Porte ceci, cela a survécu à de meilleurs combattants que moi.',
      ],
    ],
  },
  1001004: {
    name: "Enregistrer la Boîte de l'Aube",
    givenTexts: [
      [GIVER, "Prends cette Boîte de l'Aube. Elle se souvient des lieux et t'y ramène en un clin d'œil."],
      [
        GIVER,
        "Essaie-la tout de suite. Enregistre l'endroit où tu te tiens, et tu retrouveras toujours ta maison.",
      ],
    ],
    returnTexts: [[KEEPER, "Bien joué. Si loin que tu ailles, ma porte n'est plus qu'à un pas."]],
  },
  1001005: {
    name: 'Menace pirate',
    givenTexts: [
      [
        GIVER,
        'Des pirates ont débarqué sur la côte rocheuse. Ils volent les pêcheurs et en rient. Rejette-les à la mer.',
      ],
    ],
    returnTexts: [[KEEPER, "Les bateaux repartent. Prends ceci, tu l'as bien mérité."]],
  },
  1001006: {
    name: "Crise sur l'estran",
    givenTexts: [
      [
        GIVER,
        "Maintenant, à chaque pas sur la plage, on tombe sur un [npc:100009] gros comme un chien. Personne n'ose plus ramasser de coquillages. Aideras-tu les villageois ?",
      ],
    ],
    returnTexts: [
      [
        KEEPER,
        "Les enfants sont revenus sur la plage. Ils t'ont fait une couronne de coquillages. Je la garde et je t'apporte ceci à la place.",
      ],
    ],
  },
  1001007: {
    name: 'Calamité : [npc:100010]',
    givenTexts: [
      [
        GIVER,
        "Nous nous sommes réjouis trop tôt. Un [npc:100010] après l'autre sort de la Grotte de la Marée.",
      ],
      [GIVER, "Entre et nettoie la grotte avant qu'ils ne trouvent le chemin du village."],
    ],
    returnTexts: [[KEEPER, 'Pas une égratignure ! Tu es né pour cette vie, que cela te plaise ou non.']],
  },
  1001008: {
    name: 'Enquêter dans la grotte',
    guide: 'Va dans la Grotte de la Marée Profonde et regarde autour de toi.',
    givenTexts: [
      [
        KEEPER,
        "Des moutons disparaissent près de la Grotte de la Marée. Il y a des traces dans le sable, profondes, et toutes mènent à l'intérieur.",
      ],
      [KEEPER, "Quelque chose a faim, là-dessous. Fouille la grotte jusqu'au bout."],
    ],
    returnTexts: [
      'Au fond de la grotte, ta torche éclaire un mur de verre. Puis le mur se retourne. Tu viens de réveiller le [npc:100011].',
    ],
  },
  1001009: {
    name: 'Rapport urgent',
    givenTexts: [
      "Voilà donc ce qui a chassé les autres : le [npc:100011]. L'[npc:100003] doit l'apprendre tout de suite.",
    ],
    returnTexts: [
      [PLAYER, '[npc:100003] ! Au fond de la grotte, il y a un [npc:100011] haut comme ta maison.'],
      [PLAYER, 'Il a mangé les moutons et il grandit encore. Il faut le détruire maintenant.'],
    ],
  },
  1001010: {
    name: 'Éliminer le [npc:100011]',
    givenTexts: [
      [
        GIVER,
        'Haut comme ma maison... Personne au village ne mettra le pied dans cette grotte, et je les comprends.',
      ],
      [PLAYER, "Alors j'irai seul. J'ai vu ses yeux. Ce n'est qu'un crabe."],
      [GIVER, "Rien qu'un crabe. Que l'aube marche à tes côtés, {player}, et te ramène parmi nous."],
    ],
    returnTexts: [
      [KEEPER, "Je l'ai entendu tomber d'ici. On te chantera dans ce village longtemps après ma mort."],
    ],
  },
  1001011: {
    name: 'Rite de départ',
    givenTexts: [
      [
        GIVER,
        "Cette île est devenue trop petite pour toi. Va au [tile:90029] et demande au [npc:100007] de t'emmener à Aveon.",
      ],
      [
        GIVER,
        "Et porte ma lettre à [npc:100020], qui tient l'Auberge de la Fierté de l'Aube. Il me doit plus qu'un repas.",
      ],
    ],
    returnTexts: [
      [
        KEEPER,
        "À Aveon ? Alors accroche-toi bien. Les vents de la mer du Soleil levant changent d'avis plus vite qu'un roi.",
      ],
    ],
  },
  1001012: {
    name: 'Voyage vers Aveon',
    guide: "Trouve [npc:100020] à l'Auberge de la Fierté de l'Aube.",
    givenTexts: [
      [
        GIVER,
        "Une fois à terre, nos chemins se sépareront. Garde l'œil ouvert sur la route, mon ami : on dit que les démons y rôdent de nouveau.",
      ],
    ],
    returnTexts: [
      [
        KEEPER,
        "Tu m'apportes donc la [item:50002]. Son écriture ne s'est pas améliorée. Assieds-toi, mange, et demande-moi ce que tu veux : dans cette ville, je connais chaque porte et qui se tient derrière.",
      ],
    ],
  },
};

const sideStories: Record<number, QuestTexts> = {
  2000001: {
    name: 'Éliminer le [npc:100013]',
    givenTexts: [
      [
        GIVER,
        "AVIS DE RECHERCHE ! Le [npc:100013] s'est retranché au [tile:90014]. Qui l'abattra aura notre gratitude et une bourse d'or.",
      ],
    ],
    returnTexts: ["Félicitations ! Ces eaux sont de nouveau en paix. Arrache l'affiche et réclame ta prime."],
  },
  3000001: {
    name: 'La demande du glouton',
    givenTexts: [
      [
        GIVER,
        "Tu sens cette odeur ? Moi non plus ! Plus de crabe grillé depuis que ces bêtes ont pris la plage. C'est une tragédie.",
      ],
      [
        GIVER,
        'Apporte-moi cinq beaux morceaux de [item:50001], et cette bourse bien pleine est à toi. De toute façon, les pièces ne se grillent pas.',
      ],
    ],
    returnTexts: [
      [KEEPER, 'Oh, cela grésille encore ! Une excellente affaire pour nous deux. Surtout pour moi.'],
    ],
  },
  4000001: {
    name: 'Les ennuis du {returnTo}',
    givenTexts: [
      [
        GIVER,
        "Des pirates ! Ils ont brisé ma clôture en pleine nuit et emmené mes chevaux. Ramène-les avant qu'ils ne soient vendus, je t'en prie.",
      ],
    ],
    returnTexts: [
      [
        KEEPER,
        "Tous les quatre, et aucun ne boite ! Choisis... non, c'est moi qui choisis : ce poney t'a déjà adopté.",
      ],
    ],
  },
  5000001: {
    name: 'Trouver la petite tortue de mer',
    givenTexts: [
      [GIVER, 'Ma petite tortue de mer a disparu ! Je me suis seulement retournée pour cueillir une fleur.'],
      [GIVER, "Elle adore le sable chaud. Tu veux bien la chercher sur la plage ? S'il te plaît ?"],
    ],
    returnTexts: [
      [KEEPER, "Tu l'as trouvée ! Regarde, elle te fait signe. Viens, ma petite, on rentre à la maison."],
      [
        KEEPER,
        "Tu verras encore bien des choses dans notre village, promis. Et elle ne t'oubliera jamais. Moi non plus.",
      ],
    ],
    talks: { 100008: ["Te voilà, petite ! Tu manques terriblement à quelqu'un."] },
  },
};

export const quest: typeof english.quest = { ...mainStory, ...sideStories };
