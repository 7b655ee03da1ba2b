import type * as english from '@/i18n/en-US/ui/treasure';

export const treasure: typeof english.treasure = {
  attackGain: 'Recompensă de atac',
  bossGain: 'Recompensă boss',
  empty: 'Niciun lord al comorilor disponibil',
  helpTips: [
    'Vezi lorzii comorilor descoperiți de prieteni și de membrii breslei',
    'Atacarea lorzilor comorilor aduce puncte; recompensele săptămânale urmează clasamentul',
    'Folosește [item:10017] pentru a invoca pe loc un lord al comorilor, fără încercări de vânătoare',
  ],
  hunt: 'Vânează',
  killGain: 'Recompensă de ucidere',
  ownerGain: 'Recompensă de descoperire',
  ownerGainTip: 'Când boss-ul este învins, cel care l-a descoperit primește recompensele prin mesaj',
  regenTime: 'Încercare nouă în',
  skipBattle: 'Sari peste luptă',
  summon: 'Invocă',
  summonBossTip: 'Folosind [item:10017] invoci direct un lord al comorilor, fără încercări de vânătoare',
};
