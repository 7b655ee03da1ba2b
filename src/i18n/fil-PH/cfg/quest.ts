/*
 * Holds the Filipino story texts of the quests: titles, guides, and the dialogue shown when a
 * quest is given and returned. Main and side quests are written as two tables and merged into one
 * export at the end. A dialogue entry is either a plain string, which is narration, or a pair of
 * speaker and line, where the speaker is one of three placeholder constants. Names of NPCs,
 * places, items and features are mostly pulled in by id through bracketed references.
 */
import type { QuestTexts } from '@/i18n-shared/text-tables';
import type * as english from '@/i18n/en-US/cfg/quest';

/**
 * Ordinary quotes, not backticks: the braces are literal text, a placeholder to be filled in
 * later. Used as the first element of a dialogue pair, it marks the quest giver as the speaker.
 */
const GIVER = '{givenBy}';
/**
 * Marks the one the quest is returned to as the speaker. It can speak before the return as well:
 * in 1001008 it has the given lines. Titles and guides spell {returnTo} out themselves, so
 * changing this constant would not reach them.
 */
const KEEPER = '{returnTo}';
/**
 * Marks the player as the speaker, as in the report that closes 1001009. The farewell in 1001010
 * has the same placeholder inside its sentence, where it addresses the player by name.
 */
const PLAYER = '{player}';

/**
 * The quests tell one continuous story, so neighbouring texts have to be edited together. In
 * 1001009 the player calls the crab as tall as the elder's house, and 1001010 opens with the elder
 * repeating those words. Particles such as "ng", "si" and "kay" stand outside the references, so a
 * referenced name must read well after them: 'Patayin ang [npc:100011]' becomes "Patayin ang
 * Higanteng alimangong kristal" with the name from npc.ts. The cave "Yungib ng Alon" is written
 * out in plain words here and does not follow a renaming of tile 90027.
 */
const mainStory: Record<number, QuestTexts> = {
  1001001: {
    name: 'Panaginip na Gising',
    givenTexts: [
      'Habang natutulog ka, may madilim na aninong dumausdos sa iyong bintana.',
      'Tumahimik ang mga alon. Sa malayong dagat, may pulang bagay na dumilat na parang mata.',
      'Tumingin ito sa nayon. Saka ito tumingin sa iyo.',
      '"Hindi!" Napabalikwas ka, kumakabog ang dibdib, nakakuyom ang kamay sa espadang wala naman doon.',
      'Kulay-abong liwanag lang ng umaga. Panaginip lang. Pero basa ng tubig-dagat ang sahig.',
    ],
  },
  1001002: {
    name: 'Kausapin si {returnTo}',
    guide: 'Pumunta sa [tile:90001] at kausapin si {returnTo}.',
    givenTexts: [
      [
        GIVER,
        'Para kang nakakita ng multo. Pulang liwanag sa dagat? Buong buhay akong nangisda rito. Napanaginipan mo lang iyon.',
      ],
      [
        GIVER,
        'Pero hindi panaginip ang hanapbuhay ko. Naghihintay sa iyo si {returnTo} sa [tile:90001]. Bilisan mo.',
      ],
    ],
    returnTexts: [[KEEPER, 'Nandito ka pala. Hahanapin na sana kita.']],
  },
  1001003: {
    name: 'Pagsubok sa [feat:campaign]',
    givenTexts: [
      [
        GIVER,
        'Ang panaginip na tulad ng sa iyo ay isang tawag. Pero hindi tinatanggap ng dagat ang hindi pa nasusubok: ang tunay mong pagsubok ay nasa [feat:campaign].',
      ],
    ],
    returnTexts: [
      [
        KEEPER,
        'Nakabalik ka sa sarili mong mga paa. Mabuti. Isuot mo ito, mas matagal pa itong nabuhay kaysa sa mga mandirigmang mas magaling sa akin.',
      ],
    ],
  },
  1001004: {
    name: 'I-record ang Dawn Box',
    givenTexts: [
      [
        GIVER,
        'Kunin mo ang kahong ito. Naaalala nito ang mga lugar, at ibinabalik ka nito roon sa isang kisapmata.',
      ],
      [GIVER, 'Subukan mo rito. I-record mo kung saan ka nakatayo, para lagi kang makauwi.'],
    ],
    returnTexts: [
      [KEEPER, 'Magaling. Gaano man kalayo ang marating mo, isang hakbang na lang ang pinto ko.'],
    ],
  },
  1001005: {
    name: 'Banta ng Pirata',
    givenTexts: [
      [
        GIVER,
        'Dumaong ang mga pirata sa batuhan. Ninanakawan nila ang mga mangingisda at pinagtatawanan pa. Itaboy mo sila pabalik sa dagat.',
      ],
    ],
    returnTexts: [[KEEPER, 'Pumapalaot na ulit ang mga bangka. Kunin mo ito, karapat-dapat ka.']],
  },
  1001006: {
    name: 'Krisis sa Tidal Flat',
    givenTexts: [
      [
        GIVER,
        'Ngayon, puno ng [npc:100009] na kasinlaki ng aso ang dalampasigan. Walang nangangahas manguha ng kabibe. Tutulungan mo ba sila?',
      ],
    ],
    returnTexts: [
      [
        KEEPER,
        'Bumalik na sa dalampasigan ang mga bata. Ginawan ka nila ng koronang kabibe. Itinago ko iyon at ito ang dala ko sa iyo.',
      ],
    ],
  },
  1001007: {
    name: 'Sakuna ng [npc:100010]',
    givenTexts: [
      [GIVER, 'Masyado tayong maagang nagsaya. Isang kawan ng [npc:100010] ang lumalabas sa Yungib ng Alon.'],
      [GIVER, 'Pumasok ka at linisin ang kweba, bago nila matagpuan ang daan papunta sa nayon.'],
    ],
    returnTexts: [
      [KEEPER, 'Wala man lang galos! Isinilang ka para sa buhay na ito, gustuhin mo man o hindi.'],
    ],
  },
  1001008: {
    name: 'Siyasatin ang Kweba',
    guide: 'Siyasatin ang kaibuturan ng Yungib ng Alon.',
    givenTexts: [
      [
        KEEPER,
        'May mga tupang nawawala malapit sa Yungib ng Alon. May malalalim na bakas sa buhangin, at lahat ay papasok.',
      ],
      [KEEPER, 'May nagugutom sa ibaba. Halughugin mo ang kweba hanggang sa dulo.'],
    ],
    returnTexts: [
      'Sa kailaliman ng kweba, isang pader na salamin ang nasinagan ng iyong sulo. Saka umikot ang pader. Nagising mo ang [npc:100011].',
    ],
  },
  1001009: {
    name: 'Apurahang Ulat',
    givenTexts: ['Ito pala ang nagtaboy sa iba: ang [npc:100011]. Dapat itong malaman agad ng [npc:100003].'],
    returnTexts: [
      [PLAYER, '[npc:100003]! Sa dulo ng kweba ay may [npc:100011] na kasintaas ng bahay mo.'],
      [PLAYER, 'Kinain nito ang mga tupa, at lumalaki pa ito. Kailangan natin itong patayin ngayon din.'],
    ],
  },
  1001010: {
    name: 'Patayin ang [npc:100011]',
    givenTexts: [
      [
        GIVER,
        'Kasintaas ng bahay ko... Walang taganayon ang tutuntong sa kwebang iyon, at hindi ko sila masisisi.',
      ],
      [PLAYER, 'Kung gayon, mag-isa akong pupunta. Nakita ko na ang mga mata nito. Alimango lang ito.'],
      [GIVER, "Alimango lang. Nawa'y samahan ka ng liwayway, {player}, at ibalik ka sa amin."],
    ],
    returnTexts: [
      [
        KEEPER,
        'Narinig ko ang pagbagsak nito mula rito. Aawitin ka nila sa nayong ito kahit matagal na akong wala.',
      ],
    ],
  },
  1001011: {
    name: 'Ritwal ng Pag-alis',
    givenTexts: [
      [
        GIVER,
        'Masyado nang maliit ang islang ito para sa iyo. Pumunta ka sa [tile:90029] at hilingin kay [npc:100007] na ihatid ka sa Aveon.',
      ],
      [
        GIVER,
        'At dalhin mo ang liham ko kay [npc:100020], may-ari ng Pride of Dawn Inn. Higit pa sa isang kainan ang utang niya sa akin.',
      ],
    ],
    returnTexts: [
      [
        KEEPER,
        'Sa Aveon? Kumapit ka nang mahigpit. Mas mabilis magbago ng isip ang hangin ng Rising Sun Sea kaysa sa sinumang hari.',
      ],
    ],
  },
  1001012: {
    name: 'Paglalakbay patungong Aveon',
    guide: 'Ihatid ang liham kay [npc:100020] sa Pride of Dawn Inn.',
    givenTexts: [
      [
        GIVER,
        'Pagdaong natin, maghihiwalay na tayo. Mag-ingat ka sa daan, kaibigan: sabi nila, gumagala na naman ang mga demonyo.',
      ],
    ],
    returnTexts: [
      [
        KEEPER,
        'Dala mo pala ang [item:50002]. Hindi pa rin gumaganda ang sulat-kamay niya. Maupo ka, kumain, at magtanong ng kahit ano: kilala ko ang bawat pinto sa lungsod na ito at kung sino ang nasa likod.',
      ],
    ],
  },
};

/**
 * Self-contained quests, whose ids start with 2 to 5 where the main story has 1. Quantities are
 * words inside the dialogue, such as five pieces of [item:50001] in 3000001 or four horses in
 * 4000001, so they do not follow a changed quest goal. The return text of 2000001 is narration,
 * since the quest comes from a poster that the player tears down. In 5000001, talks is keyed by
 * NPC id and gives the lost turtle 100008 a line for this quest; its row in npc.ts has none.
 */
const sideStories: Record<number, QuestTexts> = {
  2000001: {
    name: 'Patayin ang [npc:100013]',
    givenTexts: [
      [
        GIVER,
        'WANTED! Nagkuta ang [npc:100013] sa [tile:90014]. Ang makapatay sa kanya ay tatanggap ng pasasalamat na kasimbigat niya at isang supot ng ginto.',
      ],
    ],
    returnTexts: [
      'Binabati kita! Payapa na ulit ang karagatang ito. Pilasin ang poster at kunin ang iyong pabuya.',
    ],
  },
  3000001: {
    name: 'Hiling ng Matakaw',
    givenTexts: [
      [
        GIVER,
        'Naaamoy mo ba iyon? Ako rin, wala! Walang inihaw na alimango mula nang sakupin ng mga halimaw ang dalampasigan. Isang trahedya.',
      ],
      [
        GIVER,
        'Dalhan mo ako ng [item:50001], limang magandang piraso, at sa iyo na ang supot ng gintong ito. Hindi rin naman naiihaw ang ginto.',
      ],
    ],
    returnTexts: [[KEEPER, 'Ay, sumisirit pa! Sulit na palitan para sa ating dalawa. Lalo na sa akin.']],
  },
  4000001: {
    name: 'Problema ni {returnTo}',
    givenTexts: [
      [
        GIVER,
        'Mga pirata! Sinira nila ang bakod ko kagabi at itinaboy ang mga kabayo ko. Pakiusap, iuwi mo sila bago pa maibenta.',
      ],
    ],
    returnTexts: [
      [
        KEEPER,
        'Apat lahat, at walang pilay! Pumili ka... hindi, ako ang pipili: gusto ka na ng pony na ito.',
      ],
    ],
  },
  5000001: {
    name: 'Hanapin ang Maliit na Sea Turtle',
    givenTexts: [
      [GIVER, 'Nawawala ang maliit kong pagong! Tumalikod lang ako para pumitas ng bulaklak.'],
      [GIVER, 'Mahilig siya sa mainit na buhangin. Hahanapin mo ba siya sa dalampasigan? Sige na?'],
    ],
    returnTexts: [
      [KEEPER, 'Nahanap mo siya! Tingnan mo, kumakaway siya. Halika, munti, uuwi na tayo.'],
      [KEEPER, 'Marami ka pang makikita sa aming nayon, pangako. At hindi ka niya malilimutan. Ako rin.'],
    ],
    talks: { 100008: ['Nandito ka pala, munti! May sobrang nakaka-miss sa iyo.'] },
  },
};

/**
 * On a shared id the spread on the right would win and silently drop the main story's text, so ids
 * must stay distinct across both tables. Record<number, QuestTexts> checks the shape of an entry
 * but not which ids exist, so a forgotten or mistyped id raises no type error in either table.
 */
export const quest: typeof english.quest = { ...mainStory, ...sideStories };
