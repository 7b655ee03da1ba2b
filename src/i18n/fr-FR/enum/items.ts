/*
 * Provides the French wording for assets, gear slots, item actions, shops, summons and payment
 * states. Assets and summons go through enumNames, so an entry can carry an explanation after its
 * name; the rest go through enumTexts with a single label. Some labels are the same for different
 * keys, so code must tell entries apart by enum value and not by the text shown.
 */
import { enumNames, enumTexts } from '@/i18n-shared/enum-texts';
import { AssetType, GearType, ItemUseType, PaymentStatus, ShopType, SummonType } from '@/proto-enums';

/**
 * Every entry has both a name and a description, even where hero and item merely repeat the name.
 * The expedition and solitary restoratives are separate assets with different reach:
 * expeditionHeal restores all HP of "un héros", solitaryHeal those of "héros actuel". Keep that
 * difference when rewording.
 */
export const assetType = enumNames(AssetType, {
  achievementPoint: ['Points de succès', 'Points obtenus après avoir accompli des missions de succès.'],
  bountyPoint: ['Points de prime', 'Servent à accepter des quêtes de prime, riches en récompenses.'],
  gold: ["Pièces d'or", 'La monnaie de base du jeu.'],
  diamond: ['Diamants', 'La monnaie premium du jeu.'],
  gear: ['Équipement', 'Équipements et armements'],
  exp: ['Expérience', 'Augmente le niveau du joueur et débloque plus de fonctionnalités.'],
  expeditionEnergy: ['Sang de démon', "Restaure toute l'énergie d'un héros."],
  expeditionHeal: ['Pain magique', "Restaure tous les PV d'un héros."],
  expeditionRevive: ["Pierre d'âme", 'Ressuscite un héros spécifique.'],
  guildExp: [
    'Expérience de guilde',
    "L'expérience de guilde reflète le niveau de développement de la guilde.",
  ],
  hero: ['Héros', 'Héros'],
  heroExp: ['Expérience de héros', "Utilisée pour augmenter le niveau des héros dans l'interface des héros."],
  item: ['Objet', 'Objet'],
  summonShard: [
    "Éclat d'invocation",
    'Éclats obtenus après une invocation de héros, utilisables pour invoquer des éclats de héros.',
  ],
  trinket: ['Accessoires', 'Accessoires et porte-bonheur'],
  vipExp: [
    'Expérience VIP',
    "Expérience permettant d'augmenter le niveau VIP et de débloquer plus d'avantages.",
  ],
  solitaryCoin: [
    'Pièce solitaire',
    "Augmente la limite d'achat d'un objet aléatoire dans la Boutique Solitaire",
  ],
  solitaryEnergy: ['Énergie solitaire', "Restaure entièrement l'énergie du héros actuel"],
  solitaryHeal: ['Soin solitaire', 'Restaure entièrement les PV du héros actuel'],
  solitaryPoison: ['Poison', 'Empoisonne le boss actuel du niveau.'],
  identifiedGear: ['Équipement identifié', 'Équipement ayant déjà été identifié'],
  mount: ['Monture', 'Augmente la vitesse de déplacement'],
  crystal: ['Cristal', 'Monnaie rare en jeu'],
});

/**
 * attrSource in enum/heroes.ts repeats these ten labels for the bonuses each slot gives, so change
 * a slot name in both tables.
 */
export const gearType = enumTexts(GearType, {
  weapon: 'Arme',
  ring: 'Bague',
  helmet: 'Casque',
  armor: 'Armure',
  belt: 'Ceinture',
  boots: 'Bottes',
  cloak: 'Cape',
  bracers: 'Brassards',
  gloves: 'Gants',
  shield: 'Bouclier',
});

export const itemUseType = enumTexts(ItemUseType, {
  none: '',
  use: 'Utiliser',
  assemble: 'Assembler',
  summon: 'Invoquer',
});

/**
 * Keys such as gold, arena and guild also occur in other enums; here they name the shop, so the
 * label includes "Boutique".
 */
export const shopType = enumTexts(ShopType, {
  gold: "Boutique d'or",
  general: 'Boutique générale',
  daily: 'Boutique du jour',
  arena: "Boutique d'arène",
  expedition: "Boutique d'expédition",
  guild: 'Boutique de guilde',
  hero: 'Boutique des héros',
  wheel: 'Boutique de la roue',
  summon: "Boutique d'invocation",
  battlePass: 'Boutique du Passe',
});

/**
 * Each key ending in 10 shows the same name as its counterpart without it: basic and basic10 both
 * read "Basique". A screen that offers both needs something besides this label to tell them apart.
 * Just basic, premium and point carry a description, so the second string may be absent. The seer
 * entries reuse the faction names from enum/heroes.ts.
 */
export const summonType = enumNames(SummonType, {
  basic: ['Basique', 'Invoque des héros de 1 à 5 étoiles'],
  basic10: ['Basique'],
  premium: ['Premium', 'Invoque des héros de 3 à 5 étoiles. Une invocation ×10 garantit un héros 5 étoiles.'],
  premium10: ['Premium'],
  point: ['Éclats', 'Héros 5 étoiles garanti'],
  seerUndead: ['Mort-vivant'],
  seerUndead10: ['Mort-vivant'],
  seerArcane: ['Arcane'],
  seerArcane10: ['Arcane'],
  seerDemon: ['Abysse'],
  seerDemon10: ['Abysse'],
  seerNature: ['Nature'],
  seerNature10: ['Nature'],
  seerLightAndShadow: ['Lumière/Ombre'],
  seerLightAndShadow10: ['Lumière/Ombre'],
});

/**
 * approved does not mean finished: it reads "Paiement en cours", and completed is the state shown
 * as a success.
 */
export const paymentStatus = enumTexts(PaymentStatus, {
  approved: 'Paiement en cours',
  completed: 'Paiement réussi',
  declined: 'Paiement refusé',
  error: 'Erreur de paiement',
});
