/*
 * Holds the posts that a new world starts with, as plain data without ids or authors.
 * `createSamples` goes through the rows in order and turns each into a post with its comments and
 * pictures. It fills in what a row leaves out, such as the author, the likes and the exact times.
 * The rows don't pass through the checks for players' drafts, so their values must already make
 * sense.
 */
import { BugStatus, CommunityBoard, FeatureRequestStatus, PinScope } from '@/proto-enums';

/**
 * The optional fields have defaults in `createSamples`, so a row names only what is special about
 * it.
 */
export interface SampleRow {
  /**
   * Also decides the author: announcements come from the official author, and other rows from one
   * of the bots.
   */
  board: CommunityBoard;
  /**
   * Age of the post when the world is created. It must leave room for the comments, which follow
   * at intervals of 17 minutes. Three comments reach 51 minutes after the post, so 2 hours are
   * enough. With 1 hour, a fourth comment would be 8 minutes in the future.
   */
  hoursAgo: number;
  /**
   * Language of `title` and `text`. The translation request returns it as the source language.
   */
  locale: string;
  /**
   * Used by the announcements here. The search looks through it together with the text.
   */
  title?: string;
  /**
   * Copied into the post unchanged, including line breaks and characters such as < or [.
   */
  text: string;
  /**
   * Number of bots that like the post. There are 12 bots, so a higher number has no further
   * effect. Without a value the number is random and small, while 0 really means no likes.
   */
  likes?: number;
  /** Names of background images that the post shows. A `?` after the name means: not reviewed yet. */
  pictures?: string[];
  /**
   * In order of time. The authors are the bots that follow the post's author in the list of
   * writers, so a short conversation has a different bot for each comment.
   */
  comments?: [locale: string, text: string][];
  /**
   * Makes the row a bug report with this status. The statuses `claimable` and `claimed` also get a
   * reward. If a row had both `bug` and `request`, `request` would be ignored.
   */
  bug?: BugStatus;
  /**
   * Makes the row a feature request. A feedback row with neither `bug` nor `request` becomes a
   * suggestion, like the one about more songs in the town.
   */
  request?: FeatureRequestStatus;
  /**
   * Such a pin has no time limit. With `PinScope.global` the post starts the first page of every
   * board, as the welcome post does.
   */
  pinned?: PinScope;
  /**
   * Posts with this mark are the ones that remain when a player lists featured posts only.
   */
  featured?: boolean;
  /**
   * Stops new comments from players. The row's own comments are still created, because they don't
   * go through the request that checks the lock.
   */
  locked?: boolean;
  /** Whether the post shares one of the author's heroes. */
  showsHero?: boolean;
}

const { announcement, general, feedback } = CommunityBoard;

/**
 * The position of a row matters, because it selects the author: the row at index 3 gets writer 3 *
 * 5 % 12 = 3, and its comments come from writers 4, 5 and 6. A row inserted in the middle
 * therefore gives the later posts other authors. The order doesn't have to follow the time, since
 * `postPage` sorts by creation time. Pinned posts are the exception: they appear in the order of
 * this list.
 */
export const SAMPLE_ROWS: readonly SampleRow[] = [
  {
    board: announcement,
    hoursAgo: 20,
    locale: 'en-US',
    title: 'Welcome to the community board',
    text: 'This is the place to talk to one another and to us.\n\nGeneral is for everything about the game: teams, finds, questions. Under Feedback you tell us what breaks and what you wish for. Reports that help us mend a fault are rewarded with diamonds.\n\nPlease be kind, keep to one subject a post, and look whether somebody has written it already.',
    likes: 11,
    pinned: PinScope.global,
    pictures: ['home'],
    comments: [
      ['en-US', 'Finally! Thank you.'],
      ['de-DE', 'Sehr schön, darauf habe ich gewartet.'],
    ],
  },
  {
    board: announcement,
    hoursAgo: 50,
    locale: 'en-US',
    title: 'What is new this week',
    text: 'The road of travel is open to everybody above level 20.\nBounties now show which heroes fit.\nThe tower remembers how others have won a floor.\n\nSeveral small faults are gone, most of them thanks to your reports.',
    likes: 8,
    pictures: ['travel', 'tower'],
  },
  {
    board: announcement,
    hoursAgo: 150,
    locale: 'en-US',
    title: 'Maintenance on Thursday',
    text: 'The servers rest on Thursday from 04:00 to 05:00 UTC. Energy that comes back by itself keeps coming back.',
    likes: 3,
    locked: true,
  },

  {
    board: general,
    hoursAgo: 2,
    locale: 'en-US',
    text: 'Floor 60 of the tower is done! Two healers and patience. If you are stuck: put the one who shields in front and let the others sleep through the first three turns.',
    pictures: ['tower'],
    comments: [
      ['fr-FR', 'Bravo ! Je bloque au 58 depuis une semaine.'],
      ['en-US', 'Which artifact did you use?'],
      ['en-US', 'The bell. It saved me twice.'],
    ],
  },
  {
    board: general,
    hoursAgo: 5,
    locale: 'de-DE',
    text: 'Suche nach einer ruhigen Gilde, die jeden Tag gegen den Boss kämpft. Ich bin Stufe 34, spende täglich und schreibe gern auf Deutsch oder Englisch.',
    comments: [['de-DE', 'Schreib mir, wir haben noch zwei Plätze frei.']],
  },
  {
    board: general,
    hoursAgo: 9,
    locale: 'ja-JP',
    text: '召喚で同じ英雄が三回続けて出ました。星上げに使うべきか、しばらく取っておくべきか迷っています。皆さんはどうしていますか？',
    comments: [
      ['ja-JP', '最初の一人は必ず残しておくのがおすすめです。'],
      ['en-US', 'Keep them until you need the star.'],
    ],
  },
  {
    board: general,
    hoursAgo: 13,
    locale: 'fr-FR',
    text: "Voici la vue depuis la tour au coucher du soleil. J'ai arrêté de jouer cinq minutes juste pour regarder.",
    pictures: ['adventure', 'dawn-isle', 'battle', 'contact'],
    featured: true,
    likes: 12,
    comments: [['es-MX', '¡Qué belleza!']],
  },
  {
    board: general,
    hoursAgo: 20,
    locale: 'ru-RU',
    text: 'Кто-нибудь знает, как часто меняются задания на доске? Жду нужную фракцию уже второй день.',
    comments: [['en-US', 'New ones come at midnight UTC.']],
  },
  {
    board: general,
    hoursAgo: 27,
    locale: 'ar-SA',
    text: 'تحية للجميع! بدأت اللعب قبل ثلاثة أيام فقط. ما أفضل فريق للمبتدئين قبل المستوى 20؟',
    comments: [['ar-SA', 'ابدأ بمحارب في المقدمة ومعالج في الخلف، ثم جرّب ما تحب.']],
  },
  {
    board: general,
    hoursAgo: 33,
    locale: 'en-US',
    text: 'Can we write <b>bold</b> here? Or [gold]coloured[/gold]? Asking for a friend & his guild.',
    comments: [['en-US', 'No. And that is a good thing.']],
  },
  {
    board: general,
    hoursAgo: 41,
    locale: 'ko-KR',
    text: '오늘 처음으로 월드 보스에게 마지막 일격을 넣었습니다. 손이 아직도 떨리네요!',
    pictures: ['world-boss'],
  },
  {
    board: general,
    hoursAgo: 55,
    locale: 'es-MX',
    text: '¿Vale la pena gastar gemas en la rueda esta semana o mejor las guardo para la próxima invocación?',
    comments: [
      ['es-MX', 'Guárdalas. La rueda siempre vuelve.'],
      ['en-US', 'The wheel has mounts right now, though.'],
    ],
  },
  {
    board: general,
    hoursAgo: 70,
    locale: 'zh-CN',
    text: '分享一个小技巧：出发去旅行之前先把背包清空，路上捡到的装备就不会丢了。',
    featured: true,
  },
  {
    board: general,
    hoursAgo: 92,
    locale: 'pt-BR',
    text: 'Minha guilda derrotou o terceiro chefe hoje. Obrigado a todos que ficaram acordados até tarde!',
    pictures: ['guild?'],
  },
  {
    board: general,
    hoursAgo: 118,
    locale: 'en-US',
    text: 'Trading thread for the guild election is closed. Be nice to the new leader.',
    locked: true,
    comments: [
      ['en-US', 'Closed because it went in circles. Open a new post if there is something new to say.'],
    ],
  },
  {
    board: general,
    hoursAgo: 140,
    locale: 'it-IT',
    text: 'Qual è il vostro eroe preferito, e perché? Il mio è il primo che ho evocato: non è forte, ma non mi ha mai tradito.',
    showsHero: true,
  },

  {
    board: feedback,
    hoursAgo: 3,
    locale: 'en-US',
    text: 'After a fight in the campaign the music of the fight goes on in the town. It stops when I open the settings.',
    bug: BugStatus.open,
    comments: [['en-US', 'Same here, on a phone with headphones.']],
  },
  {
    board: feedback,
    hoursAgo: 8,
    locale: 'en-US',
    text: 'Please let us mark several heroes at once when we lock them. I have eighty now.',
    request: FeatureRequestStatus.open,
    likes: 9,
  },
  {
    board: feedback,
    hoursAgo: 16,
    locale: 'de-DE',
    text: 'Im Kampf verdeckt der Name des Gegners die Anzeige seiner Energie, wenn er länger als zwölf Zeichen ist.',
    bug: BugStatus.claimable,
    pictures: ['battle'],
  },
  {
    board: feedback,
    hoursAgo: 24,
    locale: 'fr-FR',
    text: 'Un bouton pour envoyer tous les cadeaux aux amis en une fois serait merveilleux.',
    request: FeatureRequestStatus.shipped,
    comments: [['en-US', 'It is there since last week: at the top of the list of friends.']],
  },
  {
    board: feedback,
    hoursAgo: 36,
    locale: 'vi-VN',
    text: 'Bản đồ thế giới hơi khó nhìn vào ban đêm. Có thể thêm chế độ sáng hơn không?',
    request: FeatureRequestStatus.underReview,
  },
  {
    board: feedback,
    hoursAgo: 60,
    locale: 'en-US',
    text: 'The bounty board showed nine quests for a second and then six.',
    bug: BugStatus.claimed,
  },
  {
    board: feedback,
    hoursAgo: 75,
    locale: 'pl-PL',
    text: 'Po zmianie nazwy w gildii nadal widać starą, dopóki nie uruchomię gry ponownie.',
    bug: BugStatus.confirmed,
  },
  {
    board: feedback,
    hoursAgo: 100,
    locale: 'en-US',
    text: 'My gold is gone after buying something in the shop!',
    bug: BugStatus.rejected,
    comments: [['en-US', 'That is how shops work.']],
  },
  {
    board: feedback,
    hoursAgo: 125,
    locale: 'en-US',
    text: 'More songs in the town, please. The one with the flute is lovely.',
    likes: 6,
  },
  {
    board: feedback,
    hoursAgo: 160,
    locale: 'th-TH',
    text: 'อยากให้มีภาพถ่ายทีมของเราเพื่อแชร์กับเพื่อนได้',
    request: FeatureRequestStatus.planned,
  },
  {
    board: feedback,
    hoursAgo: 190,
    locale: 'en-US',
    text: 'A button that wins every fight.',
    request: FeatureRequestStatus.rejected,
  },
  {
    board: feedback,
    hoursAgo: 220,
    locale: 'tr-TR',
    text: 'Sohbet açıkken ekran bazen yukarı kayıyor ve yazdığım metin görünmüyor.',
    bug: BugStatus.open,
  },
];
