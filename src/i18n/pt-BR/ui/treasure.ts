import type * as english from '@/i18n/en-US/ui/treasure';

export const treasure: typeof english.treasure = {
  attackGain: 'Recompensa de ataque',
  bossGain: 'Recompensa do chefe',
  empty: 'Nenhum Lorde do Tesouro disponível',
  helpTips: [
    'Você vê os Lordes do Tesouro descobertos por amigos e membros da guilda',
    'Atacar Lordes do Tesouro rende pontos; as recompensas semanais seguem a classificação',
    'Use Sigilos de Amizade para invocar um Lorde do Tesouro na hora, sem gastar tentativas de caça',
  ],
  hunt: 'Caçar',
  killGain: 'Recompensa de abate',
  ownerGain: 'Recompensa de descoberta',
  ownerGainTip: 'Quando o chefe é derrotado, quem o descobriu recebe as recompensas pelo Correio',
  regenTime: 'Próxima tentativa',
  skipBattle: 'Pular batalha',
  summon: 'Invocar',
  summonBossTip: 'Gastar Sigilos de Amizade invoca um Lorde do Tesouro sem usar tentativas de caça',
};
