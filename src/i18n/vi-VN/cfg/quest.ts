/*
 * Vietnamese quest names, guidance and dialogue, keyed by quest id. Main story and side quests are
 * written as separate tables and merged into the single export. A text is either a plain string,
 * used for narration, or a pair of speaker and line. Speakers are placeholders rather than names,
 * and bracketed tokens such as `[npc:100010]` or `[tile:90001]` refer to game objects by id, so
 * renaming a character or place leaves the dialogue untouched.
 */
import type { QuestTexts } from '@/i18n-shared/text-tables';
import type * as english from '@/i18n/en-US/cfg/quest';

/**
 * Speaker slot for whoever hands out the quest; because it is a placeholder, the dialogue holds
 * even if another character gives it.
 */
const GIVER = '{givenBy}';
/**
 * Speaker slot for whoever the quest is returned to. It is not limited to `returnTexts`: in
 * 1001008 this character also speaks the opening lines.
 */
const KEEPER = '{returnTo}';
/**
 * Speaker slot for the player, who answers in 1001010. The same placeholder also works inside a
 * line, where the elder addresses the player by name.
 */
const PLAYER = '{player}';

/**
 * The entries tell one continuous story, so facts carry over: 1001008 ends with `[npc:100011]`
 * waking, 1001009 reports it, and 1001010 sends the player to kill it. The letter promised in
 * 1001011 is the `[item:50002]` delivered in 1001012. Forms of address carry character too: the
 * village elder says "ta" and "con", and the player answers with "con". `guide` and `returnTexts`
 * are optional, as 1001001 shows by having neither. The `Record<number, …>` type checks the shape
 * of each entry, but not which ids are present.
 */
const mainStory: Record<number, QuestTexts> = {
  1001001: {
    name: 'Ác mộng tỉnh giấc',
    givenTexts: [
      'Khi bạn đang ngủ, một bóng đen lướt qua cửa sổ.',
      'Sóng lặng im. Xa ngoài khơi, có thứ gì đỏ thẫm mở ra như một con mắt.',
      'Nó nhìn ngôi làng. Rồi nó nhìn bạn.',
      '"Không!" Bạn bật dậy, tim đập dồn dập, tay nắm chặt thanh kiếm không hề có ở đó.',
      'Chỉ là ánh sáng xám của ban mai. Chỉ là giấc mơ. Thế nhưng sàn nhà ướt đẫm nước biển.',
    ],
  },
  1001002: {
    name: 'Nói chuyện với {returnTo}',
    guide: 'Đến [tile:90001] và nói chuyện với {returnTo}.',
    givenTexts: [
      [
        GIVER,
        'Trông cậu như vừa gặp ma. Ánh đỏ ngoài khơi à? Ta đánh cá vùng này cả đời rồi. Chắc cậu mơ thôi.',
      ],
      [
        GIVER,
        'Nhưng chuyện mộng mị không phải nghề của ta. {returnTo} đang đợi cậu ở [tile:90001]. Đi nhanh đi.',
      ],
    ],
    returnTexts: [[KEEPER, 'Đây rồi. Ta đang định đi tìm con.']],
  },
  1001003: {
    name: 'Thử thách [feat:campaign]',
    givenTexts: [
      [
        GIVER,
        'Giấc mơ như thế là một lời gọi. Nhưng biển không nhận kẻ chưa được thử lửa: thử thách thật sự chờ con trong [feat:campaign].',
      ],
    ],
    returnTexts: [
      [
        KEEPER,
        'Con đã về trên đôi chân của mình. Tốt. Hãy mang thứ này, nó đã thọ hơn bao chiến binh giỏi hơn ta.',
      ],
    ],
  },
  1001004: {
    name: 'Ghi Hộp Bình Minh',
    givenTexts: [
      [GIVER, 'Cầm lấy chiếc hộp này. Nó ghi nhớ những nơi con đến và đưa con trở lại trong chớp mắt.'],
      [GIVER, 'Thử ngay ở đây đi. Ghi lại nơi con đứng, để con luôn tìm được đường về nhà.'],
    ],
    returnTexts: [[KEEPER, 'Làm tốt lắm. Dù con đi xa đến đâu, cửa nhà ta giờ chỉ cách một bước chân.']],
  },
  1001005: {
    name: 'Mối đe dọa hải tặc',
    givenTexts: [
      [GIVER, 'Hải tặc đã đổ bộ lên bờ đá. Chúng cướp của ngư dân rồi cười nhạo. Hãy đuổi chúng xuống biển.'],
    ],
    returnTexts: [[KEEPER, 'Thuyền lại ra khơi rồi. Nhận lấy đi, con xứng đáng.']],
  },
  1001006: {
    name: 'Khủng hoảng Bãi Thủy triều',
    givenTexts: [
      [GIVER, 'Giờ bãi biển đầy [npc:100009] to như chó. Không ai dám đi nhặt sò. Con giúp được không?'],
    ],
    returnTexts: [
      [
        KEEPER,
        'Bọn trẻ đã trở lại bãi biển. Chúng kết cho con vương miện vỏ sò. Ta giữ nó, còn con nhận cái này.',
      ],
    ],
  },
  1001007: {
    name: 'Thảm họa [npc:100010]',
    givenTexts: [
      [GIVER, 'Chúng ta mừng quá sớm. Cả đàn [npc:100010] đang tràn ra từ Hang Thủy triều.'],
      [GIVER, 'Hãy vào dọn sạch hang, trước khi chúng tìm được đường đến làng.'],
    ],
    returnTexts: [[KEEPER, 'Không một vết xước! Con sinh ra cho cuộc sống này, dù có muốn hay không.']],
  },
  1001008: {
    name: 'Điều tra hang động',
    guide: 'Điều tra sâu bên trong Hang Thủy triều.',
    givenTexts: [
      [KEEPER, 'Gần Hang Thủy triều bị mất cừu. Trên cát có dấu chân, rất sâu, và tất cả đều dẫn vào trong.'],
      [KEEPER, 'Có thứ gì dưới đó đang đói. Hãy lục soát hang đến tận cùng.'],
    ],
    returnTexts: [
      'Sâu trong hang, ngọn đuốc soi thấy một bức tường thủy tinh. Rồi bức tường xoay lại. Bạn đã đánh thức [npc:100011].',
    ],
  },
  1001009: {
    name: 'Báo cáo khẩn',
    givenTexts: ['Vậy ra chính [npc:100011] đã xua lũ kia ra ngoài. Phải báo ngay cho [npc:100003].'],
    returnTexts: [
      [PLAYER, '[npc:100003]! Dưới đáy hang có một con [npc:100011], cao bằng cả nhà của ông.'],
      [PLAYER, 'Nó đã ăn hết cừu và vẫn đang lớn. Phải tiêu diệt nó ngay.'],
    ],
  },
  1001010: {
    name: 'Tiêu diệt [npc:100011]',
    givenTexts: [
      [GIVER, 'Cao bằng nhà ta... Chẳng ai trong làng dám bước vào hang đó, và ta không trách họ.'],
      [PLAYER, 'Vậy con sẽ đi một mình. Con đã nhìn vào mắt nó. Nó chỉ là một con cua.'],
      [GIVER, 'Chỉ là một con cua. Cầu cho bình minh đi cùng con, {player}, và đưa con trở về với chúng ta.'],
    ],
    returnTexts: [
      [
        KEEPER,
        'Từ đây ta cũng nghe thấy nó đổ xuống. Làng này sẽ còn hát về con rất lâu sau khi ta không còn.',
      ],
    ],
  },
  1001011: {
    name: 'Nghi lễ Khởi hành',
    givenTexts: [
      [GIVER, 'Hòn đảo này đã quá nhỏ với con. Hãy đến [tile:90029] và nhờ [npc:100007] đưa con tới Aveon.'],
      [
        GIVER,
        'Và mang thư của ta cho [npc:100020], chủ Quán Kiêu hãnh Bình Minh. Ông ấy nợ ta hơn một bữa ăn.',
      ],
    ],
    returnTexts: [[KEEPER, 'Đến Aveon à? Vậy bám cho chắc. Gió biển Bình Minh đổi ý nhanh hơn mọi vị vua.']],
  },
  1001012: {
    name: 'Hành trình tới Aveon',
    guide: 'Giao thư cho [npc:100020] tại Quán Kiêu hãnh Bình Minh.',
    givenTexts: [
      [
        GIVER,
        'Khi cập bến, ta chia tay. Trên đường nhớ mở to mắt, bạn hiền: người ta nói ma quỷ lại xuất hiện.',
      ],
    ],
    returnTexts: [
      [
        KEEPER,
        'Vậy là bạn mang [item:50002] đến. Chữ ông ấy vẫn xấu như xưa. Ngồi xuống, ăn đi và cứ hỏi: trong thành này ta biết mọi cánh cửa và kẻ đứng sau nó.',
      ],
    ],
  },
};

/**
 * Stand-alone quests, each with its own voice, such as the child in 5000001 who says "tớ".
 * Quantities are part of the prose, like the five pieces in 3000001 or the four horses in 4000001,
 * and have to be edited by hand if the goals change. `talks` is keyed by NPC id: the lost turtle,
 * 100008, has no lines in the NPC table, and its line here belongs to this quest.
 */
const sideStories: Record<number, QuestTexts> = {
  2000001: {
    name: 'Tiêu diệt [npc:100013]',
    givenTexts: [
      [
        GIVER,
        'TRUY NÃ! [npc:100013] đã cố thủ tại [tile:90014]. Ai hạ được hắn sẽ nhận lòng biết ơn nặng bằng chính hắn cùng một túi vàng.',
      ],
    ],
    returnTexts: ['Chúc mừng! Vùng biển này lại yên bình. Hãy xé tấm cáo thị và nhận thưởng.'],
  },
  3000001: {
    name: 'Yêu cầu của Kẻ tham ăn',
    givenTexts: [
      [
        GIVER,
        'Có ngửi thấy gì không? Ta cũng không! Chẳng còn cua nướng từ khi lũ quái đó chiếm bãi biển. Thật là bi kịch.',
      ],
      [
        GIVER,
        'Mang cho ta [item:50001], năm miếng thật ngon, và túi vàng này là của bạn. Đằng nào vàng cũng không nướng ăn được.',
      ],
    ],
    returnTexts: [[KEEPER, 'Ôi, còn xèo xèo kìa! Một vụ mua bán tuyệt vời cho cả hai. Chủ yếu là cho ta.']],
  },
  4000001: {
    name: 'Rắc rối của {returnTo}',
    givenTexts: [
      [
        GIVER,
        'Hải tặc! Ban đêm chúng phá hàng rào và lùa mất ngựa của tôi. Xin hãy đưa chúng về trước khi bị bán đi.',
      ],
    ],
    returnTexts: [
      [
        KEEPER,
        'Đủ cả bốn con, không con nào què! Chọn đi... à không, để tôi chọn: con ngựa nhỏ này mến bạn rồi đấy.',
      ],
    ],
  },
  5000001: {
    name: 'Tìm Rùa biển nhỏ',
    givenTexts: [
      [GIVER, 'Rùa nhỏ của tớ mất rồi! Tớ chỉ quay đi hái một bông hoa thôi mà.'],
      [GIVER, 'Nó thích cát ấm. Bạn tìm nó trên bãi biển giúp tớ nhé? Đi mà?'],
    ],
    returnTexts: [
      [KEEPER, 'Bạn tìm thấy nó rồi! Nhìn kìa, nó đang vẫy. Đi nào bé con, mình về nhà thôi.'],
      [
        KEEPER,
        'Bạn sẽ còn thấy nhiều điều ở làng này, tớ hứa đấy. Và nó sẽ không bao giờ quên bạn. Tớ cũng vậy.',
      ],
    ],
    talks: { 100008: ['Bé đây rồi! Có người nhớ bé lắm đấy.'] },
  },
};

/**
 * On a shared id the later spread wins, so a side quest would silently replace a main one. The
 * ranges keep them apart: main quests start with 1001, side quests at 2000001.
 */
export const quest: typeof english.quest = { ...mainStory, ...sideStories };
