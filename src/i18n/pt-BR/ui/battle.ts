/*
 * Provides the Portuguese texts of the battle screen, from playback controls and results to the
 * line-by-line combat log.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/battle';

/**
 * Log templates take named arguments, so word order is free. Those with an actor also name the
 * skill: damage gives "A usa S em B e causa 120 de dano", while decHealth, without an actor, gives
 * "B recebe 120 de dano". The back label reads "Fundo", the counterpart of front, and does not
 * mean going back.
 */
export const battle: typeof english.battle = {
  artifactTip: 'Nenhum artefato equipado',
  audio: {
    mute: 'Silenciar música e efeitos da batalha',
    unmute: 'Ativar música e efeitos da batalha',
  },
  auto: 'Auto',
  autoStop: 'Parar',
  back: 'Fundo',
  berserk: {
    attackBonus: createTemplate('ATQ +{1}'),
    label: 'Fúria',
  },
  block: 'Bloqueio',
  defeat: 'Derrota',
  front: 'Frente',
  log: {
    addBuff: createTemplate('{target} recebe {buff}'),
    castBuff: createTemplate('{actor} usa {skill} e {target} recebe {buff}'),
    damage: createTemplate('{actor} usa {skill} em {target} e causa {value} de dano'),
    decHealth: createTemplate('{target} recebe {value} de dano'),
    gainEnergy: createTemplate('{target} ganha {value} de energia'),
    heal: createTemplate('{actor} usa {skill} em {target} e restaura {value} PV'),
    label: 'Registro',
    loseEnergy: createTemplate('{target} perde {value} de energia'),
    round: createTemplate('Rodada {1}'),
  },
  next: 'Próximo',
  rerun: 'Ver de novo',
  sceneAnimation: {
    disable: 'Desativar animação do cenário de batalha',
    enable: 'Ativar animação do cenário de batalha',
  },
  skip: 'Pular para o fim',
  stat: {
    attack: 'Ataque',
    damage: 'Dano',
    defend: 'Defesa',
    heal: 'Cura',
    label: 'Estatísticas',
  },
  timeUp: 'Não há mais rodadas',
  title: 'Batalha',
  victory: 'Vitória',
};
