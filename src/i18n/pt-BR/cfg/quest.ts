/*
 * Holds the Portuguese story texts of the quests, keyed by quest id, and exports them as one
 * table. The main story and the side stories are written as two tables and merged at the end.
 * Within a quest, the texts follow the order of play: those shown when it is given, then those for
 * its return, with a guide or talks where the quest has them. Speakers and changing names are left
 * as placeholders in braces, while square brackets point to a tile, character, item or feature by
 * its id. Both must survive translation unchanged, character by character.
 */
import type { QuestTexts } from '@/i18n-shared/text-tables';
import type * as english from '@/i18n/en-US/cfg/quest';

/**
 * Stands first in a pair of speaker and sentence, where it marks the quest's giver as the one who
 * talks. It is a placeholder and not a name, so the same text still fits if the quest is moved to
 * another character, as long as the articles in the sentences agree.
 */
const GIVER = '{givenBy}';
/**
 * Marks the character the quest is returned to. It is not limited to return texts: quest 1001008
 * lets this character speak the opening lines as well. Names and sentences also use the same
 * placeholder directly, as in "Falar com o {returnTo}", where the article "o" needs a masculine
 * name.
 */
const KEEPER = '{returnTo}';
/**
 * Lets the player speak, as in the return texts of 1001009. Sentences that address the player by
 * name spell the placeholder out, because they are ordinary quoted strings and a constant would
 * not be filled in there.
 */
const PLAYER = '{player}';

/**
 * An entry in a text list is either a pair of speaker and sentence or a bare string, which is
 * narration without a speaker. Quest 1001001 is all narration and has no return texts; 1001008 is
 * opened by a speaker and closed by narration. A guide is written for just three quests here:
 * 1001002, 1001008 and 1001012. The order of the list is the order of the conversation, so
 * sentences that answer each other, as in 1001010, must stay in place. The record type accepts any
 * numeric id, so the compiler won't report a quest left out of this table.
 */
const mainStory: Record<number, QuestTexts> = {
  1001001: {
    name: 'Pesadelo desperto',
    givenTexts: [
      'Enquanto você dorme, uma sombra escura desliza diante da sua janela.',
      'As ondas se calam. Longe, no mar, algo carmesim se abre como um olho.',
      'Ele olha para a aldeia. Depois olha para você.',
      '"Não!" Você se levanta de um salto, o coração disparado, a mão fechada em volta de uma espada que não está ali.',
      'Só a luz cinzenta da manhã. Só um sonho. E, no entanto, o chão está molhado de água do mar.',
    ],
  },
  1001002: {
    name: 'Falar com o {returnTo}',
    guide: 'Vá até a [tile:90001] e fale com o {returnTo}.',
    givenTexts: [
      [
        GIVER,
        'Parece que você viu um fantasma. Uma luz vermelha no mar? Pesco nestas águas a vida inteira. Você deve ter sonhado.',
      ],
      [GIVER, 'Mas sonhos não são o meu ofício. O {returnTo} espera por você na [tile:90001]. Vá depressa.'],
    ],
    returnTexts: [[KEEPER, 'Aí está você. Eu já ia sair à sua procura.']],
  },
  1001003: {
    name: 'Provação de [feat:campaign]',
    givenTexts: [
      [
        GIVER,
        'Um sonho como o seu é um chamado. Mas o mar não leva quem nunca foi posto à prova: o verdadeiro teste espera por você na [feat:campaign].',
      ],
    ],
    returnTexts: [
      [
        KEEPER,
        'Você voltou com as próprias pernas. Ótimo. Vista isto, já sobreviveu a lutadores melhores do que eu.',
      ],
    ],
  },
  1001004: {
    name: 'Registrar na Caixa do Alvorecer',
    givenTexts: [
      [GIVER, 'Leve esta caixa. Ela se lembra dos lugares e traz você de volta a eles num piscar de olhos.'],
      [GIVER, 'Experimente aqui. Registre onde você está, para sempre encontrar o caminho de casa.'],
    ],
    returnTexts: [[KEEPER, 'Muito bem. Por mais longe que você vá, a minha porta agora fica a um passo.']],
  },
  1001005: {
    name: 'Ameaça pirata',
    givenTexts: [
      [
        GIVER,
        'Piratas desembarcaram na costa rochosa. Roubam os pescadores e ainda riem disso. Expulse-os de volta para o mar.',
      ],
    ],
    returnTexts: [[KEEPER, 'Os barcos estão saindo de novo. Tome, você fez por merecer.']],
  },
  1001006: {
    name: 'Crise na praia',
    givenTexts: [
      [
        GIVER,
        'Agora, em cada canto da praia, há um [npc:100009] do tamanho de um cachorro. Ninguém se atreve a catar conchas. Você pode ajudar?',
      ],
    ],
    returnTexts: [
      [
        KEEPER,
        'As crianças voltaram à praia. Fizeram uma coroa de conchas para você. Fiquei com ela e trouxe isto no lugar.',
      ],
    ],
  },
  1001007: {
    name: 'Calamidade: [npc:100010]',
    givenTexts: [
      [GIVER, 'Comemoramos cedo demais. Da Gruta da Maré sai um [npc:100010] atrás do outro.'],
      [GIVER, 'Entre lá e limpe a caverna antes que encontrem o caminho da aldeia.'],
    ],
    returnTexts: [[KEEPER, 'Nem um arranhão! Você nasceu para esta vida, goste ou não.']],
  },
  1001008: {
    name: 'Investigar a caverna',
    guide: 'Vá às Profundezas da Gruta da Maré e dê uma olhada.',
    givenTexts: [
      [
        KEEPER,
        'Ovelhas estão sumindo perto da Gruta da Maré. Há rastros na areia, rastros fundos, e todos levam para dentro.',
      ],
      [KEEPER, 'Alguma coisa lá embaixo está com fome. Vasculhe a caverna até o fim.'],
    ],
    returnTexts: [
      'No fundo da caverna, sua tocha encontra uma parede de vidro. Então a parede se vira. Você acordou o [npc:100011].',
    ],
  },
  1001009: {
    name: 'Relato urgente',
    givenTexts: [
      'Então era isso que expulsava os outros: o [npc:100011]. O [npc:100003] precisa saber disso já.',
    ],
    returnTexts: [
      [PLAYER, '[npc:100003]! No fundo da caverna há um [npc:100011], tão alto quanto a sua casa.'],
      [PLAYER, 'Ele comeu as ovelhas e continua crescendo. Temos de destruí-lo agora.'],
    ],
  },
  1001010: {
    name: 'Derrotar o [npc:100011]',
    givenTexts: [
      [
        GIVER,
        'Tão alto quanto a minha casa... Ninguém na aldeia vai pôr os pés naquela caverna, e não posso culpá-los.',
      ],
      [PLAYER, 'Então irei só. Eu vi os olhos dele. É só um caranguejo.'],
      [
        GIVER,
        'Só um caranguejo. Que o alvorecer caminhe ao seu lado, {player}, e traga você de volta para nós.',
      ],
    ],
    returnTexts: [
      [KEEPER, 'Ouvi a queda daqui. Vão cantar sobre você nesta aldeia muito depois que eu me for.'],
    ],
  },
  1001011: {
    name: 'Rito de partida',
    givenTexts: [
      [
        GIVER,
        'Esta ilha ficou pequena demais para você. Vá até o [tile:90029] e peça ao [npc:100007] que leve você a Aveon.',
      ],
      [
        GIVER,
        'E leve minha carta para [npc:100020], dono da Estalagem Orgulho do Alvorecer. Ele me deve mais do que uma refeição.',
      ],
    ],
    returnTexts: [
      [
        KEEPER,
        'Para Aveon? Então segure firme. Os ventos do Mar do Sol Nascente mudam de ideia mais depressa que qualquer rei.',
      ],
    ],
  },
  1001012: {
    name: 'Viagem a Aveon',
    guide: 'Encontre [npc:100020] na Estalagem Orgulho do Alvorecer.',
    givenTexts: [
      [
        GIVER,
        'Quando chegarmos a terra, nossos caminhos se separam. Fique de olhos abertos na estrada: dizem que os demônios voltaram a andar por ela.',
      ],
    ],
    returnTexts: [
      [
        KEEPER,
        'Então você traz a [item:50002]. A letra dele não melhorou. Sente-se, coma e pergunte o que quiser: nesta cidade conheço cada porta e quem está atrás dela.',
      ],
    ],
  },
};

const sideStories: Record<number, QuestTexts> = {
  2000001: {
    name: 'Derrotar o [npc:100013]',
    givenTexts: [
      [
        GIVER,
        'PROCURADO! O [npc:100013] se entrincheirou no [tile:90014]. Quem o derrotar terá seu peso em gratidão e uma bolsa de ouro.',
      ],
    ],
    returnTexts: ['Parabéns! Estas águas estão em paz de novo. Arranque o cartaz e receba sua recompensa.'],
  },
  3000001: {
    name: 'Pedido do glutão',
    givenTexts: [
      [
        GIVER,
        'Sente esse cheiro? Eu também não! Nada de caranguejo grelhado desde que aquelas feras tomaram a praia. É uma tragédia.',
      ],
      [
        GIVER,
        'Traga-me [item:50001], cinco bons pedaços, e esta bolsa de ouro é sua. Ouro não dá para grelhar mesmo.',
      ],
    ],
    returnTexts: [
      [KEEPER, 'Ah, ainda está chiando! Um ótimo negócio para nós dois. Principalmente para mim.'],
    ],
  },
  4000001: {
    name: 'Problema do {returnTo}',
    givenTexts: [
      [
        GIVER,
        'Piratas! Quebraram minha cerca à noite e levaram meus cavalos. Por favor, traga-os para casa antes que sejam vendidos.',
      ],
    ],
    returnTexts: [
      [
        KEEPER,
        'Todos os quatro, e nenhum mancando! Escolha... não, eu escolho: este pônei já gostou de você.',
      ],
    ],
  },
  5000001: {
    name: 'Encontrar a tartaruguinha',
    givenTexts: [
      [GIVER, 'Minha tartaruguinha sumiu! Só me virei para colher uma flor.'],
      [GIVER, 'Ela adora areia quente. Você pode procurar por ela na praia? Por favor?'],
    ],
    returnTexts: [
      [KEEPER, 'Você a encontrou! Olha, ela está acenando. Vem, pequenina, vamos para casa.'],
      [
        KEEPER,
        'Você ainda vai ver muito da nossa aldeia, eu prometo. E ela nunca vai esquecer você. Nem eu.',
      ],
    ],
    talks: { 100008: ['Aí está você, pequenina! Alguém está morrendo de saudade.'] },
  },
};

/**
 * On a duplicate id the side story would win without a compiler error, because it is spread last.
 * The ids don't overlap now: the main story uses 1001001 to 1001012, the side stories 2000001 and
 * above. Whole-number keys are listed in ascending order whichever table comes first, so swapping
 * the two would not change the order in which quests are listed.
 */
export const quest: typeof english.quest = { ...mainStory, ...sideStories };
