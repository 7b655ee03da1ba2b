/*
 * Brazilian Portuguese names and descriptions of events, keyed by event id. Each row is a short
 * pair, name first and description second, and the helper turns the rows into the shape that the
 * English table has. The pair order matters because nothing else marks which text is which.
 */
import { toNameDescTable } from '@/i18n-shared/text-tables';
import type * as english from '@/i18n/en-US/cfg/event';

/**
 * Ids 1008 to 1011 share one name but are separate entries, so do not merge them. Figures are
 * written into the sentences: under 1014 the EXP bonus ends 10 levels below the highest, so at
 * level 70 if the highest is 80, and under 1018 a 20% refund on 50 premium summons is 10.
 */
export const event: typeof english.event = toNameDescTable({
  1001: ['Check-in diário', 'Faça check-in para resgatar recompensas. Renovado a cada 30 dias.'],
  1002: ['Passe mensal', 'Compre uma vez para resgatar recompensas 30 vezes, uma por dia.'],
  1003: ['Invocação de herói iniciante', ''],
  1004: ['Recompensas online', 'Fique online pelo tempo necessário para resgatar recompensas.'],
  1005: ['Missões de 7 dias', 'Missões de sete dias pensadas para iniciantes se desenvolverem.'],
  1006: ['Pacote de valor de 7 dias', 'Os valores de compra são acumulados ao longo de sete dias.'],
  1007: ['Corrida de nível limitada', 'Alcance o nível alvo em sete dias para resgatar recompensas de luxo.'],
  1008: ['Troca por tempo limitado', ''],
  1009: ['Troca por tempo limitado', ''],
  1010: ['Troca por tempo limitado', ''],
  1011: ['Troca por tempo limitado', ''],
  1012: ['Dias de compra', 'O evento é reiniciado após todas as recompensas serem resgatadas.'],
  1013: [
    'Compra acumulada',
    'O evento é reiniciado após todas as recompensas serem resgatadas. O valor excedente é mantido após a reinicialização.',
  ],
  1014: [
    'Fundo de nível',
    'Suba de nível para resgatar recompensas. Após ativar: +30% de EXP do jogador até ficar a 10 níveis do mais alto.',
  ],
  1015: ['Compra acumulada limitada', ''],
  1016: [
    'Compra acumulada diária',
    'Atinja o valor de compra para resgatar recompensas. Atualiza diariamente.',
  ],
  1017: ['Pacote diário', 'Resgate pacotes bônus. Atualiza diariamente.'],
  1018: [
    'Reembolso de pergaminho de invocação',
    'Resgate para receber um reembolso único de 20% do total de Invocações Premium.',
  ],
  1019: ['Pacote social', 'Convide amigos para vincular e resgatar recompensas.'],
  1020: ['Passe mensal grátis', ''],
});
