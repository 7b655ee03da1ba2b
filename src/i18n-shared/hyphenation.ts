type Hyphenate = (word: string) => string;

const NO_PAIR = '(?!)';
/** Consonants that most languages with Latin letters don't separate with a hyphen. */
const PAIRS = '[bcfgp][lr]|[dtv]r|[cgpt]h';

/** By language. For example, a hyphen never separates "ng" in the Filipino word "Pa-nang-ga-lang". */
const INSEPARABLE_CONSONANTS: Readonly<Record<string, string>> = {
  es: `${PAIRS}|ll|rr|[gq]u(?=[ei])`,
  fil: 'n[gy]',
  fr: `${PAIRS}|gn|qu`,
  id: 'n[gy]',
  it: `s(?:${PAIRS}|[b-dfglmnpt](?![lrh]))|${PAIRS}|gn|gl(?=i)|qu`,
  ms: 'n[gy]',
  pl: '[bdgkpt](?:l|r(?!z))|[bgkpt]rz|ch|[csdr]z|[csz]j|dź|dż',
  pt: `${PAIRS}|[ln]h|[gq]u(?=[ei])`,
  ro: PAIRS,
  ru: '[бгкп][лр]|[дт]р|.[ьъ]',
  tr: NO_PAIR,
};
/** A syllable ends after these prefixes. For example, a hyphen can follow "Pod" in the Polish word "Podstawowe". */
const PREFIXES: Readonly<Record<string, string>> = {
  pl: 'auto|bez|do|na(?!d)|nad|nie|od|po(?!d)|pod|prze(?!d)|przed|przy|roz|wy|za(?!kt)',
  ru: 'бе[зс]|во[зс]|вы|до|за|и[зс]|на(?!д)|над|не|об|от|пере|по(?!д)|под|пред|при|про|ра[зс]|со',
};
const VOWELS: Readonly<Record<string, string>> = { pl: 'aąeęioóuy', ru: 'аеёиоуыэюя' };
const LATIN_VOWELS = 'aáàâãăeéèêëiíìîïıoóòôõöuúùûü';

/**
 * German and English words can be hyphenated before these letters. For example, "sword" splits "Longsword" into "Long-"
 * and "sword". The lists contain only what the game's own texts need.
 */
const HYPHENATE_BEFORE: Readonly<Record<string, string>> = {
  de:
    'abzeichen|amboss|arkana|aufstellung|auge|barren|barriere|baum|beitrag|beschwör|blättrig|blut|braun|' +
    'brecher|buch|bund$|chance|cken$|dämon|digkeit|digung|drache|dryade|dung|durchschlag|durst|einhorn|' +
    'elementar|embryo|energie|essenz|fall$|farben|feder|fels$|feuer|fleisch|forder|fuchs|fürst|geist|' +
    'gen(?=ring|dämon)|geschwin|gestreift|glas|gold|golem|gürtel|hammer|handschuh|haus|heit|helm|herz|' +
    'himmel|hirte|(?<!ein)horn|huf$|hund|immunität|jade$|jäger|juwel|kamel|karte|kations|keit|kern|kerze|' +
    'klauen|knöchel|knochen|kobold|koloss|kompass|könig|krabbe|krieger|kristall|krone|kugel|lanten|läufer|' +
    'lender$|(?<!sch)licht|lisiert|magier|maschine|mensch|mitglied|münze|nis(?=rolle)|nutzt|pakt$|panzer|' +
    'phantom|phönix|pirsch|prinzessin|prisma|protokoll|punkte|puppe|quell$|reduktion|relikt|rentier|' +
    'rhythmus|ring|rolle|röten|ruf$|rune|(?<!p)rung|saat$|säbel|schaf|schienen|schild|schlächter|schlange|' +
    'schnitter|schrecken|schuhe|schwert|schwingen|seelen|sen(?=heit)|siegel|silber|sin$|spiegel|splitter|' +
    'stab|stände|stärk|statistik|stein|stiefel|störbar|stücke|suche|symbol|tauren|tausend|teter$|thron|' +
    'ticket|tions|tor$|truhe|tums$|tung|uhr$|umhang|verwaltung|volk|wache|wächter|weihrauch|wolf|wolken|' +
    'wyrm$|zahn$|zeichen|ziert|zungs',
  en:
    'board|bone|born|breaker|cloud|crystal|feather|glass|heart|hound|light|lized|ment$|plate|shield|ship|' +
    'stone|sword|tion|wing|woven',
};

function createHyphenation(language: string): Hyphenate {
  const inseparable = INSEPARABLE_CONSONANTS[language];
  if (!inseparable) {
    // Languages without rules use the English ones, because some of their texts can still be English.
    const hyphenateBefore = HYPHENATE_BEFORE[language] ?? HYPHENATE_BEFORE.en;
    const seam = new RegExp(`(?<=\\p{L}{3})(?=${hyphenateBefore})`, 'giu');
    return (word) => word.replace(seam, '\u00AD');
  }
  const vowels = VOWELS[language] ?? LATIN_VOWELS;
  const consonant = `(?:${inseparable}|(?!${inseparable})[^${vowels}])`;
  // Not before "l", "n" and similar letters, because words such as "Полночь" don't have the prefix "По".
  const prefixEnd = `(?<=^(?:${PREFIXES[language] ?? NO_PAIR}))(?![jlłmnrйлмнр])`;
  const syllable = new RegExp(
    `${consonant}*[${vowels}]+(?:(?!${prefixEnd})${consonant}(?![${vowels}]))*`,
    'giu',
  );
  return (word) =>
    word
      .replace(syllable, '$&\u00AD')
      // Keep at least two letters before the first hyphen and three after the last one.
      .replace(/^(\p{L})\u00AD|\u00AD(?=\p{L}{0,2}\u00AD?$)/gu, '$1');
}

/** Filipino texts also contain English words, which need the English rules. */
function createFilipinoHyphenation(): Hyphenate {
  const [english, filipino] = [createHyphenation('en'), createHyphenation('fil')];
  return (word) => {
    const hyphenated = english(word);
    // The English rules only split typical English words, and these letters are rare in Filipino.
    const isEnglish = hyphenated !== word || /[cfjqvxz]/i.test(word);
    return isEnglish ? hyphenated : filipino(word);
  };
}

const hyphenations = new Map<string, Hyphenate>();

/** Adds soft hyphens to a long word. */
export function hyphenate(word: string, language: string): string {
  let hyphenation = hyphenations.get(language);
  if (!hyphenation)
    hyphenations.set(
      language,
      (hyphenation = language === 'fil' ? createFilipinoHyphenation() : createHyphenation(language)),
    );
  return hyphenation(word);
}
