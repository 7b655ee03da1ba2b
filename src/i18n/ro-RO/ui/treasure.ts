/*
 * Holds the Romanian texts for hunting treasure lords, where attacking, killing and discovering
 * one are rewarded separately.
 */
import type * as english from '@/i18n/en-US/ui/treasure';

/**
 * `summonBossTip` repeats the rule of the last help tip, that friendship seals summon a lord
 * without using hunting attempts, so a change to one belongs in both.
 */
export const treasure: typeof english.treasure = {
  attackGain: 'Recompensă de atac',
  bossGain: 'Recompensă boss',
  empty: 'Niciun lord de comori disponibil',
  helpTips: [
    'Vezi lorzii de comori descoperiți de prieteni și de membrii breslei',
    'Atacarea lorzilor de comori aduce puncte; recompensele săptămânale urmează clasamentul',
    'Folosește sigilii de prietenie pentru a invoca pe loc un lord de comori, fără încercări de vânătoare',
  ],
  hunt: 'Vânează',
  killGain: 'Recompensă de ucidere',
  ownerGain: 'Recompensă de descoperire',
  ownerGainTip: 'Când boss-ul este învins, cel care l-a descoperit primește recompensele prin mesaj',
  regenTime: 'Încercare nouă peste',
  skipBattle: 'Sari peste luptă',
  summon: 'Invocă',
  summonBossTip:
    'Folosind sigilii de prietenie, invoci direct un lord de comori, fără încercări de vânătoare',
};
