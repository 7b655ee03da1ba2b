import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/hero';

export const hero: typeof english.hero = {
  capacitySubject: 'Heldenkapazität',
  codex: {
    empty: 'Keine passenden Helden gefunden',
    label: 'Kodex',
  },
  convert: {
    desc: 'Wandle Helden ab 6 Sternen in einen bestimmten Helden um.',
    label: 'Umwandeln',
  },
  disassemble: {
    confirm: 'Zerlegen von Helden ab 4 Sternen bestätigen',
    label: 'Zerlegen',
  },
  faction: {
    counter: 'Fraktionskonter',
  },
  fuse: {
    desc: 'Verschmilz 4-Sterne-Helden zu 5-Sterne-Helden und 5-Sterne-Helden zu 6-Sterne-Helden.',
    label: 'Fusion',
    refundLabel: 'Das erhältst du zurück',
  },
  gem: {
    convert: 'Umwandeln',
    convertTips:
      'Erzeugt zufällige Attribute. Das jetzige Attribut wird erst nach deiner Bestätigung ersetzt. Beim Abbrechen gibt es keine Materialien zurück.',
    lock: 'Attribut sperren',
    refine: 'Veredeln',
    refineLimit: 'Höchste Veredelung erreicht',
    refineTips: 'Verstärkt die Attribute des Edelsteins. Ihre Art bleibt gleich.',
    replace: 'Ersetzen',
    upgradeLimit: 'Höchste Aufwertung erreicht',
    upgradeTips:
      'Verstärkt die Attribute des Edelsteins. Wähle „Attribut sperren“, damit ihre Art gleich bleibt.',
  },
  hero: {
    empty: 'Keine Helden',
    generic: createTemplate(
      '{1, plural, =-1 {} other {{1}-Sterne-}}{2, plural, =100 {} =101 {} =0 {Untoten-} other {[enum:factionType.{2}.name]-}}Held',
    ),
    label: 'Held',
  },
  level: {
    upgrade: createTemplate('St. +{1}'),
    upTitle: 'Stufe erhöhen',
  },
  material: {
    factions: 'Passende Fraktionen',
  },
  materialTips: [
    'Für zerlegte Helden erhältst du ihre Ausrüstung zurück, dazu alle Materialien für Stufen, Aufstieg und das Verstärken und Veredeln von Edelsteinen.',
  ],
  next: 'Nächster Held',
  previous: 'Vorheriger Held',
  rarity: {
    2000: 'Gewöhnlich',
    4000: 'Selten',
    6000: 'Episch',
    8000: 'Legendär',
    10000: 'Mythisch',
    12000: 'Ewig',
    label: 'Seltenheit',
    tip: 'Je seltener ein Held, desto mehr Seherrelikte kostet er im Beschwörungs-Shop',
    txt_2000: 'Gewöhnlich',
    txt_4000: 'Selten',
    txt_6000: 'Sehr selten',
    txt_8000: 'Äußerst selten',
    txt_10000: 'Einzigartig',
    txt_12000: 'Ewig',
  },
  replace: {
    desc: 'Ersetze 4- und 5-Sterne-Helden durch zufällige andere.',
    empty: 'Keine Helden zum Ersetzen',
    label: 'Ersetzen',
  },
  revert: {
    desc: 'Setze einen Helden in seinen ursprünglichen Zustand zurück.',
    label: 'Zurücksetzen',
  },
  select: {
    label: 'Auswählen',
    unlockTip: 'Sperre des Helden wirklich aufheben?',
  },
  shard: 'Splitter',
  skill: {
    label: 'Fähigkeiten',
    level: createTemplate('Freigeschaltet auf Stufe {1}'),
    levels: 'Fähigkeitsstufen',
  },
  star: {
    label: 'Stern',
    level: createTemplate('{1, plural, one {# Stern} other {# Sterne}}'),
    preview: 'Vorschau des Aufstiegs',
  },
  tier: {
    ascend: 'Aufsteigen',
  },
};
