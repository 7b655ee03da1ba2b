/*
 * Supplies the Italian texts for hunting, summoning and fighting treasure bosses, with one label
 * for each kind of reward.
 */
import type * as english from '@/i18n/en-US/ui/treasure';

/**
 * The last help tip and summonBossTip state the same rule, that summoning with seals costs no hunt
 * attempts, so reword them together.
 */
export const treasure: typeof english.treasure = {
  attackGain: 'Ricompensa attacco',
  bossGain: 'Ricompensa boss',
  empty: 'Nessun Signore dei tesori disponibile',
  helpTips: [
    'Vedi i Signori dei tesori scoperti da amici e membri della gilda',
    'Attaccare i Signori dei tesori dà punti; le ricompense settimanali seguono la classifica',
    "Usa i Sigilli dell'amicizia per evocare subito un Signore dei tesori, senza spendere tentativi di caccia",
  ],
  hunt: 'Caccia',
  killGain: 'Ricompensa uccisione',
  ownerGain: 'Ricompensa scoperta',
  ownerGainTip: "Quando il boss viene sconfitto, chi l'ha scoperto riceve le ricompense via posta",
  regenTime: 'Prossimo tentativo',
  skipBattle: 'Salta battaglia',
  summon: 'Evoca',
  summonBossTip: "Spendere Sigilli dell'amicizia evoca un Signore dei tesori senza usare tentativi di caccia",
};
