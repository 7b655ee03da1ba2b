import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/hero';

export const hero: typeof english.hero = {
  capacitySubject: 'Capacidade de heróis',
  codex: {
    empty: 'Nenhum herói encontrado',
    label: 'Códice',
  },
  convert: {
    desc: 'Converte heróis de 6 estrelas ou mais em um herói à sua escolha.',
    label: 'Converter',
  },
  disassemble: {
    confirm: 'Confirmar desmontagem de heróis de 4 estrelas ou mais',
    label: 'Desmontar',
  },
  faction: {
    counter: 'Vantagens de facção',
  },
  fuse: {
    desc: 'Funde heróis de 4 estrelas em um de 5, e os de 5 em um de 6.',
    label: 'Fundir',
    refundLabel: 'Recursos devolvidos',
  },
  gem: {
    convert: 'Converter',
    convertTips:
      'Gera tipos de atributo aleatórios. O atributo atual só é substituído após a confirmação. Cancelar não devolve os materiais.',
    lock: 'Travar atributo',
    refine: 'Refinar',
    refineLimit: 'Limite de refino atingido',
    refineTips: 'Aprimora os atributos da gema sem mudar o tipo.',
    replace: 'Substituir',
    upgradeLimit: 'Limite de aprimoramento atingido',
    upgradeTips: 'Aprimora os atributos da gema. Marque "Travar atributo" para manter o tipo.',
  },
  hero: {
    empty: 'Nenhum herói',
    generic: createTemplate(
      'Herói{2, plural, =100 {} =101 { misto} =102 { básico} other { de [enum:factionType.{2}.name]}}{1, plural, =-1 {} other { de {1} estrelas}}',
    ),
    label: 'Herói',
  },
  level: {
    upgrade: createTemplate('Nv +{1}'),
    upTitle: 'Subir nível',
  },
  material: {
    factions: 'Facções compatíveis',
  },
  materialTips: [
    'Heróis desmontados devolvem o equipamento e os materiais gastos em níveis, ascensão, aprimoramento e refino de gemas.',
  ],
  next: 'Próximo herói',
  previous: 'Herói anterior',
  rarity: {
    2000: 'Comum',
    4000: 'Raro',
    6000: 'Épico',
    8000: 'Lendário',
    10000: 'Mítico',
    12000: 'Eterno',
    label: 'Raridade',
    tip: 'Quanto maior a raridade, mais Relíquias do Vidente custa trocar por heróis na Loja de Invocação',
    txt_2000: 'Comum',
    txt_4000: 'Raro',
    txt_6000: 'Super Raro',
    txt_8000: 'Altamente Raro',
    txt_10000: 'Ultra Raro',
    txt_12000: 'Eterno',
  },
  replace: {
    desc: 'Substitui aleatoriamente heróis de 4 e 5 estrelas.',
    empty: 'Nenhum herói para substituir',
    label: 'Substituir',
  },
  revert: {
    desc: 'Devolve o herói ao estado original.',
    label: 'Reverter',
  },
  select: {
    label: 'Selecionar',
    unlockTip: 'Desbloquear este herói?',
  },
  shard: 'Fragmento',
  skill: {
    label: 'Habilidades',
    level: createTemplate('Desbloqueado no nível {1}'),
    levels: 'Prévia das habilidades',
  },
  star: {
    label: 'Estrelas',
    level: createTemplate('{1, plural, one {# estrela} other {# estrelas}}'),
    preview: 'Prévia da ascensão',
  },
  tier: {
    ascend: 'Ascender',
  },
};
