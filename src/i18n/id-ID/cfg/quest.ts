/*
 * Holds the Indonesian quest texts, keyed by quest id, in a main story table and a side story
 * table that are merged into one export. A dialogue line is either a plain string, which is
 * narration, or a pair of speaker and text. Speakers are placeholders, not names, so the same
 * wording follows whoever gives or takes the quest. Tags such as [npc:100011] or [tile:90001]
 * refer to game data by id, so the translated name does not have to be repeated here.
 */
import type { QuestTexts } from '@/i18n-shared/text-tables';
import type * as english from '@/i18n/en-US/cfg/quest';

/**
 * Speaker slot for the one who hands out the quest. The braces belong to the string: it is a
 * placeholder to be filled later, not JavaScript interpolation.
 */
const GIVER = '{givenBy}';
/**
 * Speaker slot for the one who takes the quest back. It can also open a quest, as in 1001008,
 * where this character speaks the givenTexts. The same {returnTo} appears inside names and guides.
 */
const KEEPER = '{returnTo}';
/**
 * Speaker slot for the player's own lines, as in 1001009. The same {player} also works inside
 * another speaker's text, as in 1001010.
 */
const PLAYER = '{player}';

/**
 * The entries tell one continuous story, so a detail changed in one often returns in the next. The
 * creature [npc:100011] is found in 1001008, reported in 1001009 and killed in 1001010, and the
 * letter handed over in 1001011 is delivered in 1001012. Where a place is named twice, as
 * [tile:90001] is in the guide and the dialogue of 1001002, both must agree. guide and returnTexts
 * are optional: 1001001 has neither. Inner double quotes mark direct speech within narration.
 */
const mainStory: Record<number, QuestTexts> = {
  1001001: {
    name: 'Mimpi Buruk yang Membangunkan',
    givenTexts: [
      'Saat kamu tidur, bayangan gelap melintas di depan jendelamu.',
      'Ombak terdiam. Jauh di laut, sesuatu yang merah tua terbuka seperti mata.',
      'Ia menatap desa. Lalu ia menatapmu.',
      '"Tidak!" Kamu terbangun, jantungmu berdebar, tanganmu menggenggam pedang yang tidak ada.',
      'Hanya cahaya pagi yang kelabu. Hanya mimpi. Namun lantai basah oleh air laut.',
    ],
  },
  1001002: {
    name: 'Bicara dengan {returnTo}',
    guide: 'Pergi ke [tile:90001] dan bicara dengan {returnTo}.',
    givenTexts: [
      [
        GIVER,
        'Wajahmu seperti habis melihat hantu. Cahaya merah di laut? Seumur hidup aku menjala di perairan ini. Kamu pasti bermimpi.',
      ],
      [GIVER, 'Tapi mimpi bukan urusanku. {returnTo} menunggumu di [tile:90001]. Cepatlah.'],
    ],
    returnTexts: [[KEEPER, 'Nah, datang juga kamu. Baru saja aku mau mencarimu.']],
  },
  1001003: {
    name: 'Ujian [feat:campaign]',
    givenTexts: [
      [
        GIVER,
        'Mimpi seperti itu adalah panggilan. Tapi laut tidak membawa orang yang belum teruji: ujianmu yang sebenarnya menunggu di [feat:campaign].',
      ],
    ],
    returnTexts: [
      [
        KEEPER,
        'Kamu kembali dengan kakimu sendiri. Bagus. Pakailah ini, umurnya lebih panjang dari para petarung yang lebih hebat dariku.',
      ],
    ],
  },
  1001004: {
    name: 'Rekam Kotak Fajar',
    givenTexts: [
      [GIVER, 'Ambil kotak ini. Ia mengingat tempat, dan membawamu kembali ke sana dalam sekejap mata.'],
      [GIVER, 'Cobalah di sini. Rekam tempatmu berdiri, supaya kamu selalu menemukan jalan pulang.'],
    ],
    returnTexts: [[KEEPER, 'Bagus. Sejauh apa pun kamu mengembara, pintuku kini hanya selangkah jauhnya.']],
  },
  1001005: {
    name: 'Ancaman Bajak Laut',
    givenTexts: [
      [
        GIVER,
        'Bajak laut mendarat di pantai berbatu. Mereka merampok nelayan dan menertawakannya. Usir mereka kembali ke laut.',
      ],
    ],
    returnTexts: [[KEEPER, 'Perahu-perahu melaut lagi. Ambillah ini, kamu pantas mendapatkannya.']],
  },
  1001006: {
    name: 'Krisis Dataran Pasang',
    givenTexts: [
      [
        GIVER,
        'Sekarang pantai penuh [npc:100009] sebesar anjing. Tak ada yang berani mengumpulkan kerang. Maukah kamu membantu?',
      ],
    ],
    returnTexts: [
      [
        KEEPER,
        'Anak-anak sudah kembali ke pantai. Mereka membuatkanmu mahkota kerang. Kusimpan sendiri, dan kubawakan ini sebagai gantinya.',
      ],
    ],
  },
  1001007: {
    name: 'Malapetaka [npc:100010]',
    givenTexts: [
      [GIVER, 'Kita terlalu cepat senang. Segerombolan [npc:100010] keluar dari Gua Pasang.'],
      [GIVER, 'Masuklah dan bersihkan gua itu, sebelum mereka menemukan jalan ke desa.'],
    ],
    returnTexts: [
      [KEEPER, 'Tanpa satu goresan pun! Kamu memang dilahirkan untuk hidup seperti ini, suka atau tidak.'],
    ],
  },
  1001008: {
    name: 'Selidiki Gua',
    guide: 'Selidiki jauh di dalam Gua Pasang.',
    givenTexts: [
      [
        KEEPER,
        'Domba-domba hilang di dekat Gua Pasang. Ada jejak di pasir, jejak yang dalam, dan semuanya menuju ke dalam.',
      ],
      [KEEPER, 'Sesuatu di bawah sana sedang lapar. Telusuri gua itu sampai ujung.'],
    ],
    returnTexts: [
      'Jauh di dalam gua, obormu menemukan dinding kaca. Lalu dinding itu berbalik. Kamu membangunkan [npc:100011].',
    ],
  },
  1001009: {
    name: 'Laporan Mendesak',
    givenTexts: ['Jadi inilah yang mengusir yang lain: [npc:100011]. [npc:100003] harus segera tahu.'],
    returnTexts: [
      [PLAYER, '[npc:100003]! Di dasar gua ada [npc:100011], setinggi rumahmu.'],
      [PLAYER, 'Ia memakan domba-domba itu, dan masih terus tumbuh. Kita harus menghancurkannya sekarang.'],
    ],
  },
  1001010: {
    name: 'Bunuh [npc:100011]',
    givenTexts: [
      [
        GIVER,
        'Setinggi rumahku... Tak seorang pun di desa akan menginjakkan kaki di gua itu, dan aku tak bisa menyalahkan mereka.',
      ],
      [PLAYER, 'Kalau begitu aku pergi sendiri. Aku sudah melihat matanya. Itu cuma kepiting.'],
      [GIVER, 'Cuma kepiting. Semoga fajar berjalan di sisimu, {player}, dan membawamu kembali kepada kami.'],
    ],
    returnTexts: [
      [
        KEEPER,
        'Aku mendengarnya roboh dari sini. Desa ini akan terus menyanyikan namamu, bahkan lama setelah aku tiada.',
      ],
    ],
  },
  1001011: {
    name: 'Upacara Keberangkatan',
    givenTexts: [
      [
        GIVER,
        'Pulau ini sudah terlalu kecil untukmu. Pergilah ke [tile:90029] dan minta [npc:100007] mengantarmu berlayar ke Aveon.',
      ],
      [
        GIVER,
        'Dan bawakan suratku untuk [npc:100020], pemilik Penginapan Pride of Dawn. Utangnya padaku lebih dari sekali makan.',
      ],
    ],
    returnTexts: [
      [
        KEEPER,
        'Ke Aveon? Pegangan yang erat. Angin Laut Matahari Terbit berubah pikiran lebih cepat dari raja mana pun.',
      ],
    ],
  },
  1001012: {
    name: 'Perjalanan ke Aveon',
    guide: 'Antarkan surat ke [npc:100020] di Penginapan Pride of Dawn.',
    givenTexts: [
      [
        GIVER,
        'Begitu kita mendarat, kita berpisah. Waspadalah di jalan, kawan: katanya iblis mulai berkeliaran lagi.',
      ],
    ],
    returnTexts: [
      [
        KEEPER,
        'Jadi kamu pembawa [item:50002]. Tulisan tangannya belum membaik. Duduk, makan, dan tanyakan apa saja: di kota ini aku tahu setiap pintu dan siapa di baliknya.',
      ],
    ],
  },
};

/**
 * These quests stand alone, and each id starts with a different leading digit from 2 to 5. Amounts
 * are spelled out in the dialogue, such as "lima potong" (five pieces) in 3000001 and "Keempatnya"
 * (all four) in 4000001, so they must be edited by hand if the goals change. talks in 5000001 adds
 * lines for a character met during the quest, keyed by that character's id and written without a
 * speaker slot.
 */
const sideStories: Record<number, QuestTexts> = {
  2000001: {
    name: 'Bunuh [npc:100013]',
    givenTexts: [
      [
        GIVER,
        'DICARI! [npc:100013] bersembunyi di [tile:90014]. Siapa pun yang membunuhnya akan mendapat terima kasih seberat badannya dan sekantong emas.',
      ],
    ],
    returnTexts: ['Selamat! Perairan ini damai kembali. Robek posternya dan klaim hadiahmu.'],
  },
  3000001: {
    name: 'Permintaan Si Rakus',
    givenTexts: [
      [
        GIVER,
        'Kamu mencium bau itu? Aku juga tidak! Tak ada kepiting bakar sejak binatang-binatang itu menguasai pantai. Ini tragedi.',
      ],
      [
        GIVER,
        'Bawakan aku [item:50001], lima potong yang bagus, dan sekantong emas ini milikmu. Toh emas tak bisa dipanggang.',
      ],
    ],
    returnTexts: [[KEEPER, 'Oh, masih mendesis! Pertukaran yang hebat untuk kita berdua. Terutama untukku.']],
  },
  4000001: {
    name: 'Masalah {returnTo}',
    givenTexts: [
      [
        GIVER,
        'Bajak laut! Mereka merusak pagarku di malam hari dan membawa kuda-kudaku. Tolong bawa mereka pulang sebelum dijual.',
      ],
    ],
    returnTexts: [
      [
        KEEPER,
        'Keempatnya, dan tak satu pun pincang! Pilihlah... tidak, aku yang pilih: poni ini sudah suka padamu.',
      ],
    ],
  },
  5000001: {
    name: 'Cari Penyu Laut Kecil',
    givenTexts: [
      [GIVER, 'Penyu kecilku hilang! Aku cuma berbalik untuk memetik bunga.'],
      [GIVER, 'Dia suka pasir hangat. Bisa tolong cari dia di pantai? Ya?'],
    ],
    returnTexts: [
      [KEEPER, 'Kamu menemukannya! Lihat, dia melambai. Ayo, si kecil, kita pulang.'],
      [
        KEEPER,
        'Kamu masih akan melihat banyak hal di desa kami, aku janji. Dan dia takkan pernah melupakanmu. Aku juga.',
      ],
    ],
    talks: { 100008: ['Ketemu juga kamu, si kecil! Ada yang sangat merindukanmu.'] },
  },
};

/**
 * The spread makes a new object holding the same entry objects. If an id stood in both tables, the
 * side story would replace the main one; the ranges keep them apart, since main ids begin with
 * 1001. Both tables are typed by number in general, so the compiler checks the shape of each entry
 * but not which ids are present. Compare the ids with the English table by hand when adding a
 * quest.
 */
export const quest: typeof english.quest = { ...mainStory, ...sideStories };
