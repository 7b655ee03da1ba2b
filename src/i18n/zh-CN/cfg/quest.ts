/*
 * Chinese quest names, guides and dialogue, keyed by quest id. Main and side quests are written as
 * two tables and merged into one export. A dialogue line is either a bare string, used for
 * narration, or a pair of speaker and text. Speakers and names stay as placeholders, and tags such
 * as [npc:100011] or [tile:90001] refer to game objects by id, so a renamed object needs no edit
 * here.
 */
import type { QuestTexts } from '@/i18n-shared/text-tables';
import type * as english from '@/i18n/en-US/cfg/quest';

/**
 * Speaker slot for the character who gives the quest. It is an ordinary placeholder string, so the
 * same {givenBy} can also be written directly in a pair.
 */
const GIVER = '{givenBy}';
/**
 * Speaker slot for the character the quest is returned to. It may also speak in givenTexts, as in
 * 1001008, where both opening lines belong to it.
 */
const KEEPER = '{returnTo}';
/**
 * Speaker slot for the player's own lines, used when the hero answers or reports, as in 1001009.
 */
const PLAYER = '{player}';

/**
 * Fields are optional per quest: 1001001 has no returnTexts, and a guide is given just for
 * 1001002, 1001008 and 1001012. Placeholders work in names too, so 1001002 is titled after whoever
 * {returnTo} resolves to.
 */
const mainStory: Record<number, QuestTexts> = {
  1001001: {
    name: '梦中惊醒',
    givenTexts: [
      '你沉睡时，一道黑影从窗前无声掠过。',
      '涛声忽然停了。远海之上，有什么猩红的东西，像眼睛一样缓缓睁开。',
      '它望向村子。随后，望向了你。',
      '“不！”你猛然坐起，心跳如鼓，手里紧握着一把并不存在的剑。',
      '窗外只有灰蒙蒙的晨光。只是一场梦。可地板上，分明积着一滩海水。',
    ],
  },
  1001002: {
    name: '与{returnTo}对话',
    guide: '去[tile:90001]与{returnTo}对话。',
    givenTexts: [
      [GIVER, '你这脸色，活像见了鬼。海上有红光？我在这片海打了一辈子鱼，准是你做梦了。'],
      [GIVER, '不过，解梦可不归我管。{returnTo}正在[tile:90001]等你，快去吧。'],
    ],
    returnTexts: [[KEEPER, '你来了，我正要去找你。']],
  },
  1001003: {
    name: '[feat:campaign]试炼',
    givenTexts: [
      [
        GIVER,
        '这个梦是一种召唤，但大海不收未经磨砺之人。去[feat:campaign]吧，真正的考验在[feat:campaign]中等着你。',
      ],
    ],
    returnTexts: [[KEEPER, '你是靠自己的双脚走回来的，很好。收下它吧，比我强的战士，都没能活得比它久。']],
  },
  1001004: {
    name: '记录黎明宝盒',
    givenTexts: [
      [GIVER, '收下这只宝盒。它记得你去过的地方，眨眼之间就能带你回去。'],
      [GIVER, '就在这里试试吧。记下你脚下的位置，往后走得再远，也找得到回家的路。'],
    ],
    returnTexts: [[KEEPER, '做得好。从今往后，无论你漂泊到哪里，离我的门都只有一步之遥。']],
  },
  1001005: {
    name: '海盗威胁',
    givenTexts: [[GIVER, '海盗在礁石海岸登陆了，抢了渔民的东西，还哈哈大笑。去把他们赶回海里。']],
    returnTexts: [[KEEPER, '渔船又出海了。拿着吧，这是你应得的。']],
  },
  1001006: {
    name: '滩涂危机',
    givenTexts: [[GIVER, '这下沙滩上又爬满了[npc:100009]，个个像狗一样大，没人敢去赶海。你愿意帮帮大家吗？']],
    returnTexts: [[KEEPER, '孩子们又回沙滩上玩了，还给你编了顶贝壳冠。冠我替你收着，这个你拿去。']],
  },
  1001007: {
    name: '[npc:100010]之灾',
    givenTexts: [
      [GIVER, '我们高兴得太早了。成群的[npc:100010]正从潮水洞穴里涌出来。'],
      [GIVER, '进去把洞穴清理干净，别让它们摸进村子。'],
    ],
    returnTexts: [[KEEPER, '竟然毫发无伤！不管你乐不乐意，你天生就是干这行的。']],
  },
  1001008: {
    name: '调查洞穴',
    guide: '深入潮水洞穴调查。',
    givenTexts: [
      [KEEPER, '潮水洞穴附近丢了好几只羊。沙地上的脚印又深又乱，全都通向洞里。'],
      [KEEPER, '洞里有东西饿了。搜到洞穴尽头，看个究竟。'],
    ],
    returnTexts: ['洞穴深处，火把照亮了一面琉璃般的墙。随后，墙转过了身。你惊醒了[npc:100011]。'],
  },
  1001009: {
    name: '紧急汇报',
    givenTexts: ['原来把螃蟹都赶出洞的，就是这只[npc:100011]。必须马上告诉[npc:100003]。'],
    returnTexts: [
      [PLAYER, '[npc:100003]！洞底趴着一只[npc:100011]，足有您的屋子那么高！'],
      [PLAYER, '羊都是它吃的，它还在长个头。现在就得除掉它。'],
    ],
  },
  1001010: {
    name: '消灭[npc:100011]',
    givenTexts: [
      [GIVER, '和我的屋子一样高……村里没人敢再踏进那个洞穴，我也不怪他们。'],
      [PLAYER, '那我一个人去。我见过它的眼睛，说到底，不过是只螃蟹。'],
      ['{givenBy}', '不过是只螃蟹……{player}，愿黎明与你同行，把你平安带回来。'],
    ],
    returnTexts: [[KEEPER, '它倒下的声音，我在这里都听见了。等我入了土，村里人也还会传唱你的故事。']],
  },
  1001011: {
    name: '启程仪式',
    givenTexts: [
      [GIVER, '这座岛已经装不下你了。去[tile:90029]找[npc:100007]，请他载你去艾维昂城。'],
      [GIVER, '再把我的信带给[npc:100020]，黎明之傲旅店的老板——他欠我的，可不止一顿饭。'],
    ],
    returnTexts: [[KEEPER, '去艾维昂城？那就抓稳了。旭日海的风，变脸比国王还快。']],
  },
  1001012: {
    name: '前往艾维昂',
    guide: '把信交给黎明之傲旅店的[npc:100020]。',
    givenTexts: [[GIVER, '船一靠岸，我们就此别过。路上多留神，朋友，听说恶魔又在四处游荡。']],
    returnTexts: [
      [
        KEEPER,
        '原来是你送来了[item:50002]，他这笔字还是没长进。坐下吃饭，想问什么尽管问：这座城里每扇门后是谁，我都清楚。',
      ],
    ],
  },
};

/**
 * Same entry format as the main story, with ids from 2000001 upward. The quest 5000001 adds talks,
 * a map from a numeric id to lines spoken during the quest rather than at its start or end.
 */
const sideStories: Record<number, QuestTexts> = {
  2000001: {
    name: '讨伐[npc:100013]',
    givenTexts: [[GIVER, '通缉！[npc:100013]盘踞于[tile:90014]。凡将其讨伐者，全村感恩戴德，另赏金币一袋。']],
    returnTexts: ['恭喜！这片海域恢复了平静。揭下告示，领取你的赏金吧。'],
  },
  3000001: {
    name: '馋嘴委托',
    givenTexts: [
      [GIVER, '你闻到了吗？我也没闻到！自从那些怪物霸占了沙滩，就再也没有烤螃蟹了。真是天大的惨剧！'],
      [GIVER, '给我弄五块上好的[item:50001]来，这袋金币就归你。反正金币又不能烤着吃。'],
    ],
    returnTexts: [[KEEPER, '噢，还滋滋冒油呢！这笔买卖你我都赚。主要是我赚。']],
  },
  4000001: {
    name: '{returnTo}的烦恼',
    givenTexts: [[GIVER, '海盗！他们半夜拆了我的栅栏，把马全赶跑了。求你赶在它们被卖掉之前，带它们回家。']],
    returnTexts: [[KEEPER, '四匹都在，一匹也没瘸！你挑……不，我来挑：这匹小马已经认定你了。']],
  },
  5000001: {
    name: '寻找小海龟',
    givenTexts: [
      [GIVER, '我的小海龟不见了！我只是转身摘了朵花。'],
      [GIVER, '她最喜欢暖暖的沙子。你能去沙滩上找找她吗？求求你了！'],
    ],
    returnTexts: [
      [KEEPER, '你找到她了！看，她在挥手呢。来，小家伙，我们回家。'],
      [KEEPER, '村子里还有好多好看的地方，以后都带你去看，我保证。她永远不会忘记你。我也不会。'],
    ],
    talks: { 100008: ['原来你在这儿，小家伙！有人想你想得不得了。'] },
  },
};

/**
 * The id ranges do not overlap, so the merge loses nothing. If an id were ever present in both
 * tables, the side story would silently win because it is spread last.
 */
export const quest: typeof english.quest = { ...mainStory, ...sideStories };
