import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/hero';

export const hero: typeof english.hero = {
  capacitySubject: 'Capacidad de héroes',
  codex: {
    empty: 'No se encontraron héroes',
    label: 'Códice',
  },
  convert: {
    desc: 'Convierte héroes de 6 estrellas o más en un héroe específico.',
    label: 'Convertir',
  },
  disassemble: {
    confirm: 'Confirma el desmontaje de héroes de 4 estrellas o más',
    label: 'Desmontar',
  },
  faction: {
    counter: 'Ventaja de facción',
  },
  fuse: {
    desc: 'Fusiona héroes de 4 estrellas en uno de 5, y de 5 estrellas en uno de 6.',
    label: 'Fusionar',
    refundLabel: 'Recursos que recuperas',
  },
  gem: {
    convert: 'Convertir',
    convertTips:
      'Genera tipos de atributo al azar. El atributo actual solo se reemplaza si confirmas. Cancelar no devuelve los materiales.',
    lock: 'Bloquear atributo',
    refine: 'Refinar',
    refineLimit: 'Límite de refinamiento alcanzado',
    refineTips: 'Mejora los atributos de la gema. No cambia su tipo.',
    replace: 'Reemplazar',
    upgradeLimit: 'Límite de mejora alcanzado',
    upgradeTips: 'Mejora los atributos de la gema. Marca "Bloquear atributo" para conservar su tipo.',
  },
  hero: {
    empty: 'No hay héroes',
    generic: createTemplate(
      'Héroe{2, plural, =100 {} =101 { mixto} =102 { básico} other { de [enum:factionType.{2}.name]}}{1, plural, =-1 {} other { de {1} estrellas}}',
    ),
    label: 'Héroe',
  },
  level: {
    upgrade: createTemplate('Nv +{1}'),
    upTitle: 'Subir de nivel',
  },
  material: {
    factions: 'Facciones válidas',
  },
  materialTips: [
    'Al desmontar un héroe recuperas su equipo y los materiales gastados en nivel, ascenso y gemas.',
  ],
  next: 'Héroe siguiente',
  previous: 'Héroe anterior',
  rarity: {
    2000: 'Común',
    4000: 'Raro',
    6000: 'Épico',
    8000: 'Legendario',
    10000: 'Mítico',
    12000: 'Eterno',
    label: 'Rareza',
    tip: 'Cuanto más raro es un héroe, más reliquias del vidente cuesta en la tienda de invocación',
    txt_2000: 'Común',
    txt_4000: 'Raro',
    txt_6000: 'Súper raro',
    txt_8000: 'Ultra raro',
    txt_10000: 'Raro supremo',
    txt_12000: 'Eterno',
  },
  replace: {
    desc: 'Reemplaza al azar héroes de 4 y 5 estrellas.',
    empty: 'No hay héroes para reemplazar',
    label: 'Reemplazar',
  },
  revert: {
    desc: 'Devuelve un héroe a su estado original.',
    label: 'Revertir',
  },
  select: {
    label: 'Seleccionar',
    unlockTip: '¿Confirmas desbloquear al héroe?',
  },
  shard: 'Fragmento',
  skill: {
    label: 'Habilidades',
    level: createTemplate('Se desbloquea en el nivel {1}'),
    levels: 'Niveles de la habilidad',
  },
  star: {
    label: 'Estrella',
    level: createTemplate('{1, plural, one {# estrella} other {# estrellas}}'),
    preview: 'Vista previa del ascenso',
  },
  tier: {
    ascend: 'Ascender',
  },
};
