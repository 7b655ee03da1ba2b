/*
 * Gives complete Portuguese descriptions, keyed by id, for skills whose wording is written by hand
 * and not put together from clauses. The sentences are already in their final form, with the verb
 * in the third person and a capital at the start unless a marker comes first. Values come in
 * through numbered markers, and names such as randomEnemies and atkDamage are those of the phrase
 * book. The English table serves only as the type.
 */
import type * as english from '@/i18n/en-US/cfg/skill-custom-texts';

export const customTexts: typeof english.customTexts = {
  10100:
    'Contra <randomEnemies:1>, causa <trueDamage:2>, causa {3} de dano de Sangramento por rodada por <rounds:4>, aumenta o dano de <randomAllies:5> a alvos sangrando em <percent:6> por <rounds:7>',
  110811:
    'Contra <weakestEnemies:1>, causa <atkDamage:2>, tem <percent:3> de chance de causar <percent:4> de dano adicional, restaura PV igual a <percent:5> do ataque',
  110841:
    '<basicAttackBecomes>: contra <weakestEnemies:1>, causa <atkDamage:2>, tem <percent:3> de chance de causar <percent:4> de dano adicional',
  111111:
    'Contra <randomEnemies:1>, causa <atkDamage:2> e converte <percent:3> desse dano em [buff:shield4]; enquanto durar o escudo, o ataque é sempre crítico e também tira <percent:5> do PV atual de <randomEnemies:4> (não excedendo <times:6> o ataque)',
  120441: 'Quando um aliado é petrificado ou congelado, restaura {1} de Energia',
  130411:
    'Contra <backEnemies>, causa <atkDamage:1>, tem <percent:2> de chance de petrificar o alvo por <rounds:3>, aumenta a precisão de todos os aliados em <percent:4> por <rounds:5>',
  130541: 'No início da batalha, contra <randomEnemies:1>, aplica [buff:shadowCurse]',
  150311:
    'Contra <randomEnemies:1>, causa <atkDamage:2>, tem <percent:3> de chance de atordoar o alvo por <rounds:4>, deixa o alvo em chamas: <atkDamage:5> por rodada por <rounds:6>',
  150431:
    'Causa <percent:1> a mais de dano a alvos petrificados, <basicAttackBecomes>: contra <backEnemies>, causa <atkDamage:2>, tem <percent:3> de chance de petrificar o alvo por <rounds:4>',
  210211:
    'Contra <backEnemies>, causa <percent:1> de dano de ataque, aumenta a redução de dano em <percent:2> por <rounds:3>',
  210442:
    'Na primeira vez que o próprio PV cai abaixo de <percent:1>, aumenta a defesa de todos os aliados em <percent:2> por <rounds:3>',
  210511:
    'Contra <randomEnemies:1>, causa <atkDamage:2>, aumenta o bloqueio em <percent:3>, reduz a defesa do alvo em <percent:4> e o bloqueio em <percent:5>, causa <percent:6> de dano de Queimadura por rodada por <rounds:7> e aplica 1 camada de [buff:deathMark]',
  210611:
    'Ataca {1} vezes <backEnemies> e causa <atkDamage:2> a cada ataque; o primeiro tem <percent:3> de chance de aplicar [buff:taunt] por <rounds:4>, aumenta a redução de dano em <percent:5> por <rounds:6>',
  210641:
    'Por <rounds:1>, restaura PV igual a <percent:2> do ataque no fim de cada rodada; após <rounds:3>, remove todos os próprios efeitos de controle, aumenta o dano crítico em <percent:4> e recebe [buff:fury]',
  220711:
    'Um raio salta entre <randomEnemies:1>: o primeiro recebe <atkDamage:2> (<percent:3> de chance de ficar atordoado por <rounds:4>), o segundo <atkDamage:5> (<percent:6>, <rounds:7>), o terceiro <atkDamage:8> (<percent:9>, <rounds:10>) e o quarto <atkDamage:11>',
  220811:
    'Contra <randomEnemies:1>, causa <atkDamage:2>, tem <percent:3> de chance de aplicar [buff:polymorph] no primeiro alvo{4, plural, =0 {} other { e <percent:4> de aplicá-la no segundo}}{5, plural, =0 {} one {, recebe # camada de [buff:inversion]} other {, recebe # camadas de [buff:inversion]}}',
  220841:
    'Gasta [buff:inversion]: <stacks:2> na primeira vez que o próprio PV cai abaixo de <percent:1>, para trocar de PV com <strongestEnemies:3> (não excedendo <times:4> o ataque); <stacks:5> ao sofrer um efeito de controle, para passá-lo a <randomEnemies:6>; <stacks:7> para se livrar de outra penalidade',
  230321:
    '<basicAttackBecomes>: causa <percent:1> a mais de dano, restaura PV de <randomAllies:2> igual a <percent:3> do ataque por rodada por <rounds:4>',
  250711:
    'Contra <randomOrFrontEnemies:1>, causa <atkDamage:2>, aumenta o ataque em <percent:3> por <rounds:4>',
  610211:
    'Contra <enemies>, causa <atkDamage:1>, aplica 1 camada de [buff:critMark]{3, plural, =0 {} other {, tem <percent:3> de chance de aplicar outra que causa <percent:4> de dano de ataque}}, aumenta a imunidade a controle em <percent:5> por <rounds:6>',
  650211:
    'Reúne luz e, no início da rodada seguinte, contra <enemies>, causa <atkDamage:1>, aumenta o ataque em <percent:2> por <rounds:3> e a precisão em <percent:4> por <rounds:5>, recebe <stacks:6> de [buff:lightArrow] por <rounds:7>',
};
