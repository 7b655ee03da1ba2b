/*
 * Supplies the French texts of the treasure boss hunt, as fixed strings without placeholders.
 */
import type * as english from '@/i18n/en-US/ui/treasure';

/**
 * The friendship seal rule is worded twice, as the last help tip and in summonBossTip, so a change
 * to that rule has to reach both. Double quotes appear just where a text contains an apostrophe.
 */
export const treasure: typeof english.treasure = {
  attackGain: "Récompense d'attaque",
  bossGain: 'Récompense de boss',
  empty: 'Aucun seigneur des trésors disponible',
  helpTips: [
    'Vous voyez les seigneurs des trésors découverts par vos amis et votre guilde',
    'Attaquer un seigneur des trésors rapporte des points ; les récompenses de la semaine dépendent du classement',
    "Utilisez des sceaux d'amitié pour invoquer aussitôt un seigneur des trésors sans dépenser de tentative",
  ],
  hunt: 'Chasse',
  killGain: "Récompense d'élimination",
  ownerGain: 'Récompense de découverte',
  ownerGainTip: "Quand le boss est vaincu, celui qui l'a découvert reçoit sa récompense par courrier",
  regenTime: 'Prochaine tentative',
  skipBattle: 'Passer le combat',
  summon: 'Invoquer',
  summonBossTip:
    "Dépensez des sceaux d'amitié pour invoquer directement un seigneur des trésors sans utiliser de tentatives de chasse",
};
