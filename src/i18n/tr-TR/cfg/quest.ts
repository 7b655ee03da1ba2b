/*
 * Holds the Turkish quest texts, keyed by quest id. The texts are kept in two tables, one for the
 * main story and one for side stories, which are merged into the export at the end. A quest has a
 * name and the texts for accepting it; a guide, texts for handing it in and lines for other
 * characters are added where needed. Within the dialogue, a plain string is narration and a pair
 * is a speaker followed by what is said. Speakers are placeholders, so the dialogue does not
 * repeat character names.
 */
import type { QuestTexts } from '@/i18n-shared/text-tables';
import type * as english from '@/i18n/en-US/cfg/quest';

/**
 * Speaker of a line by the one who gives the quest. It is the same {givenBy} placeholder that
 * texts can contain, so it must be filled in before display.
 */
const GIVER = '{givenBy}';
/**
 * Speaker of a line by the one to whom the quest is returned. The same placeholder also stands
 * inside names and guides, such as "{returnTo} ile konuş".
 */
const KEEPER = '{returnTo}';
/**
 * Speaker of a line by the player. It is not limited to the first slot of a pair: in 1001010
 * {player} is also used inside a sentence to address the player.
 */
const PLAYER = '{player}';

/**
 * The ids 1001001 to 1001012 follow the order of the plot, and later texts refer back to earlier
 * ones: the letter mentioned in 1001011 is handed over in 1001012. The first quest is pure
 * narration and has no returnTexts. The speaker need not match the phase: in 1001008 KEEPER opens
 * the quest, and in 1001009 the player delivers the report. Endings after a tag, as in
 * [tile:90001]'ne, agree with the inserted name and need checking when that name changes. Such
 * strings are in double quotes because of the apostrophe.
 */
const mainStory: Record<number, QuestTexts> = {
  1001001: {
    name: 'Uyanan Kâbus',
    givenTexts: [
      'Siz uyurken pencerenizin önünden karanlık bir gölge süzülür.',
      'Dalgalar susar. Açık denizde kızıl bir şey, göz gibi açılır.',
      'Köye bakar. Sonra size bakar.',
      '"Hayır!" Kalbiniz çarparak sıçrarsınız, eliniz orada olmayan bir kılıcı kavramıştır.',
      'Yalnızca sabahın gri ışığı. Yalnızca bir rüya. Yine de yer deniz suyuyla ıslak.',
    ],
  },
  1001002: {
    name: '{returnTo} ile konuş',
    guide: "[tile:90001]'ne git ve {returnTo} ile konuş.",
    givenTexts: [
      [
        GIVER,
        'Hayalet görmüş gibisin. Denizde kızıl bir ışık mı? Ömrüm bu sularda balık tutmakla geçti. Rüya görmüşsündür.',
      ],
      [GIVER, "Yine de rüyalar benim işim değil. {returnTo} seni [tile:90001]'nde bekliyor. Çabuk git."],
    ],
    returnTexts: [[KEEPER, 'İşte buradasın. Ben de seni aramaya çıkıyordum.']],
  },
  1001003: {
    name: '[feat:campaign] Sınavı',
    givenTexts: [
      [
        GIVER,
        "Seninki gibi bir rüya, bir çağrıdır. Ama deniz sınanmamışı kabul etmez: gerçek sınavın seni [feat:campaign]'de bekliyor.",
      ],
    ],
    returnTexts: [
      [KEEPER, 'Kendi ayaklarınla geri döndün. Güzel. Bunu tak, benden iyi savaşçılardan uzun yaşadı.'],
    ],
  },
  1001004: {
    name: 'Şafak Kutusuna Kaydet',
    givenTexts: [
      [GIVER, 'Bu kutuyu al. Yerleri hatırlar ve göz açıp kapayana dek seni oraya geri götürür.'],
      [GIVER, 'Burada dene. Durduğun yeri kaydet ki evinin yolunu hep bulasın.'],
    ],
    returnTexts: [[KEEPER, 'Aferin. Ne kadar uzağa gidersen git, kapım artık bir adım ötende.']],
  },
  1001005: {
    name: 'Korsan Tehdidi',
    givenTexts: [
      [GIVER, 'Korsanlar kayalık kıyıya çıktı. Balıkçıları soyup bir de gülüyorlar. Onları denize geri sür.'],
    ],
    returnTexts: [[KEEPER, 'Tekneler yeniden açılıyor. Al bunu, hak ettin.']],
  },
  1001006: {
    name: 'Gelgit Düzlüğü Krizi',
    givenTexts: [
      [
        GIVER,
        'Şimdi de sahili köpek iriliğinde [npc:100009] sürüleri bastı. Kimse deniz kabuğu toplamaya cesaret edemiyor. Yardım eder misin?',
      ],
    ],
    returnTexts: [
      [
        KEEPER,
        'Çocuklar sahile döndü. Sana deniz kabuğundan bir taç yaptılar. Onu ben saklıyorum, sana bunu getirdim.',
      ],
    ],
  },
  1001007: {
    name: '[npc:100010] Felaketi',
    givenTexts: [
      [GIVER, 'Erken sevinmişiz. Gelgit Mağarasından koca bir [npc:100010] sürüsü taşıyor.'],
      [GIVER, 'Köyün yolunu bulmadan içeri gir ve mağarayı temizle.'],
    ],
    returnTexts: [[KEEPER, 'Bir çizik bile yok! Hoşuna gitsin ya da gitmesin, sen bu hayat için doğmuşsun.']],
  },
  1001008: {
    name: 'Mağarayı Araştır',
    guide: 'Derin Gelgit Mağarasına git ve etrafa bak.',
    givenTexts: [
      [
        KEEPER,
        'Gelgit Mağarası yakınında koyunlar kayboluyor. Kumda derin izler var ve hepsi içeri gidiyor.',
      ],
      [KEEPER, 'Aşağıda aç bir şey var. Mağarayı sonuna kadar ara.'],
    ],
    returnTexts: [
      'Mağaranın derinlerinde meşaleniz camdan bir duvar bulur. Sonra duvar döner. [npc:100011] uyandı.',
    ],
  },
  1001009: {
    name: 'Acil Rapor',
    givenTexts: ['Demek diğerlerini dışarı süren buymuş: [npc:100011]. [npc:100003] bunu hemen bilmeli.'],
    returnTexts: [
      [PLAYER, '[npc:100003]! Mağaranın dibinde evin kadar yüksek bir [npc:100011] oturuyor.'],
      [PLAYER, 'Koyunları yemiş ve hâlâ büyüyor. Onu hemen yok etmeliyiz.'],
    ],
  },
  1001010: {
    name: 'Öldür: [npc:100011]',
    givenTexts: [
      [GIVER, 'Evim kadar yüksek... Köyden kimse o mağaraya adım atmaz, haksız da sayılmazlar.'],
      [PLAYER, 'O zaman tek başıma giderim. Gözlerini gördüm. Sadece bir yengeç.'],
      [GIVER, 'Sadece bir yengeç. Şafak yoldaşın olsun {player}, seni bize geri getirsin.'],
    ],
    returnTexts: [
      [
        KEEPER,
        'Düştüğünü buradan duydum. Ben gittikten çok sonra bile bu köyde senin şarkını söyleyecekler.',
      ],
    ],
  },
  1001011: {
    name: 'Ayrılış Töreni',
    givenTexts: [
      [GIVER, "Bu ada sana küçük gelmeye başladı. [tile:90029]'ne git, [npc:100007] seni Aveon'a götürsün."],
      [
        GIVER,
        "Mektubumu da Şafağın Gururu Hanı'nı işleten [npc:100020]'e götür. Bana bir yemekten fazlasını borçlu.",
      ],
    ],
    returnTexts: [
      [
        KEEPER,
        "Aveon'a mı? O halde sıkı tutun. Doğan Güneş Denizi'nin rüzgârları her kraldan çabuk fikir değiştirir.",
      ],
    ],
  },
  1001012: {
    name: 'Aveon Yolculuğu',
    guide: "Şafağın Gururu Hanı'nda [npc:100020]'i bul.",
    givenTexts: [
      [
        GIVER,
        'Karaya varınca yollarımız ayrılıyor. Yolda gözünü dört aç dostum: iblislerin yine dolaştığı söyleniyor.',
      ],
    ],
    returnTexts: [
      [
        KEEPER,
        'Demek [item:50002] sende. El yazısı hiç düzelmemiş. Otur, ye ve istediğini sor: bu şehirde her kapıyı ve ardındakini bilirim.',
      ],
    ],
  },
};

/**
 * Side quests have ids far apart, and each of them starts and ends its own short story. Amounts
 * are part of the wording: 3000001 asks for five pieces of [item:50001] and 4000001 speaks of four
 * horses, so these texts must follow if the goals change. In 5000001, talks is keyed by character
 * id and gives 100008, the lost turtle, a line for this quest; its entry in the npc table has
 * none.
 */
const sideStories: Record<number, QuestTexts> = {
  2000001: {
    name: 'Öldür: [npc:100013]',
    givenTexts: [
      [
        GIVER,
        "ARANIYOR! [npc:100013], [tile:90014]'na yerleşti. Onu öldüren, ağırlığınca teşekkür ve bir kese altın alacak.",
      ],
    ],
    returnTexts: ['Tebrikler! Bu sular yeniden huzurlu. İlanı sökün ve ödülünüzü alın.'],
  },
  3000001: {
    name: 'Oburun İsteği',
    givenTexts: [
      [
        GIVER,
        'Kokuyu alıyor musun? Ben de almıyorum! O canavarlar sahili ele geçireli ızgara yengeç yok. Tam bir trajedi.',
      ],
      [
        GIVER,
        'Bana beş güzel parça [item:50001] getir, bu kese altın senin olsun. Altın zaten mangalda pişmiyor.',
      ],
    ],
    returnTexts: [[KEEPER, 'Ah, hâlâ cızırdıyor! İkimiz için de harika bir alışveriş. Daha çok benim için.']],
  },
  4000001: {
    name: '{returnTo} Dertte',
    givenTexts: [
      [GIVER, 'Korsanlar! Gece çitimi kırıp atlarımı götürdüler. Lütfen satılmadan onları eve getir.'],
    ],
    returnTexts: [
      [
        KEEPER,
        'Dördü de burada, hiçbiri topallamıyor! Seç... yok, ben seçeyim: bu midilli seni çoktan sevdi.',
      ],
    ],
  },
  5000001: {
    name: 'Küçük Deniz Kaplumbağasını Bul',
    givenTexts: [
      [GIVER, 'Küçük kaplumbağam kayboldu! Sadece bir çiçek koparmak için arkamı döndüm.'],
      [GIVER, 'Sıcak kumu sever. Onu sahilde arar mısın? Lütfen?'],
    ],
    returnTexts: [
      [KEEPER, 'Onu buldun! Bak, el sallıyor. Gel ufaklık, eve gidiyoruz.'],
      [KEEPER, 'Köyümüzün daha çok yerini göreceksin, söz. O seni hiç unutmayacak. Ben de.'],
    ],
    talks: { 100008: ['İşte buradasın ufaklık! Birisi seni çok özlüyor.'] },
  },
};

/**
 * The ids of the two tables do not overlap, so the merge loses nothing. If an id were in both, the
 * side story would replace the main entry whole, since spreading does not combine nested fields.
 * Record<number, QuestTexts> does not remember which ids exist, so the compiler cannot report a
 * quest that lacks a Turkish entry; new ids have to be compared with the English table by hand.
 */
export const quest: typeof english.quest = { ...mainStory, ...sideStories };
