/*
 * Supplies the Polish wording and grammar for building skill descriptions out of small clauses.
 * Many words are written as a pair, a verb and its noun or an accusative and its genitive, because
 * the same effect reads differently on its own and after "szansy na". The pairs stay in the text
 * while clauses are combined. A chance clause settles its own pairs on the second form, and finish
 * later settles whatever is left on the first, so finish has to come last.
 */
import type { SkillClauses } from '@/skills/texts/clauses';

/**
 * Words with two forms, such as "oszałamia/oszołomienie" (stuns/stunning). The second form is used after "szansy na"
 * (a chance of).
 */
const FORMS = /([^\s/;,]+)\/([^\s/;,]+)/g;
/**
 * Inserts the word "efekt" before a buff tag: "zyskuje/zyskanie [buff:7]" becomes
 * "zyskuje/zyskanie efekt/efektu [buff:7]". It looks for the unresolved pair, so it must run
 * before FORMS is applied. Gained energy or stacks do not start with a buff tag and stay as they
 * are.
 */
const complete = (text: string) => text.replace(/(?<=zyskuje\/zyskanie )(?=\[buff:)/g, 'efekt/efektu ');
/**
 * Text whose pairs are already resolved passes through unchanged, which lets finish run this over
 * chance clauses too.
 */
const withFirstForms = (text: string) => complete(text).replace(FORMS, '$1');
/**
 * The preposition "na" needs the accusative even after a noun, so "na cel/celu" is settled as "na
 * cel" before the general rule could turn it into "na celu". Elsewhere the pair does give the
 * genitive: "oszałamia/oszołomienie cel/celu" becomes "oszołomienie celu".
 */
const withSecondForms = (text: string) =>
  complete(text).replace(' na cel/celu', ' na cel').replace(FORMS, '$2');

/**
 * Three items give "a, b i c", with no comma before "i". One item comes back as it is, and an
 * empty list gives an empty string.
 */
const and = (all: readonly string[]) =>
  all.length < 2 ? all.join() : `${all.slice(0, -1).join(', ')} i ${all.at(-1)}`;

/** Conditions that start with these words need commas: "gdy ginie wróg, …" (when an enemy dies, …). */
const NEEDS_COMMA = /^(?:gdy|jeśli|dopóki) /;

/**
 * Both halves of a phrase are chosen together, so each word that changes needs its own pair:
 * "zwiększa/zwiększenie" with "obronę/obrony" gives "zwiększa obronę" or "zwiększenie obrony". A
 * word left without a pair appears in both readings. In who, the entries without a suffix are the
 * dative ("celowi"). A pair is recognised only if neither side has a space next to the slash, so
 * "{stacks}/{stacks.gen}" relies on values without spaces.
 */
export const clauses: SkillClauses = {
  // The trailing space is part of the label, so the text can follow directly.
  label: (name) => `${name}: `,
  joinClauses: and,
  // The semicolon also tells finish that a following "jeśli" needs no comma.
  joinSentences: (all) => all.join('; '),
  // With "30%" and the single effect "ucisza/uciszenie cel/celu" this gives "ma 30% szansy na
  // uciszenie celu". Each effect is resolved before joining, so the list contains nouns
  // throughout.
  chance: (percent, all) => `ma ${percent} szansy na ${and(all.map(withSecondForms))}`,
  // Puts the conditions in front of the result. There is no initial value, so the first element
  // starts the text and i begins at 1, which makes ifs[i - 1] the element just before next.
  // Without conditions the array holds only what, which is returned unchanged.
  consequence: (ifs, what) =>
    [...ifs, what].reduce((text, next, i) => {
      // A comma closes a preceding "gdy" clause or opens a following one; the i < ifs.length test
      // keeps the result itself from being checked as a condition. For example, "na początku
      // każdej tury", "jeśli cel płonie" and "leczy się" become "na początku każdej tury, jeśli
      // cel płonie, leczy się", whereas "raz na bitwę" is followed by just a space.
      const apart = NEEDS_COMMA.test(ifs[i - 1]!) || (i < ifs.length && NEEDS_COMMA.test(next));
      return `${text}${apart ? ', ' : ' '}${next}`;
    }),
  and,
  // The order matters. Pairs are resolved first, and "jeśli" gets a comma unless punctuation
  // already stands before it. After "co turę", "na" becomes "przez", which must happen while the
  // [round: tag is still there to match. Then a tag with a parameter turns into the turns phrase,
  // so "co turę na [round:{1}]" ends as "co turę przez <turns:1>", and the first literal [round:1]
  // becomes "1 turę". Only a lowercase letter at the very start is capitalised, including Polish
  // ones such as "ś"; text opening with a tag or digit is left alone.
  finish: (text) =>
    withFirstForms(text)
      .replace(/(?<![,;:]) jeśli /g, ', jeśli ')
      .replace(/(?<=co turę )na \[round:/g, 'przez [round:')
      .replace(/\[round:\{(\d+)\}\]/g, '<turns:$1>')
      .replace('[round:1]', '1 turę')
      .replace(/^\p{Ll}/u, (letter) => letter.toUpperCase()),

  who: {
    self: 'sobie',
    'self.acc': 'się/siebie',
    'self.gen': 'siebie',
    'self.from': 'z siebie',
    target: 'celowi',
    'target.acc': 'cel/celu',
    'target.gen': 'celu',
    'target.from': 'z celu',
    'target.nom': 'cel',
    them: 'im',
    'them.acc': 'ich',
    'them.gen': 'nich',
    'them.from': 'z każdego z nich',
    attacker: 'atakującemu',
    'attacker.acc': 'atakującego',
    'attacker.gen': 'atakującego',
    'attacker.from': 'z atakującego',
    'attacker.nom': 'atakujący',
    ally: 'temu sojusznikowi',
    'ally.acc': 'tego sojusznika',
    'ally.gen': 'tego sojusznika',
    'ally.from': 'z tego sojusznika',
    'ally.nom': 'ten sojusznik',
  },
  attributeOf: {
    self: '{what.own}',
    target: '{what} celu',
    them: '{what.their}',
    attacker: '{what} atakującego',
    ally: '{what} tego sojusznika',
    group: '{what} {who.acc}',
  },
  attributes: {
    Atk: 'ATK',
    'Atk.own': 'własny/własnego ATK',
    'Atk.their': 'ich ATK',
    Block: 'szansę/szansy na blok',
    'Block.own': 'własną/własnej szansę/szansy na blok',
    Crit: 'szansę/szansy na KRYT',
    'Crit.own': 'własną/własnej szansę/szansy na KRYT',
    CtrlImmunity: 'odporność/odporności na kontrolę',
    'CtrlImmunity.own': 'własną/własnej odporność/odporności na kontrolę',
    CurrentHp: 'obecnego HP',
    'CurrentHp.own': 'własnego obecnego HP',
    Def: 'obronę/obrony',
    'Def.own': 'własną/własnej obronę/obrony',
    'Def.their': 'ich obronę/obrony',
    DefBreak: 'przebicie/przebicia obrony',
    'DefBreak.own': 'własne/własnego przebicie/przebicia obrony',
    Dmg: 'obrażenia/obrażeń',
    'Dmg.own': 'własne/własnych obrażenia/obrażeń',
    DmgActive: 'obrażenia/obrażeń umiejętności aktywnej',
    DmgBleed: 'obrażenia/obrażeń przeciwko krwawiącym celom',
    DmgBurn: 'obrażenia/obrażeń przeciwko płonącym celom',
    DmgCrit: 'obrażenia/obrażeń krytyczne/krytycznych',
    'DmgCrit.own': 'własne/własnych obrażenia/obrażeń krytyczne/krytycznych',
    DmgRed: 'redukcję/redukcji obrażeń',
    'DmgRed.own': 'własną/własnej redukcję/redukcji obrażeń',
    DmgToRanger: 'obrażenia/obrażeń przeciwko łowcom',
    Heal: 'leczenie/leczenia',
    HealTaken: 'otrzymywane/otrzymywanego leczenie/leczenia',
    Hit: 'precyzję/precyzji',
    'Hit.own': 'własną/własnej precyzję/precyzji',
    LostHp: 'utraconego HP',
    'LostHp.own': 'własnego utraconego HP',
    MaxHp: 'maks. HP',
    'MaxHp.own': 'własnego maks. HP',
    Speed: 'szybkość/szybkości',
    'Speed.own': 'własną/własnej szybkość/szybkości',
  },
  changes: {
    raise: 'zwiększa/zwiększenie {changes}',
    raisedAttribute: '{attribute} o {amount}',
    lower: 'zmniejsza/zmniejszenie {changes}',
    loweredAttribute: '{attribute} o {amount}',
  },
  lasting: ' na {rounds}',

  atkShare: '{percent} ATK',
  damageShare: '{percent} zadanych obrażeń',
  shieldOf: '{buff} o wartości {amount}',
  amounts: {
    targetAtk: 'obrażenia/obrażeń równe/równych {percent} ATK celu',
    asDamage: 'obrażenia/obrażeń równe/równych {amount}',
    shareOf: '{percent} {what}',
    eachBuff: '{percent} obrażeń od ATK za każdy ładunek',
    sureCrit: '{amount} (zawsze KRYT)',
    pierce: '{amount} (z pominięciem obrony)',
    limit: '{amount} (maks. {times} ATK)',
  },

  effects: {
    damage: 'zadaje/zadanie {who.dat} {amount}',
    moreDamage: 'zadaje/zadanie dodatkowo {amount}',
    extraDamage: 'zadaje/zadanie dodatkowe/dodatkowych {percent} obrażeń',
    heal: 'leczy/uleczenie {who.acc} za {amount}',
    healEachRound: 'leczy/leczenie {who.acc} za {amount} co turę',
    bleed: 'zadaje/zadawanie {who.dat} {amount} obrażeń od krwawienia co turę',
    burn: 'zadaje/zadawanie {who.dat} {amount} obrażeń od podpalenia co turę',
    poison: 'zadaje/zadawanie {who.dat} {amount} obrażeń od zatrucia co turę',
    stun: 'oszałamia/oszołomienie {who.acc}',
    frozen: 'zamraża/zamrożenie {who.acc}',
    petrify: 'zamienia/zamianę {who.acc} w kamień',
    silence: 'ucisza/uciszenie {who.acc}',
    lanternMark: 'stawia/postawienie Latarnię/Latarni dusz',
    give: 'nakłada/nałożenie efekt/efektu {buff} na {who.acc}',
    gain: 'zyskuje/zyskanie {buff}',
    cleanse: 'usuwa/usunięcie wszystkie/wszystkich osłabienia/osłabień {who.from}',
    cleanseControl: 'usuwa/usunięcie wszystkie/wszystkich efekty/efektów kontroli {who.from}',
    cleanseSome: 'usuwa/usunięcie {debuffs} {who.from}',
    dispel: 'usuwa/usunięcie wszystkie/wszystkich wzmocnienia/wzmocnień {who.from}',
    dispelSome: 'usuwa/usunięcie {buffs} {who.from}',
    spend: 'zużywa/zużycie wszystkie/wszystkich ładunki/ładunków efektu {buff}',
    layers: '{stacks}/{stacks.gen} efektu {buff}',
    energy: 'przywraca/przywrócenie {who.dat} {number.energy}/{number.energyOf}',
    gainEnergy: 'zyskuje/zyskanie {number.energy}/{number.energyOf}',
    loseEnergy: 'odbiera/odebranie {who.dat} {number.energy}/{number.energyOf}',
    revive: 'odradza/odrodzenie się z {percent} HP',
    reviveCharged: 'odradza/odrodzenie się z {percent} HP i {number} pkt energii',
    stealAtk: 'kradnie/kradzież {percent} ATK {who.gen}',
    stealDef: 'kradnie/kradzież {percent} obrony {who.gen}',
    sacrifice: 'poświęca/poświęcenie {percent} własnego obecnego HP',
    counterattack: 'kontratakuje/kontratak',
  },

  events: {
    battleStart: 'na początku bitwy',
    roundStart: 'na początku każdej tury',
    roundEnd: 'na końcu każdej tury',
    hit: 'przy zadawaniu obrażeń',
    basicHit: 'po trafieniu atakiem podstawowym',
    crit: 'po zadaniu ciosu krytycznego',
    hitTaken: 'po otrzymaniu ataku',
    critTaken: 'po otrzymaniu ciosu krytycznego',
    block: 'po zablokowaniu ataku',
    everyBlock: 'co {blocks}',
    allyHits: 'gdy sojusznik zadaje obrażenia',
    allyHitTaken: 'gdy sojusznik jest atakowany',
    anyDeath: 'gdy ginie dowolny bohater',
    allyDeath: 'gdy ginie sojusznik',
    enemyDeath: 'gdy ginie wróg',
    ownDeath: 'w chwili śmierci',
    basic: 'po ataku podstawowym',
    active: 'po użyciu umiejętności aktywnej',
    allySkill: 'po ataku sojusznika',
    hpBelow: 'gdy własne HP po raz pierwszy spadnie poniżej {percent}',
    controlled: 'po otrzymaniu efektu kontroli',
  },
  conditions: {
    state: 'jeśli {who.nom} {state}',
    buff: 'jeśli {who.nom} ma efekt {buff}',
    ownBuff: 'dopóki działa efekt {buff}',
    class: 'przeciwko klasie {class}',
    hpBelow: 'jeśli {who.nom} ma mniej niż {percent} HP',
    hpAbove: 'jeśli {who.nom} ma więcej niż {percent} HP',
    energyAtLeast: 'jeśli {who.nom} ma co najmniej {number.energy}',
    energyBelow: 'jeśli {who.nom} ma mniej niż {number.energy}',
    firstRounds: 'przez pierwsze {number.turns}',
    fromRound: 'od {number}. tury',
    timesARound: 'do {number} razy na turę',
    moreHp: 'jeśli {who.nom} ma więcej HP',
    lessHp: 'jeśli {who.nom} ma mniej HP',
    moreDamage: 'zadaje/zadanie o {percent} więcej obrażeń {if}',
    once: 'raz na bitwę',
  },
  becomes: '<basicAttackBecomes>: {what}',
  states: {
    bleed: 'krwawi',
    burn: 'płonie',
    frozen: 'jest zamrożony',
    petrify: 'jest skamieniały',
    poison: 'jest zatruty',
    silence: 'jest uciszony',
    stun: 'jest oszołomiony',
  },
};
