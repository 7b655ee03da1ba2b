/*
 * Contains the Polish story texts of the quests, keyed by quest id. Main story and side stories
 * are written as separate tables and merged into the one exported object at the end. Within a
 * quest, texts run in array order: a plain string is narration without a speaker, while a pair
 * puts the speaker first and the spoken line second. Names of people, places and items are left as
 * placeholders or tags, so the sentences have to be worded around names that are inserted without
 * inflection.
 */
import type { QuestTexts } from '@/i18n-shared/text-tables';
import type * as english from '@/i18n/en-US/cfg/quest';

/**
 * These three placeholders stand as speakers, so one constant serves every quest whoever the
 * actual character is. They are not tied to a phase: KEEPER already speaks in the givenTexts of
 * 1001008, and PLAYER answers in those of 1001010. Inside longer strings the same placeholders are
 * written out, so renaming one means searching the texts as well.
 */
const GIVER = '{givenBy}';
const KEEPER = '{returnTo}';
const PLAYER = '{player}';

/**
 * Inserted names stay in the nominative singular, so each sentence makes them the subject or sets
 * them after a colon. In 1001006, [npc:100009] is "Krab pływowy", one crab, and "i to niejeden"
 * (and not just one) supplies the plural. Verbs addressed to the player are in the present, future
 * or imperative, because a Polish past form would reveal gender. The Record type accepts any
 * number as a key, so the compiler does not report a quest id that is left out.
 */
const mainStory: Record<number, QuestTexts> = {
  1001001: {
    name: 'Koszmar na jawie',
    givenTexts: [
      'Gdy śpisz, za oknem przesuwa się mroczny cień.',
      'Fale milkną. Daleko na morzu coś szkarłatnego otwiera się jak oko.',
      'Patrzy na wioskę. A potem patrzy na ciebie.',
      '„Nie!”. Zrywasz się z łóżka. Serce wali jak młot, a dłoń zaciska się na mieczu, którego nie ma.',
      'Tylko szare światło poranka. Tylko sen. A jednak podłoga jest mokra od morskiej wody.',
    ],
  },
  1001002: {
    name: 'Rozmowa: {returnTo}',
    guide: 'Idź tam, gdzie czeka {returnTo}: [tile:90001].',
    givenTexts: [
      [
        GIVER,
        'Wyglądasz jak po spotkaniu z duchem. Czerwone światło na morzu? Łowię na tych wodach całe życie. To musiał być sen.',
      ],
      [GIVER, 'Ale sny to nie mój fach. Idź szybko, {returnTo} już na ciebie czeka: [tile:90001].'],
    ],
    returnTexts: [[KEEPER, 'Jesteś nareszcie. Właśnie miałem cię szukać.']],
  },
  1001003: {
    name: 'Próba: [feat:campaign]',
    givenTexts: [
      [
        GIVER,
        'Taki sen to wezwanie. Ale morze nie przyjmuje niesprawdzonych. Twój prawdziwy sprawdzian to [feat:campaign].',
      ],
    ],
    returnTexts: [
      [KEEPER, 'Wracasz o własnych siłach. Dobrze. Noś to, przetrwało już lepszych wojowników niż ja.'],
    ],
  },
  1001004: {
    name: 'Zapis w Skrzyni Świtu',
    givenTexts: [
      [GIVER, 'Weź tę skrzynię. Pamięta miejsca i w mgnieniu oka przenosi cię do nich z powrotem.'],
      [GIVER, 'Wypróbuj ją tutaj. Zapisz to miejsce, a zawsze znajdziesz drogę do domu.'],
    ],
    returnTexts: [
      [KEEPER, 'Dobra robota. Choćby droga zawiodła cię na koniec świata, moje drzwi są teraz o krok.'],
    ],
  },
  1001005: {
    name: 'Zagrożenie piratami',
    givenTexts: [
      [
        GIVER,
        'Na skalistym wybrzeżu wylądowali piraci. Okradają rybaków i jeszcze się z tego śmieją. Zepchnij ich z powrotem do morza.',
      ],
    ],
    returnTexts: [[KEEPER, 'Łodzie znów wypływają na połów. Weź to, zasługujesz na nagrodę.']],
  },
  1001006: {
    name: 'Kłopoty na plaży',
    givenTexts: [
      [
        GIVER,
        'Teraz na plaży panoszy się [npc:100009], i to niejeden, a każdy wielki jak pies. Nikt nie ma odwagi zbierać muszli. Pomożesz?',
      ],
    ],
    returnTexts: [
      [KEEPER, 'Dzieci wróciły na plażę. Uplotły ci koronę z muszli. Koronę zatrzymuję, a tobie daję to.'],
    ],
  },
  1001007: {
    name: 'Plaga: [npc:100010]',
    givenTexts: [
      [
        GIVER,
        'Za wcześnie się cieszyliśmy. Z Groty Pływów wyłazi [npc:100010], a za nim cała chmara następnych.',
      ],
      [GIVER, 'Wejdź tam i oczyść jaskinię, zanim znajdą drogę do wioski.'],
    ],
    returnTexts: [[KEEPER, 'Ani jednego zadrapania! Takie życie jest ci pisane, czy tego chcesz, czy nie.']],
  },
  1001008: {
    name: 'Zbadaj jaskinię',
    guide: 'Idź do Głębokiej Groty Pływów i rozejrzyj się.',
    givenTexts: [
      [KEEPER, 'Koło Groty Pływów giną owce. Na piasku są ślady, głębokie, i wszystkie prowadzą do środka.'],
      [KEEPER, 'Coś tam na dole jest głodne. Przeszukaj jaskinię do samego końca.'],
    ],
    returnTexts: [
      'W głębi jaskini pochodnia rozświetla szklaną ścianę. Nagle ściana się odwraca. To [npc:100011], i właśnie się obudził.',
    ],
  },
  1001009: {
    name: 'Pilna wiadomość',
    givenTexts: [
      'A więc to on wypłoszył tamte: [npc:100011]. [npc:100003] musi się o tym natychmiast dowiedzieć.',
    ],
    returnTexts: [
      [PLAYER, '[npc:100003]! Na dnie jaskini siedzi [npc:100011], wielki jak twój dom.'],
      [PLAYER, 'Pożarł owce i wciąż rośnie. Musimy go zniszczyć, i to teraz.'],
    ],
  },
  1001010: {
    name: 'Cel: [npc:100011]',
    givenTexts: [
      [GIVER, 'Wielki jak mój dom… Nikt z wioski nie postawi stopy w tej jaskini i wcale się nie dziwię.'],
      [PLAYER, 'Więc pójdę w pojedynkę. Patrzyliśmy już sobie w oczy. To tylko krab.'],
      [GIVER, 'Tylko krab. Niech świt idzie z tobą, {player}, i przyprowadzi cię do nas z powrotem.'],
    ],
    returnTexts: [
      [
        KEEPER,
        'Aż tutaj było słychać, jak padł. W tej wiosce będą o tobie śpiewać, gdy mnie już dawno nie będzie.',
      ],
    ],
  },
  1001011: {
    name: 'Pora w drogę',
    givenTexts: [
      [
        GIVER,
        'Ta wyspa zrobiła się dla ciebie za mała. Idź tam, gdzie cumują statki: [tile:90029]. Do Aveonu zabierze cię [npc:100007].',
      ],
      [
        GIVER,
        'I weź mój list. Gospodę Dumy Świtu prowadzi [npc:100020]. Jest mi winien coś więcej niż posiłek.',
      ],
    ],
    returnTexts: [
      [
        KEEPER,
        'Do Aveonu? To trzymaj się mocno. Wiatry na Morzu Wschodzącego Słońca zmieniają zdanie szybciej niż niejeden król.',
      ],
    ],
  },
  1001012: {
    name: 'Podróż do Aveonu',
    guide: 'W Gospodzie Dumy Świtu czeka [npc:100020]. Odszukaj go.',
    givenTexts: [
      [
        GIVER,
        'Gdy zejdziemy na ląd, nasze drogi się rozejdą. Miej oczy otwarte: podobno po drogach znów chodzą demony.',
      ],
    ],
    returnTexts: [
      [
        KEEPER,
        'A więc to jest [item:50002]. Pismo wcale mu się nie poprawiło. Siadaj, jedz i pytaj, o co chcesz: znam w tym mieście każde drzwi i każdego, kto za nimi stoi.',
      ],
    ],
  },
};

/**
 * Some facts are fixed in the prose and do not follow the quest data: five pieces of item 50001 in
 * 3000001, four horses in 4000001. The giver in 5000001 speaks as a woman ("Odwróciłam się"), so a
 * different giver may need new wording. The talks entry is keyed by NPC id and gives 100008 a line
 * for this quest, while its own list in the NPC table is empty.
 */
const sideStories: Record<number, QuestTexts> = {
  2000001: {
    name: 'Cel: [npc:100013]',
    givenTexts: [
      [
        GIVER,
        'POSZUKIWANY! [npc:100013] okopał się w tym miejscu: [tile:90014]. Kto go zgładzi, otrzyma dozgonną wdzięczność i sakiewkę złota.',
      ],
    ],
    returnTexts: ['Gratulacje! Na tych wodach znów panuje spokój. Zerwij list gończy i odbierz nagrodę.'],
  },
  3000001: {
    name: 'Prośba żarłoka',
    givenTexts: [
      [
        GIVER,
        'Czujesz ten zapach? Ja też nie! Ani jednego grillowanego kraba, odkąd te bestie zajęły plażę. To tragedia.',
      ],
      [
        GIVER,
        'Potrzebne mi [item:50001], pięć dorodnych kawałków. W zamian ta sakiewka złota jest twoja. Złota i tak nie da się upiec.',
      ],
    ],
    returnTexts: [[KEEPER, 'Och, jeszcze skwierczy! Świetny interes dla obu stron. Głównie dla mnie.']],
  },
  4000001: {
    name: '{returnTo} w kłopotach',
    givenTexts: [
      [
        GIVER,
        'Piraci! W nocy połamali mi płot i przepędzili konie. Proszę, sprowadź je do domu, zanim ktoś je sprzeda.',
      ],
    ],
    returnTexts: [
      [KEEPER, 'Wszystkie cztery i żaden nie kuleje! Wybieraj… nie, ja wybiorę: ten kucyk już cię polubił.'],
    ],
  },
  5000001: {
    name: 'Znajdź małą żółwicę',
    givenTexts: [
      [GIVER, 'Moja mała żółwica zniknęła! Odwróciłam się tylko na chwilkę, żeby zerwać kwiatek.'],
      [GIVER, 'Ona uwielbia ciepły piasek. Poszukasz jej na plaży? Proszę!'],
    ],
    returnTexts: [
      [KEEPER, 'Jest! Patrz, macha do ciebie. Chodź, maleńka, wracamy do domu.'],
      [KEEPER, 'Jeszcze nieraz zobaczysz naszą wioskę, obiecuję. A ona nigdy cię nie zapomni. Ja też nie.'],
    ],
    talks: { 100008: ['Tu jesteś, maleńka! Ktoś strasznie za tobą tęskni.'] },
  },
};

/**
 * If an id stood in both tables, the side story would silently win, because the later spread
 * overwrites the earlier one. The ids do not overlap now: 12 main quests from 1001001 to 1001012
 * and 4 side quests from 2000001 upwards give 16 entries.
 */
export const quest: typeof english.quest = { ...mainStory, ...sideStories };
