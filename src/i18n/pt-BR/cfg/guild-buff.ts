/*
 * Brazilian Portuguese guild buff names, one comma-separated list per hero class, expanded by a
 * shared helper.
 */
import { guildBuffNames } from '@/i18n-shared/generated-names';

/**
 * Each class has eight names whose order matters, as they carry no ids. Places 1, 5, 7 and 8 are
 * life, skill damage, constitution and mind throughout, but others differ: the fourth is block for
 * warriors and accuracy for mages.
 */
export const guildBuff = guildBuffNames({
  warrior:
    'Vida de Guerreiro, Ataque de Guerreiro, Crítico de Guerreiro, Bloqueio de Guerreiro, Dano de Habilidade de Guerreiro, Velocidade de Guerreiro, Constituição de Guerreiro, Mente de Guerreiro',
  mage: 'Vida de Mago, Ataque de Mago, Crítico de Mago, Precisão de Mago, Dano de Habilidade de Mago, Velocidade de Mago, Constituição de Mago, Mente de Mago',
  priest:
    'Vida de Sacerdote, Ataque de Sacerdote, Crítico de Sacerdote, Velocidade de Sacerdote, Dano de Habilidade de Sacerdote, Aceleração de Sacerdote, Constituição de Sacerdote, Mente de Sacerdote',
  assassin:
    'Vida de Assassino, Dano Crítico de Assassino, Crítico de Assassino, Quebra de Defesa de Assassino, Dano de Habilidade de Assassino, Velocidade de Assassino, Constituição de Assassino, Mente de Assassino',
  ranger:
    'Vida de Arqueiro, Ataque de Arqueiro, Bloqueio de Arqueiro, Precisão de Arqueiro, Dano de Habilidade de Arqueiro, Velocidade de Arqueiro, Constituição de Arqueiro, Mente de Arqueiro',
});
