/*
 * Gives the Portuguese name and story of the two world bosses, keyed by boss number and held to
 * the shape of the English table.
 */
import type * as english from '@/i18n/en-US/cfg/world-boss';

/**
 * Names join an epithet and a proper name with a middle dot; the story repeats only the proper
 * name, so rename both together.
 */
export const worldBoss: typeof english.worldBoss = {
  1: {
    name: 'Tecelão da Névoa · Morzar',
    desc: 'Morzar habita onde o pântano engoliu a estrada. De seu hálito e das vozes dos afogados, tece uma névoa em que exércitos inteiros se perderam. Quando os sinos das vilas da fronteira tocam sem vento, é porque ele chegou mais perto.',
  },
  2: {
    name: 'Coração Definhado · Barluk',
    desc: 'Barluk foi um dia o guardião do bosque mais antigo, até que vieram os machados e seu coração secou. Agora o gigante vaga pela terra ao anoitecer, e onde ele descansa nada cresce por cem anos. Há quem diga que ainda procura a semente que devia proteger.',
  },
};
