/*
 * Supplies the Romanian quest texts, keyed by quest id, as plain data. Each entry holds a name and
 * the lines for taking the quest, and most add lines for handing it in, a guide sentence or talk
 * lines. A line is either a bare string, read as narration, or a pair of speaker and speech. Two
 * tables are built separately and spread into one export, which is typed against the English
 * table. Both imports are type-only, so this module pulls in no other code at run time.
 */
import type { QuestTexts } from '@/i18n-shared/text-tables';
import type * as english from '@/i18n/en-US/cfg/quest';

/**
 * Speaker slot for the first element of a line pair. The plain quotes matter: the braces stay in
 * the string as a placeholder, whereas a template literal with ${...} would be evaluated when the
 * module loads. The same token could be typed by hand, but sharing the constant keeps a
 * misspelling from creating a speaker nothing matches.
 */
const GIVER = '{givenBy}';
/**
 * Distinct from GIVER because a quest can end with someone other than the one who gave it: 1001002
 * has GIVER send the player to {returnTo}, and KEEPER then greets them.
 */
const KEEPER = '{returnTo}';
/**
 * Lets the hero speak as well. The same token also works inside a sentence, as in 1001010, where
 * the giver addresses {player} by name.
 */
const PLAYER = '{player}';

/**
 * Speakers follow the scene, not the field: 1001008 opens with KEEPER and closes with narration,
 * while in 1001009 the opening is narration and PLAYER speaks on return. Entry 1001001 has no
 * returnTexts at all, so readers of this table must accept their absence. Tags such as
 * [npc:100011] keep names out of the sentences, but grammar still depends on them: "un" stands
 * before 100009, 100010 and 100011, so a name that takes "o" would break agreement. Place names in
 * inflected form, such as "Grotei Mareelor", are typed out and must be edited by hand.
 */
const mainStory: Record<number, QuestTexts> = {
  1001001: {
    name: 'Coșmar la trezire',
    givenTexts: [
      'În timp ce dormi, o umbră întunecată trece pe la fereastra ta.',
      'Valurile tac. Departe, în larg, ceva purpuriu se deschide ca un ochi.',
      'Se uită la sat. Apoi se uită la tine.',
      '„Nu!” Tresari cu inima bubuind și cu mâna strânsă pe o sabie care nu e acolo.',
      'Doar lumina cenușie a dimineții. Doar un vis. Și totuși podeaua e udă de apă de mare.',
    ],
  },
  1001002: {
    name: 'Vorbește cu {returnTo}',
    guide: 'Mergi la [tile:90001] și vorbește cu {returnTo}.',
    givenTexts: [
      [
        GIVER,
        'Arăți de parcă ai fi văzut o fantomă. O lumină roșie pe mare? Pescuiesc în apele astea de o viață. Sigur ai visat.',
      ],
      [GIVER, 'Dar visele nu sunt meseria mea. {returnTo} te așteaptă la [tile:90001]. Grăbește-te.'],
    ],
    returnTexts: [[KEEPER, 'Iată-te. Tocmai voiam să pornesc în căutarea ta.']],
  },
  1001003: {
    name: 'Probă [feat:campaign]',
    givenTexts: [
      [
        GIVER,
        'Un vis ca al tău e o chemare. Dar marea nu-i ia pe cei neîncercați: adevărata încercare te așteaptă în [feat:campaign].',
      ],
    ],
    returnTexts: [
      [
        KEEPER,
        'Te-ai întors pe picioarele tale. Bun. Poartă asta, a supraviețuit unor luptători mai buni decât mine.',
      ],
    ],
  },
  1001004: {
    name: 'Înregistrează Cutia Zorilor',
    givenTexts: [
      [GIVER, 'Ia cutia asta. Ține minte locurile și te duce înapoi la ele cât ai clipi.'],
      [GIVER, 'Încearc-o aici. Înregistrează locul în care stai, ca să găsești mereu drumul spre casă.'],
    ],
    returnTexts: [[KEEPER, 'Bine lucrat. Oricât de departe ai rătăci, ușa mea e acum la un pas.']],
  },
  1001005: {
    name: 'Amenințare pirați',
    givenTexts: [
      [
        GIVER,
        'Pirații au debarcat pe malul stâncos. Îi jefuiesc pe pescari și mai și râd de asta. Alungă-i înapoi în mare.',
      ],
    ],
    returnTexts: [[KEEPER, 'Bărcile ies din nou în larg. Ia asta, ai meritat-o.']],
  },
  1001006: {
    name: 'Criză pe țărmul mareelor',
    givenTexts: [
      [
        GIVER,
        'Acum pe plajă a apărut un [npc:100009], și nu doar unul: sunt zeci, mari cât câinii. Nimeni nu mai îndrăznește să adune scoici. Îi ajuți?',
      ],
    ],
    returnTexts: [
      [
        KEEPER,
        'Copiii s-au întors pe plajă. Ți-au făcut o coroană de scoici. Am păstrat-o eu și ți-am adus asta în schimb.',
      ],
    ],
  },
  1001007: {
    name: 'Calamitate: [npc:100010]',
    givenTexts: [
      [
        GIVER,
        'Ne-am bucurat prea devreme. Din Grota Mareelor iese un [npc:100010], iar după el un roi întreg.',
      ],
      [GIVER, 'Intră și curăță peștera, până nu găsesc drumul spre sat.'],
    ],
    returnTexts: [[KEEPER, 'Nicio zgârietură! Viața asta ți-e sortită, fie că-ți place, fie că nu.']],
  },
  1001008: {
    name: 'Investighează peștera',
    guide: 'Cercetează adâncul Grotei Mareelor.',
    givenTexts: [
      [KEEPER, 'Dispar oi lângă Grota Mareelor. Sunt urme pe nisip, urme adânci, și toate duc înăuntru.'],
      [KEEPER, 'Ceva de acolo de jos e flămând. Cercetează peștera până la capăt.'],
    ],
    returnTexts: [
      'În fundul peșterii, torța ta găsește un perete de sticlă. Apoi peretele se întoarce. Ai trezit un [npc:100011].',
    ],
  },
  1001009: {
    name: 'Raport urgent',
    givenTexts: ['Deci asta îi gonea pe ceilalți: un [npc:100011]. [npc:100003] trebuie să afle de îndată.'],
    returnTexts: [
      [PLAYER, '[npc:100003]! Pe fundul peșterii e un [npc:100011], înalt cât casa ta.'],
      [PLAYER, 'A mâncat oile și încă mai crește. Trebuie să-l distrugem acum.'],
    ],
  },
  1001010: {
    name: 'Ucide [npc:100011]',
    givenTexts: [
      [GIVER, 'Înalt cât casa mea... Nimeni din sat nu va călca în peștera aceea, și nu-i pot învinui.'],
      [PLAYER, 'Atunci mă duc eu. I-am văzut ochii. E doar un crab.'],
      [
        GIVER,
        'Doar un crab. Fie ca zorii să meargă alături de tine, {player}, și să te aducă înapoi la noi.',
      ],
    ],
    returnTexts: [
      [
        KEEPER,
        'L-am auzit căzând de aici. În satul ăsta vor cânta despre tine mult după ce eu nu voi mai fi.',
      ],
    ],
  },
  1001011: {
    name: 'Ritual de plecare',
    givenTexts: [
      [
        GIVER,
        'Insula asta a devenit prea mică pentru tine. Mergi la [tile:90029] și roagă-l pe [npc:100007] să te ducă la Aveon.',
      ],
      [
        GIVER,
        'Și du-i scrisoarea mea lui [npc:100020], stăpânul Hanului Mândria Zorilor. Îmi datorează mai mult de o masă.',
      ],
    ],
    returnTexts: [
      [
        KEEPER,
        'La Aveon? Atunci ține-te bine. Vânturile de pe Marea Soarelui-Răsare se răzgândesc mai repede ca orice rege.',
      ],
    ],
  },
  1001012: {
    name: 'Călătorie spre Aveon',
    guide: 'Du-i scrisoarea lui [npc:100020], la Hanul Mândria Zorilor.',
    givenTexts: [
      [
        GIVER,
        'Când ajungem la țărm, ni se despart drumurile. Fii cu ochii în patru: se zice că demonii umblă iar pe drum.',
      ],
    ],
    returnTexts: [
      [
        KEEPER,
        'Deci tu aduci [item:50002]. Scrisul lui nu s-a îmbunătățit. Stai jos, mănâncă și întreabă-mă orice: în orașul ăsta cunosc fiecare ușă și pe cine e în spatele ei.',
      ],
    ],
  },
};

/**
 * The ids start at 2000001, 3000001, 4000001 and 5000001, well clear of the 1001xxx block above,
 * which keeps the later merge free of collisions. A placeholder may sit in a title too: 4000001
 * builds its name around {returnTo}, so that value has to read well after "Un". Only 5000001 uses
 * talks, a map from an id to bare lines; its key 100008 has the same form as the ids in the npc
 * tags, and changing it would detach the line from its owner.
 */
const sideStories: Record<number, QuestTexts> = {
  2000001: {
    name: 'Ucide [npc:100013]',
    givenTexts: [
      [
        GIVER,
        'CĂUTAT! Un [npc:100013] s-a cuibărit în [tile:90014]. Cine îl ucide primește recunoștință cât cântărește el și o pungă de aur.',
      ],
    ],
    returnTexts: ['Felicitări! Apele acestea sunt din nou în pace. Rupe afișul și revendică-ți recompensa.'],
  },
  3000001: {
    name: 'Cererea gurmandului',
    givenTexts: [
      [
        GIVER,
        'Simți mirosul ăsta? Nici eu! Niciun crab la grătar de când fiarele alea au ocupat plaja. E o tragedie.',
      ],
      [
        GIVER,
        'Adu-mi [item:50001], cinci bucăți bune, și punga asta cu aur e a ta. Oricum aurul nu se poate frige.',
      ],
    ],
    returnTexts: [[KEEPER, 'Oh, încă sfârâie! O afacere excelentă pentru amândoi. Mai ales pentru mine.']],
  },
  4000001: {
    name: 'Un {returnTo} la necaz',
    givenTexts: [
      [
        GIVER,
        'Pirați! Mi-au rupt gardul noaptea și mi-au luat caii. Te rog, adu-i acasă înainte să fie vânduți.',
      ],
    ],
    returnTexts: [
      [KEEPER, 'Toți patru, și niciunul șchiop! Alege... nu, aleg eu: poneiul ăsta te-a îndrăgit deja.'],
    ],
  },
  5000001: {
    name: 'Găsește broscuța țestoasă',
    givenTexts: [
      [GIVER, 'Broscuța mea țestoasă a dispărut! M-am întors cu spatele doar cât să culeg o floare.'],
      [GIVER, 'Îi place nisipul cald. Poți s-o cauți pe plajă? Te rog?'],
    ],
    returnTexts: [
      [KEEPER, 'Ai găsit-o! Uite, face cu lăbuța. Hai, micuțo, mergem acasă.'],
      [KEEPER, 'O să mai vezi multe din satul nostru, promit. Iar ea n-o să te uite niciodată. Nici eu.'],
    ],
    talks: { 100008: ['Iată-te, micuțo! Cineva îți duce tare dorul.'] },
  },
};

/**
 * On a duplicate id the spread keeps the sideStories entry and silently drops the one from
 * mainStory, so new ids must be unique across both tables. Swapping the two spreads would not
 * change the iteration order, since integer-like keys are enumerated in ascending order anyway.
 * The copy is shallow: the entries are the same objects as in the two tables.
 */
export const quest: typeof english.quest = { ...mainStory, ...sideStories };
