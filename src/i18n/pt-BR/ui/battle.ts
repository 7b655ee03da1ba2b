import type * as english from '@/i18n/en-US/ui/battle';
import { createTemplate } from '@/i18n-shared/template';

export const battle: typeof english.battle = {
  artifactTip: 'Nenhum artefato equipado',
  audio: {
    mute: 'Silenciar música e efeitos da batalha',
    unmute: 'Ativar música e efeitos da batalha',
  },
  auto: 'Auto',
  autoStop: 'Stop',
  back: 'Fundo',
  berserk: {
    attackBonus: createTemplate('ATQ +{1}'),
    label: 'Fúria',
  },
  block: 'Bloquear',
  defeat: 'Derrota',
  front: 'Frente',
  log: {
    apply: 'aplica',
    buffGain: 'ganha',
    damageUnit: ' de dano',
    deals: 'causa',
    energyUnit: ' de energia',
    gain: 'ganha',
    healUnit: ' PV',
    label: 'Registro',
    receive: 'recebe',
    reduce: 'perde',
    restore: 'restaura',
    round: createTemplate('Rodada {1}'),
    to: 'a',
    use: 'usa',
  },
  next: 'Próximo',
  rerun: 'Ver de novo',
  sceneAnimation: {
    disable: 'Desativar animação do cenário de batalha',
    enable: 'Ativar animação do cenário de batalha',
  },
  skip: 'Pular para o fim',
  stat: {
    attack: 'Atacar',
    damage: 'Dano',
    defend: 'Defender',
    heal: 'Cura',
    label: 'Estatísticas',
  },
  timeUp: 'Não há mais rodadas',
  title: 'Batalha',
  victory: 'Vitória',
};
