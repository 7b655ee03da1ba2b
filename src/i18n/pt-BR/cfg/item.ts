/*
 * Holds the Brazilian Portuguese name and description of items, keyed by item id. Rows are pairs
 * with the name first, and the helper converts them to the shape of the English table, which the
 * annotation checks. Descriptions are plain strings that may carry bracketed tokens pointing at
 * features, enum members, other items or the player. Those tokens are references rather than
 * prose, so they pass through translation unchanged while the words around them adapt.
 */
import { toNameDescTable } from '@/i18n-shared/text-tables';
import type * as english from '@/i18n/en-US/cfg/item';

/**
 * Shared by the six choice boxes 30001 to 30006, so one edit rewords them all. It has to stay
 * above the item table: the table reads it while the module loads, and a const read before its
 * declaration throws a ReferenceError.
 */
const CHOICE = 'Escolha uma recompensa entre várias opções a cada uso.';

export const item: typeof english.item = toNameDescTable({
  10001: [
    'Pontos de Honra',
    'Obtidos em desafios de [feat:arena]. Podem ser gastos na [enum:shopType.arena].',
  ],
  10002: ['Fragmentos de Alma', 'Obtidos ao desmontar heróis. Podem ser gastos na [enum:shopType.6].'],
  10003: ['Reputação de Expedição', 'Obtida na [feat:expedition]. Pode ser gasta na [enum:shopType.4].'],
  10004: ['Contribuição da Guilda', 'Obtida em atividades da guilda. Pode ser gasta na [enum:shopType.5].'],
  10005: ['Insígnia de Coragem', 'Uma insígnia para os corajosos. Necessária para ascender heróis.'],
  10006: ['Malaquita', 'Pedra de um verde profundo. Necessária para aprimorar gemas de herói.'],
  10007: ['Bilhete de Desafio da Arena', 'Dá direito a um desafio na [feat:arena].'],
  10008: ['Moeda de Prata da Sorte', 'Moeda de prata que gira a [feat:wheel] uma vez.'],
  10009: [
    'Moeda de Ouro da Sorte',
    'Moeda de ouro da roda usada para girar recompensas na [feat:wheel] Premium.',
  ],
  10010: [
    'Sigilo de Invocação',
    'Sigilo marcado com um arranjo místico, usado para [enum:cmdSource.SUMMON_BASIC].',
  ],
  10011: ['Pergaminho de Invocação', 'Pergaminho de palavras antigas, usado para [enum:cmdSource.95].'],
  10012: ['Sigilo do Vidente', 'A marca de um vidente, usada para uma Invocação do Vidente.'],
  10013: ['Essência de Substituição', 'Substitui um herói de 4 ou 5 estrelas por outro da mesma facção.'],
  10014: [
    'Relíquia do Vidente',
    'Obtida em Invocações do Vidente. Pode ser trocada por heróis na [enum:shopType.8].',
  ],
  10015: ['Bilhete de Atualização de Recompensa', 'Traz novas missões ao quadro de recompensas.'],
  10016: ['Pontos da Roda', 'Obtidos na [feat:wheel]. Podem ser gastos na [enum:shopType.7].'],
  10017: ['Sigilo de Amizade', 'Um símbolo de amizade. Invoca um Lorde do Tesouro na [feat:treasure].'],
  10018: ['Barra de Prata', 'Prata simples e pesada. Necessária para subir o nível de artefatos.'],
  10019: ['Barra de Ouro', 'Ouro puro. Necessário para elevar o grau de um artefato.'],
  10020: [
    'Essência de Substituição Eterna',
    'Uma essência que nunca se apaga. Converte heróis de 6 estrelas ou mais.',
  ],
  10021: ['Trevo de Quatro Folhas', 'Um achado de sorte. Pode ser trocado por recompensas durante eventos.'],
  10022: ['Flor', 'Ainda fresca. Pode ser trocada por recompensas durante eventos.'],
  10023: ['Pena', 'Leve como um suspiro. Pode ser trocada por recompensas durante eventos.'],
  10024: ['Sino', 'Toca sozinho à meia-noite. Pode ser trocado por recompensas durante eventos.'],
  10025: ['Moeda do Passe de Batalha', 'Pode ser gasta na [enum:shopType.9].'],
  10026: ['Sigilo de identificação', 'Define uma qualidade mínima ao identificar equipamentos.'],
  20001: ['Fragmento de Herói de 3 Estrelas', 'Colete 20 fragmentos para invocar um herói de 3 estrelas.'],
  20002: ['Fragmento de Herói de 4 Estrelas', 'Colete 30 fragmentos para invocar um herói de 4 estrelas.'],
  20003: [
    'Fragmento de Mortos-vivos de 4 Estrelas',
    'Colete 30 fragmentos para invocar um herói de Mortos-vivos de 4 estrelas.',
  ],
  20004: [
    'Fragmento de Arcana de 4 Estrelas',
    'Colete 30 fragmentos para invocar um herói de Arcana de 4 estrelas.',
  ],
  20005: [
    'Fragmento de Abismo de 4 Estrelas',
    'Colete 30 fragmentos para invocar um herói de Abismo de 4 estrelas.',
  ],
  20006: [
    'Fragmento de Natureza de 4 Estrelas',
    'Colete 30 fragmentos para invocar um herói de Natureza de 4 estrelas.',
  ],
  20007: [
    'Fragmento de Sombra de 4 Estrelas',
    'Colete 30 fragmentos para invocar um herói de Sombra de 4 estrelas.',
  ],
  20008: [
    'Fragmento de Luz de 4 Estrelas',
    'Colete 30 fragmentos para invocar um herói de Luz de 4 estrelas.',
  ],
  20009: ['Fragmento de Herói de 5 Estrelas', 'Colete 50 fragmentos para invocar um herói de 5 estrelas.'],
  20010: [
    'Fragmento de Mortos-vivos de 5 Estrelas',
    'Colete 50 fragmentos para invocar um herói de Mortos-vivos de 5 estrelas.',
  ],
  20011: [
    'Fragmento de Arcana de 5 Estrelas',
    'Colete 50 fragmentos para invocar um herói de Arcana de 5 estrelas.',
  ],
  20012: [
    'Fragmento de Abismo de 5 Estrelas',
    'Colete 50 fragmentos para invocar um herói de Abismo de 5 estrelas.',
  ],
  20013: [
    'Fragmento de Natureza de 5 Estrelas',
    'Colete 50 fragmentos para invocar um herói de Natureza de 5 estrelas.',
  ],
  20014: [
    'Fragmento de Sombra de 5 Estrelas',
    'Colete 50 fragmentos para invocar um herói de Sombra de 5 estrelas.',
  ],
  20015: [
    'Fragmento de Luz de 5 Estrelas',
    'Colete 50 fragmentos para invocar um herói de Luz de 5 estrelas.',
  ],
  20016: [
    'Fragmento de Luz/Sombra de 5 Estrelas',
    'Colete 50 fragmentos para invocar aleatoriamente um herói de Luz ou Sombra.',
  ],
  20017: [
    'Fragmento Elite de Mortos-vivos',
    'Colete 50 fragmentos para invocar um herói elite de Mortos-vivos de 5 estrelas.',
  ],
  20018: [
    'Fragmento Elite de Arcana',
    'Colete 50 fragmentos para invocar um herói elite de Arcana de 5 estrelas.',
  ],
  20019: [
    'Fragmento Elite de Abismo',
    'Colete 50 fragmentos para invocar um herói elite de Abismo de 5 estrelas.',
  ],
  20020: [
    'Fragmento Elite de Natureza',
    'Colete 50 fragmentos para invocar um herói elite de Natureza de 5 estrelas.',
  ],
  20021: ['Pergaminho de Recompensa', 'Concede 1.000 Pontos de Recompensa ao usar.'],
  20022: ['Fragmento de Sigilo do Vidente', 'Colete 50 fragmentos para criar um [item:10012].'],
  20023: ['Passe Mensal Básico', 'Concede 500 diamantes na hora e uma recompensa por dia durante 30 dias.'],
  20024: [
    'Passe Mensal Premium',
    'Concede 2.000 diamantes na hora e uma recompensa melhor por dia durante 30 dias.',
  ],
  20025: [
    'Baú de equipamento iniciante I',
    'Concede equipamento verde identificado, materiais de invocação e o próximo baú.',
  ],
  20026: [
    'Baú de equipamento iniciante II',
    'Usável no nv. 30. Concede equipamento azul identificado, materiais de invocação e o próximo baú.',
  ],
  20027: [
    'Baú de equipamento iniciante III',
    'Usável no nv. 60. Concede equipamento roxo identificado e materiais de invocação.',
  ],
  20030: [
    'Fragmento Elite das Quatro Facções',
    'Colete 50 fragmentos para invocar um herói elite de 5 estrelas de uma facção básica.',
  ],
  30001: ['Caixa de Escolha de Crescimento das Quatro Facções', CHOICE],
  30002: ['Caixa de Escolha Suprema Luz/Sombra', CHOICE],
  30003: ['Caixa de Escolha Luz/Sombra', CHOICE],
  30004: ['Caixa de Escolha Clássica Luz/Sombra', CHOICE],
  30005: ['Caixa de Escolha Núcleo da Arena', CHOICE],
  30006: ['Caixa de Escolha Gloriosa Luz/Sombra', CHOICE],
  40001: ['Fragmento de Acessório Azul', 'Colete 20 fragmentos para criar um acessório azul aleatório.'],
  40002: ['Fragmento de Acessório Roxo', 'Colete 30 fragmentos para criar um acessório roxo aleatório.'],
  40003: [
    'Fragmento de Acessório Laranja',
    'Colete 50 fragmentos para criar um acessório laranja aleatório.',
  ],
  40004: [
    'Fragmento de Acessório Vermelho',
    'Colete 100 fragmentos para criar um acessório vermelho aleatório.',
  ],
  40005: [
    'Fragmento de Acessório Exclusivo Laranja',
    'Colete 50 fragmentos para criar um acessório exclusivo de facção laranja aleatório.',
  ],
  40006: [
    'Fragmento de Acessório Exclusivo Vermelho',
    'Colete 100 fragmentos para criar um acessório exclusivo de facção vermelho aleatório.',
  ],
  50001: [
    'Carne de Caranguejo Deliciosa',
    'Doce, branca e ainda com cheiro de mar. Hein está esperando por ela.',
  ],
  50002: [
    'Carta do Ancião',
    'Kane: quem traz esta carta é [me], que salvou nossa aldeia. A cidade é grande e os tempos são sombrios. Dê-lhe uma cama, comida quente e bons conselhos. — O Ancião da Ilha do Alvorecer',
  ],
  50003: [
    'Cavalos Perdidos',
    'Fugiram dos piratas e não confiam em mais ninguém. Leve-os de volta ao Comerciante de cavalos.',
  ],
});
