/*
 * Holds the Traditional Chinese quest texts: names, guides and the dialogue for accepting and
 * returning a quest. Two tables, one for the main story and one for side stories, are merged into
 * a single lookup by quest id. A dialogue line is either a plain string, which has no speaker, or
 * a pair of speaker and text. Speakers are placeholders, so the table itself does not say who they
 * are.
 */
import type { QuestTexts } from '@/i18n-shared/text-tables';
import type * as english from '@/i18n/en-US/cfg/quest';

/**
 * First element of a dialogue pair spoken by whoever gives the quest. It is ordinary text with a
 * placeholder, left unfilled in this table.
 */
const GIVER = '{givenBy}';
/**
 * Speaker for the character the quest is returned to. Names and guides write {returnTo} out
 * directly, so changing this constant alone would not change them.
 */
const KEEPER = '{returnTo}';
/**
 * Speaker for the player's own lines; {player} also appears inside a sentence in 1001010.
 */
const PLAYER = '{player}';

/**
 * Speakers are chosen line by line, not by phase: 1001008 is offered by KEEPER, and in 1001009 the
 * player speaks on return. 1001001 has no returnTexts, and guide appears in just three entries.
 * Record<number, QuestTexts> checks each entry's shape but not whether a particular id is present.
 */
const mainStory: Record<number, QuestTexts> = {
  1001001: {
    name: '噩夢驚醒',
    givenTexts: [
      '你熟睡之時，一道黑影悄悄掠過窗前。',
      '浪聲忽然靜了。遠方的海面上，有個猩紅的東西，像眼睛般緩緩睜開。',
      '它看著村子。接著，看向了你。',
      '「不要！」你驚坐而起，心臟狂跳，手裡緊握著一把不存在的劍。',
      '窗外只有灰濛濛的晨光。不過是一場夢。可是地板上，分明積著海水。',
    ],
  },
  1001002: {
    name: '與{returnTo}交談',
    guide: '前往[tile:90001]與{returnTo}交談。',
    givenTexts: [
      [GIVER, '你那臉色，活像撞見鬼。海上有紅光？我在這片海捕了一輩子的魚，肯定是你在作夢。'],
      [GIVER, '不過解夢可不是我的本行。{returnTo}正在[tile:90001]等你，快去吧。'],
    ],
    returnTexts: [[KEEPER, '你來啦，我正打算去找你。']],
  },
  1001003: {
    name: '[feat:campaign]試煉',
    givenTexts: [
      [
        GIVER,
        '這樣的夢是一種呼喚，但大海不收沒經過歷練的人。去[feat:campaign]吧，你真正的考驗，就在[feat:campaign]裡。',
      ],
    ],
    returnTexts: [[KEEPER, '你是靠自己的雙腳走回來的，很好。收下它吧，比我厲害的戰士，都沒它活得久。']],
  },
  1001004: {
    name: '記錄黎明寶盒',
    givenTexts: [
      [GIVER, '收下這個寶盒。它記得你到過的地方，一眨眼就能帶你回去。'],
      [GIVER, '就在這裡試試看。記下你腳下的位置，以後走得再遠，都找得到回家的路。'],
    ],
    returnTexts: [[KEEPER, '做得好。從今以後，不管你流浪到哪裡，離我家門口都只有一步。']],
  },
  1001005: {
    name: '海盜威脅',
    givenTexts: [[GIVER, '海盜在礁石海岸上岸了，搶了漁民還笑得很大聲。去把他們趕回海裡。']],
    returnTexts: [[KEEPER, '漁船又出海了。拿去吧，這是你應得的。']],
  },
  1001006: {
    name: '潮間帶危機',
    givenTexts: [[GIVER, '這下換海灘爬滿[npc:100009]了，隻隻跟狗一樣大，沒人敢去撿貝殼。你願意幫幫大家嗎？']],
    returnTexts: [[KEEPER, '孩子們又回海灘玩了，還替你編了一頂貝殼冠。冠我先收著，這個給你。']],
  },
  1001007: {
    name: '[npc:100010]之災',
    givenTexts: [
      [GIVER, '我們高興得太早了。一大群[npc:100010]正從潮水洞穴湧出來。'],
      [GIVER, '進去把洞窟清乾淨，別讓牠們找到進村的路。'],
    ],
    returnTexts: [[KEEPER, '居然毫髮無傷！不管你願不願意，你天生就是吃這行飯的。']],
  },
  1001008: {
    name: '調查洞穴',
    guide: '調查潮水洞穴深處。',
    givenTexts: [
      [KEEPER, '潮水洞穴附近丟了好幾隻羊。沙地上的腳印很深，全都通往洞裡。'],
      [KEEPER, '裡頭有東西餓了。搜到洞窟盡頭，看個清楚。'],
    ],
    returnTexts: ['洞窟深處，火把照亮了一面琉璃般的牆。接著，牆轉過身來。你驚醒了[npc:100011]。'],
  },
  1001009: {
    name: '緊急稟報',
    givenTexts: ['原來就是這隻[npc:100011]把螃蟹都趕了出來。得馬上告訴[npc:100003]才行。'],
    returnTexts: [
      [PLAYER, '[npc:100003]！洞底趴著一隻[npc:100011]，跟您的房子一樣高！'],
      [PLAYER, '羊都是牠吃掉的，而且牠還在長大。現在就得除掉牠。'],
    ],
  },
  1001010: {
    name: '擊殺[npc:100011]',
    givenTexts: [
      [GIVER, '跟我的房子一樣高……村裡沒人敢再踏進那個洞，我也不怪他們。'],
      [PLAYER, '那我自己去。我看過牠的眼睛，說穿了，不過是隻螃蟹。'],
      [GIVER, '不過是隻螃蟹……{player}，願黎明與你同行，讓你平安回到我們身邊。'],
    ],
    returnTexts: [[KEEPER, '牠倒下的聲音，我在這裡都聽到了。等我不在了，村裡的人還會繼續傳唱你的故事。']],
  },
  1001011: {
    name: '啟程儀式',
    givenTexts: [
      [GIVER, '這座島對你來說太小了。去[tile:90029]找[npc:100007]，請他載你到艾維昂城。'],
      [GIVER, '順便把我的信帶給[npc:100020]，他是黎明之傲旅店的老闆，欠我的可不只一頓飯。'],
    ],
    returnTexts: [[KEEPER, '去艾維昂城？那就抓緊了。旭日海的風，翻臉比國王還快。']],
  },
  1001012: {
    name: '前往艾維昂',
    guide: '將信件交給黎明之傲旅店的[npc:100020]。',
    givenTexts: [[GIVER, '船一靠岸，我們就在那裡道別吧。路上當心，朋友，聽說惡魔又出來走動了。']],
    returnTexts: [
      [
        KEEPER,
        '原來是你送來了[item:50002]，他的字還是一樣醜。坐下來吃飯，想問什麼儘管問：這座城裡哪扇門後住著誰，我一清二楚。',
      ],
    ],
  },
};

/**
 * These quests use ids from 2000001 upwards, clear of the main story's range. 5000001 also has
 * talks, which maps a numeric id to further lines outside accepting and returning.
 */
const sideStories: Record<number, QuestTexts> = {
  2000001: {
    name: '擊殺[npc:100013]',
    givenTexts: [
      [GIVER, '通緝！[npc:100013]盤踞於[tile:90014]。凡能將其擊殺者，全村感激不盡，另賞金幣一袋。'],
    ],
    returnTexts: ['恭喜！這片海域恢復平靜了。撕下告示，領取你的賞金吧。'],
  },
  3000001: {
    name: '貪嘴的請求',
    givenTexts: [
      [GIVER, '你聞到了嗎？我也沒聞到！自從那些怪物霸占海灘，就再也沒有烤螃蟹了。這是天大的悲劇！'],
      [GIVER, '幫我弄五塊上等的[item:50001]來，這袋金幣就歸你。反正金幣又不能烤來吃。'],
    ],
    returnTexts: [[KEEPER, '哇，還在滋滋作響呢！這筆交易你我都賺到。主要是我。']],
  },
  4000001: {
    name: '{returnTo}的麻煩',
    givenTexts: [
      [GIVER, '是海盜！他們半夜拆了我的柵欄，把馬全趕跑了。拜託你，趕在牠們被賣掉之前帶牠們回家。'],
    ],
    returnTexts: [[KEEPER, '四匹都在，一匹也沒跛！你挑……不，我來挑：這匹小馬早就認定你了。']],
  },
  5000001: {
    name: '尋找小海龜',
    givenTexts: [
      [GIVER, '我的小海龜不見了！我只是轉身摘了朵花。'],
      [GIVER, '她最喜歡暖暖的沙子。你可以去海灘幫我找找嗎？拜託！'],
    ],
    returnTexts: [
      [KEEPER, '你找到她了！你看，她在揮手呢。來，小傢伙，我們回家囉。'],
      [KEEPER, '村子裡還有好多好看的地方，以後都帶你去看，我保證。她永遠不會忘記你。我也不會。'],
    ],
    talks: { 100008: ['原來你在這裡，小傢伙！有人好想好想你喔。'] },
  },
};

/**
 * Spreading sideStories last means its entry would silently replace a main one with the same id.
 * The ids are disjoint now, so nothing is lost; keep new ones unique.
 */
export const quest: typeof english.quest = { ...mainStory, ...sideStories };
