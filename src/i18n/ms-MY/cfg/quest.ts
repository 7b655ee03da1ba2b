import type { QuestTexts } from '@/i18n-shared/text-tables';
import type * as english from '@/i18n/en-US/cfg/quest';

const GIVER = '{givenBy}';
const KEEPER = '{returnTo}';
const PLAYER = '{player}';

const mainStory: Record<number, QuestTexts> = {
  1001001: {
    name: 'Mimpi Buruk yang Membangunkan',
    givenTexts: [
      'Ketika kamu tidur, bayang gelap melintas di tepi tingkapmu.',
      'Ombak terdiam. Jauh di tengah laut, sesuatu yang merah tua terbuka seperti mata.',
      'Ia memandang kampung. Kemudian ia memandangmu.',
      '"Tidak!" Kamu tersentak bangun, jantung berdegup kencang, tangan menggenggam pedang yang tiada.',
      'Hanya cahaya pagi yang kelabu. Hanya mimpi. Namun lantai basah dengan air laut.',
    ],
  },
  1001002: {
    name: 'Bercakap dengan {returnTo}',
    guide: 'Pergi ke [tile:90001] dan bercakap dengan {returnTo}.',
    givenTexts: [
      [
        GIVER,
        'Rupamu macam baru nampak hantu. Cahaya merah di laut? Seumur hidup aku menangkap ikan di perairan ini. Mesti kamu bermimpi.',
      ],
      [GIVER, 'Tapi mimpi bukan kerjaku. {returnTo} menunggumu di [tile:90001]. Cepat pergi.'],
    ],
    returnTexts: [[KEEPER, 'Hah, sampai pun kamu. Aku baru nak pergi mencarimu.']],
  },
  1001003: {
    name: 'Ujian [feat:campaign]',
    givenTexts: [
      [
        GIVER,
        'Mimpi sebegitu ialah panggilan. Tapi laut tidak menerima orang yang belum teruji: ujian sebenarmu menanti dalam [feat:campaign].',
      ],
    ],
    returnTexts: [
      [
        KEEPER,
        'Kamu pulang dengan kakimu sendiri. Bagus. Pakailah ini, usianya lebih panjang daripada para pejuang yang lebih hebat daripadaku.',
      ],
    ],
  },
  1001004: {
    name: 'Rakam Kotak Fajar',
    givenTexts: [
      [GIVER, 'Ambil kotak ini. Ia mengingati tempat, dan membawamu kembali ke sana sekelip mata.'],
      [GIVER, 'Cubalah di sini. Rakam tempat kamu berdiri, supaya kamu sentiasa jumpa jalan pulang.'],
    ],
    returnTexts: [[KEEPER, 'Syabas. Sejauh mana pun kamu merantau, pintuku kini selangkah sahaja.']],
  },
  1001005: {
    name: 'Ancaman Lanun',
    givenTexts: [
      [
        GIVER,
        'Lanun mendarat di pantai berbatu. Mereka merompak nelayan dan mentertawakannya. Halau mereka kembali ke laut.',
      ],
    ],
    returnTexts: [[KEEPER, 'Perahu kembali turun ke laut. Ambil ini, kamu memang layak.']],
  },
  1001006: {
    name: 'Krisis Dataran Pasang',
    givenTexts: [
      [
        GIVER,
        'Sekarang pantai penuh dengan [npc:100009] sebesar anjing. Tiada siapa berani mengutip kerang. Sudikah kamu membantu?',
      ],
    ],
    returnTexts: [
      [
        KEEPER,
        'Budak-budak sudah kembali ke pantai. Mereka buatkan kamu mahkota kerang. Aku simpan yang itu dan bawakan kamu ini.',
      ],
    ],
  },
  1001007: {
    name: 'Malapetaka [npc:100010]',
    givenTexts: [
      [GIVER, 'Kita gembira terlalu awal. Sekawan [npc:100010] sedang keluar dari Gua Pasang Surut.'],
      [GIVER, 'Masuklah dan bersihkan gua itu, sebelum mereka jumpa jalan ke kampung.'],
    ],
    returnTexts: [[KEEPER, 'Tiada calar pun! Kamu memang dilahirkan untuk hidup begini, suka atau tidak.']],
  },
  1001008: {
    name: 'Selidiki Gua',
    guide: 'Selidiki jauh di dalam Gua Pasang Surut.',
    givenTexts: [
      [
        KEEPER,
        'Biri-biri hilang dekat Gua Pasang Surut. Ada kesan di pasir, kesan yang dalam, dan semuanya menuju ke dalam.',
      ],
      [KEEPER, 'Ada sesuatu yang lapar di bawah sana. Periksa gua itu sampai ke hujung.'],
    ],
    returnTexts: [
      'Jauh di dalam gua, obormu menemui dinding kaca. Kemudian dinding itu berpusing. Kamu telah membangunkan [npc:100011].',
    ],
  },
  1001009: {
    name: 'Laporan Segera',
    givenTexts: [
      'Jadi inilah yang menghalau yang lain keluar: [npc:100011]. [npc:100003] mesti tahu segera.',
    ],
    returnTexts: [
      [PLAYER, '[npc:100003]! Di dasar gua ada [npc:100011], setinggi rumahmu.'],
      [PLAYER, 'Ia sudah memakan biri-biri itu, dan masih membesar. Kita mesti musnahkannya sekarang.'],
    ],
  },
  1001010: {
    name: 'Bunuh [npc:100011]',
    givenTexts: [
      [
        GIVER,
        'Setinggi rumahku... Tiada siapa di kampung akan menjejakkan kaki ke gua itu, dan aku tak boleh menyalahkan mereka.',
      ],
      [PLAYER, 'Kalau begitu aku pergi seorang diri. Aku sudah melihat matanya. Ia cuma ketam.'],
      [GIVER, 'Cuma ketam. Semoga fajar berjalan di sisimu, {player}, dan membawamu kembali kepada kami.'],
    ],
    returnTexts: [
      [
        KEEPER,
        'Aku dengar ia rebah dari sini. Kampung ini akan terus menyanyikan namamu, lama selepas aku tiada.',
      ],
    ],
  },
  1001011: {
    name: 'Upacara Pelepasan',
    givenTexts: [
      [
        GIVER,
        'Pulau ini sudah terlalu kecil untukmu. Pergi ke [tile:90029] dan minta [npc:100007] membawamu belayar ke Aveon.',
      ],
      [
        GIVER,
        'Dan bawa suratku kepada [npc:100020], tuan Penginapan Pride of Dawn. Dia berhutang denganku lebih daripada sekali makan.',
      ],
    ],
    returnTexts: [
      [
        KEEPER,
        'Ke Aveon? Kalau begitu pegang kuat-kuat. Angin Laut Matahari Terbit berubah fikiran lebih cepat daripada mana-mana raja.',
      ],
    ],
  },
  1001012: {
    name: 'Perjalanan ke Aveon',
    guide: 'Hantar surat kepada [npc:100020] di Penginapan Pride of Dawn.',
    givenTexts: [
      [
        GIVER,
        'Sebaik kita mendarat, kita berpisah. Berjaga-jaga di jalan, kawan: kata orang, iblis mula merayau semula.',
      ],
    ],
    returnTexts: [
      [
        KEEPER,
        'Jadi kamulah pembawa [item:50002]. Tulisannya belum bertambah baik. Duduk, makan, dan tanya apa sahaja: di kota ini aku kenal setiap pintu dan siapa di sebaliknya.',
      ],
    ],
  },
};

const sideStories: Record<number, QuestTexts> = {
  2000001: {
    name: 'Bunuh [npc:100013]',
    givenTexts: [
      [
        GIVER,
        'DIKEHENDAKI! [npc:100013] bersembunyi di [tile:90014]. Sesiapa yang membunuhnya akan menerima terima kasih seberat badannya dan seuncang emas.',
      ],
    ],
    returnTexts: ['Tahniah! Perairan ini aman semula. Koyakkan poster itu dan tuntut ganjaranmu.'],
  },
  3000001: {
    name: 'Permintaan Si Tamak',
    givenTexts: [
      [
        GIVER,
        'Kamu terbau itu? Aku pun tak! Tiada ketam bakar sejak binatang-binatang itu menguasai pantai. Ini satu tragedi.',
      ],
      [
        GIVER,
        'Bawakan aku [item:50001], lima ketul yang elok, dan seuncang emas ini milikmu. Lagipun emas tak boleh dipanggang.',
      ],
    ],
    returnTexts: [[KEEPER, 'Oh, masih berdesir! Urusan yang bagus untuk kita berdua. Terutamanya untukku.']],
  },
  4000001: {
    name: 'Masalah {returnTo}',
    givenTexts: [
      [
        GIVER,
        'Lanun! Mereka pecahkan pagarku waktu malam dan halau kuda-kudaku. Tolong bawa pulang sebelum dijual.',
      ],
    ],
    returnTexts: [
      [
        KEEPER,
        'Keempat-empatnya, dan tiada yang tempang! Pilihlah... tak, aku yang pilih: kuda padi ini sudah suka padamu.',
      ],
    ],
  },
  5000001: {
    name: 'Cari Penyu Laut Kecil',
    givenTexts: [
      [GIVER, 'Penyu kecil saya hilang! Saya cuma berpaling untuk memetik bunga.'],
      [GIVER, 'Dia suka pasir panas. Boleh tolong carikan dia di pantai? Boleh ya?'],
    ],
    returnTexts: [
      [KEEPER, 'Awak jumpa dia! Tengok, dia melambai. Mari, si kecil, kita balik.'],
      [
        KEEPER,
        'Awak akan lihat banyak lagi tentang kampung kami, saya janji. Dan dia takkan lupakan awak. Saya pun.',
      ],
    ],
    talks: { 100008: ['Di sini rupanya, si kecil! Ada orang sangat rindukan kamu.'] },
  },
};

export const quest: typeof english.quest = { ...mainStory, ...sideStories };
