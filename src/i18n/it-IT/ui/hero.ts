import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/hero';

export const hero: typeof english.hero = {
  capacitySubject: 'Capacità eroi',
  codex: {
    empty: 'Nessun eroe corrispondente',
    label: 'Codex',
  },
  convert: {
    desc: 'Converte eroi a 6 o più stelle in un eroe a tua scelta.',
    label: 'Converti',
  },
  disassemble: {
    confirm: 'Conferma lo smontaggio di eroi a 4 o più stelle',
    label: 'Smonta',
  },
  faction: {
    counter: 'Vantaggi di fazione',
  },
  fuse: {
    desc: 'Fonde eroi a 4 stelle in uno a 5, ed eroi a 5 stelle in uno a 6.',
    label: 'Fondi',
    refundLabel: 'Risorse restituite',
  },
  gem: {
    convert: 'Converti',
    convertTips:
      "Genera a caso il tipo di attributo. L'attributo attuale viene sostituito solo dopo la conferma. Annullando, i materiali non vengono restituiti.",
    lock: 'Blocca attributo',
    refine: 'Raffina',
    refineLimit: 'Limite di raffinamento raggiunto',
    refineTips: 'Potenzia gli attributi della gemma senza cambiarne il tipo.',
    replace: 'Sostituisci',
    upgradeLimit: 'Limite di miglioramento raggiunto',
    upgradeTips: 'Potenzia gli attributi della gemma. Seleziona "Blocca attributo" per mantenerne il tipo.',
  },
  hero: {
    empty: 'Nessun eroe',
    generic: createTemplate(
      'Eroe{2, plural, =100 {} other { [enum:factionType.{2}.name]}}{1, plural, =-1 {} other { a {1} stelle}}',
    ),
    label: 'Eroe',
  },
  level: {
    upgrade: createTemplate('Lv +{1}'),
    upTitle: 'Sali di livello',
  },
  material: {
    factions: 'Fazioni adatte',
  },
  materialTips: [
    "Gli eroi smontati restituiscono l'equipaggiamento e i materiali spesi per livelli, ascensione, potenziamento e raffinamento delle gemme.",
  ],
  next: 'Eroe successivo',
  previous: 'Eroe precedente',
  rarity: {
    2000: 'Comune',
    4000: 'Raro',
    6000: 'Epico',
    8000: 'Leggendario',
    10000: 'Mitico',
    12000: 'Eterno',
    label: 'Rarità',
    tip: 'Più alta è la rarità, più Reliquie del veggente servono per scambiare eroi nel Negozio evocazioni',
    txt_2000: 'Comune',
    txt_4000: 'Raro',
    txt_6000: 'Super raro',
    txt_8000: 'Ultra raro',
    txt_10000: 'Rarità suprema',
    txt_12000: 'Eterno',
  },
  replace: {
    desc: 'Sostituisce a caso eroi a 4 e 5 stelle.',
    empty: 'Nessun eroe da sostituire',
    label: 'Sostituisci',
  },
  revert: {
    desc: "Riporta l'eroe allo stato originale.",
    label: 'Ripristina',
  },
  select: {
    label: 'Scegli',
    unlockTip: "Sbloccare l'eroe?",
  },
  shard: 'Frammento',
  skill: {
    label: 'Abilità',
    level: createTemplate('Si sblocca al livello {1}'),
    levels: 'Anteprima abilità',
  },
  star: {
    label: 'Stelle',
    level: createTemplate('{1, plural, one {# stella} other {# stelle}}'),
    preview: 'Anteprima ascensione',
  },
  tier: {
    ascend: 'Ascendi',
  },
};
