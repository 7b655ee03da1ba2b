import { toNameDescTable } from '@/i18n-shared/records';
import type * as english from '@/i18n/en-US/cfg/item';

const CHOICE = 'Choisissez une récompense parmi plusieurs options à chaque utilisation.';

export const item: typeof english.item = toNameDescTable({
  10001: [
    "Points d'honneur",
    'Obtenus lors des défis de [feat:arena]. Peuvent être dépensés dans la [enum:shopType.3].',
  ],
  10002: ["Éclats d'âme", 'Obtenus en démontant des héros. Peuvent être dépensés dans la [enum:shopType.6].'],
  10003: ["Réputation d'expédition", "S'obtient en [feat:expedition]. Se dépense dans la [enum:shopType.4]."],
  10004: [
    'Contribution de guilde',
    'Obtenue grâce aux activités de guilde. Peut être dépensée dans la [enum:shopType.5].',
  ],
  10005: ['Insigne de courage', "Un insigne pour les braves. Nécessaire à l'ascension des héros."],
  10006: ['Malachite', "Une pierre d'un vert profond. Nécessaire pour améliorer les gemmes de héros."],
  10007: ["Ticket de défi d'arène", "Donne droit à un défi d'[feat:arena]."],
  10008: ["Pièce d'argent porte-bonheur", "Une pièce d'argent qui fait tourner la [feat:wheel] une fois."],
  10009: ["Pièce d'or porte-bonheur", "Une pièce d'or qui fait tourner une fois la [feat:wheel] premium."],
  10010: ["Sceau d'invocation", "Sceau marqué d'un cercle mystique, utilisé pour [enum:cmdSource.93]."],
  10011: ["Parchemin d'invocation", 'Parchemin couvert de mots anciens, utilisé pour [enum:cmdSource.95].'],
  10012: ['Sceau de Voyant', "La marque d'un voyant, utilisée pour une invocation de voyant."],
  10013: ['Essence de remplacement', 'Remplace un héros de 4 ou 5 étoiles par un autre de la même faction.'],
  10014: [
    'Relique de Voyant',
    "Obtenue par les invocations de voyant. S'échange contre des héros dans la [enum:shopType.8].",
  ],
  10015: ["Ticket d'actualisation de primes", 'Rafraîchit les quêtes de prime sans dépenser de diamants.'],
  10016: ['Points de roue', 'Se gagnent à la [feat:wheel]. Se dépensent dans la [enum:shopType.7].'],
  10017: ["Sceau d'amitié", "Un gage d'amitié. Invoque un seigneur des trésors dans la [feat:treasure]."],
  10018: ["Lingot d'argent", "De l'argent simple et lourd. Nécessaire pour monter le niveau des artefacts."],
  10019: ["Lingot d'or", "De l'or pur. Nécessaire pour monter le palier d'un artefact."],
  10020: [
    'Essence de remplacement éternelle',
    "Une essence qui ne s'éteint jamais. Convertit les héros de 6 étoiles et plus.",
  ],
  10021: [
    'Trèfle à quatre feuilles',
    "Une belle trouvaille. S'échange contre des récompenses pendant les événements.",
  ],
  10022: ['Fleur', "Encore toute fraîche. S'échange contre des récompenses pendant les événements."],
  10023: ['Plume', "Légère comme un soupir. S'échange contre des récompenses pendant les événements."],
  10024: [
    'Clochette',
    "Elle sonne toute seule à minuit. S'échange contre des récompenses pendant les événements.",
  ],
  10025: ['Pièce du Passe de combat', 'Peut être dépensée dans la [enum:shopType.9].'],
  10026: ["Sceau d'identification", "Fixe une qualité minimale lors de l'identification d'un équipement."],
  20001: ['Éclat de héros 3 étoiles', 'Collectez 20 éclats pour invoquer un héros 3 étoiles.'],
  20002: ['Éclat de héros 4 étoiles', 'Collectez 30 éclats pour invoquer un héros 4 étoiles.'],
  20003: ['Éclat Mort-vivant 4 étoiles', 'Collectez 30 éclats pour invoquer un héros Mort-vivant 4 étoiles.'],
  20004: ['Éclat Arcanique 4 étoiles', 'Collectez 30 éclats pour invoquer un héros Arcanique 4 étoiles.'],
  20005: ['Éclat Abysse 4 étoiles', 'Collectez 30 éclats pour invoquer un héros Abysse 4 étoiles.'],
  20006: ['Éclat Nature 4 étoiles', 'Collectez 30 éclats pour invoquer un héros Nature 4 étoiles.'],
  20007: ['Éclat Ombre 4 étoiles', 'Collectez 30 éclats pour invoquer un héros Ombre 4 étoiles.'],
  20008: ['Éclat Lumière 4 étoiles', 'Collectez 30 éclats pour invoquer un héros Lumière 4 étoiles.'],
  20009: ['Éclat de héros 5 étoiles', 'Collectez 50 éclats pour invoquer un héros 5 étoiles.'],
  20010: ['Éclat Mort-vivant 5 étoiles', 'Collectez 50 éclats pour invoquer un héros Mort-vivant 5 étoiles.'],
  20011: ['Éclat Arcanique 5 étoiles', 'Collectez 50 éclats pour invoquer un héros Arcanique 5 étoiles.'],
  20012: ['Éclat Abysse 5 étoiles', 'Collectez 50 éclats pour invoquer un héros Abysse 5 étoiles.'],
  20013: ['Éclat Nature 5 étoiles', 'Collectez 50 éclats pour invoquer un héros Nature 5 étoiles.'],
  20014: ['Éclat Ombre 5 étoiles', 'Collectez 50 éclats pour invoquer un héros Ombre 5 étoiles.'],
  20015: ['Éclat Lumière 5 étoiles', 'Collectez 50 éclats pour invoquer un héros Lumière 5 étoiles.'],
  20016: [
    'Éclat Lumière/Ombre 5 étoiles',
    'Collectez 50 éclats pour invoquer aléatoirement un héros Lumière ou Ombre.',
  ],
  20017: [
    "Éclat d'élite Mort-vivant",
    "Collectez 50 éclats pour invoquer un héros d'élite Mort-vivant 5 étoiles.",
  ],
  20018: [
    "Éclat d'élite Arcanique",
    "Collectez 50 éclats pour invoquer un héros d'élite Arcanique 5 étoiles.",
  ],
  20019: ["Éclat d'élite Abysse", "Collectez 50 éclats pour invoquer un héros d'élite Abysse 5 étoiles."],
  20020: ["Éclat d'élite Nature", "Collectez 50 éclats pour invoquer un héros d'élite Nature 5 étoiles."],
  20021: ['Parchemin de prime', "Accorde 1 000 points de prime à l'utilisation."],
  20022: ['Éclat de sceau de Voyant', 'Collectez 50 éclats pour fabriquer un [item:10012].'],
  20023: [
    'Pass mensuel basique',
    'Accorde les récompenses instantanément et ajoute 30 jours de réclamation au Pass mensuel basique.',
  ],
  20024: [
    'Pass mensuel premium',
    'Accorde les récompenses instantanément et ajoute 30 jours de réclamation au Pass mensuel premium.',
  ],
  20025: [
    "Coffre d'équipement débutant I",
    "Utilisez-le pour recevoir de l'équipement vert identifié, des matériaux d'invocation et le coffre suivant.",
  ],
  20026: [
    "Coffre d'équipement débutant II",
    "Utilisable au niv. 30. Accorde de l'équipement bleu identifié, des matériaux d'invocation et le coffre suivant.",
  ],
  20027: [
    "Coffre d'équipement débutant III",
    "Utilisable au niv. 60. Accorde de l'équipement violet identifié et des matériaux d'invocation.",
  ],
  20030: [
    "Éclat d'élite des quatre factions",
    "Collectez 50 éclats pour invoquer un héros d'élite 5 étoiles d'une faction de base.",
  ],
  30001: ['Coffre au choix : croissance des quatre factions', CHOICE],
  30002: ['Coffre au choix : sommet Lumière/Ombre', CHOICE],
  30003: ['Coffre au choix : Lumière/Ombre', CHOICE],
  30004: ['Coffre au choix : Lumière/Ombre classique', CHOICE],
  30005: ["Coffre au choix : piliers de l'arène", CHOICE],
  30006: ['Coffre au choix : Lumière/Ombre glorieux', CHOICE],
  40001: ["Éclat d'accessoire bleu", 'Collectez 20 éclats pour fabriquer un accessoire bleu aléatoire.'],
  40002: ["Éclat d'accessoire violet", 'Collectez 30 éclats pour fabriquer un accessoire violet aléatoire.'],
  40003: ["Éclat d'accessoire orange", 'Collectez 50 éclats pour fabriquer un accessoire orange aléatoire.'],
  40004: ["Éclat d'accessoire rouge", 'Collectez 100 éclats pour fabriquer un accessoire rouge aléatoire.'],
  40005: [
    "Éclat d'accessoire orange exclusif",
    'Collectez 50 éclats pour fabriquer un accessoire orange aléatoire, propre à une faction.',
  ],
  40006: [
    "Éclat d'accessoire rouge exclusif",
    'Collectez 100 éclats pour fabriquer un accessoire rouge aléatoire, propre à une faction.',
  ],
  50001: ['Délicieuse chair de crabe', "Douce, blanche, et encore parfumée par la mer. Hein l'attend déjà."],
  50002: [
    "Lettre de l'Ancien",
    "Kane, voici [me], qui a sauvé notre village. La ville est grande et les temps sont sombres. Offre-lui un lit, un repas chaud et tes bons conseils. — L'Ancien de l'Île de l'Aube",
  ],
  50003: [
    'Chevaux perdus',
    'Ils ont fui les pirates et ne se fient plus à personne. Ramenez-les au marchand de chevaux.',
  ],
});
