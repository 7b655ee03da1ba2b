import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/guild';

export const guild: typeof english.guild = {
  badge: {
    description: 'Tippe auf das Wappen, um es zu ändern.',
    dialog: 'Gildenwappen wählen',
  },
  boss: {
    battleGain: 'Kampfbelohnungen',
    challenge: 'Herausfordern',
    challengeTimes: 'Herausforderungsversuche',
    claimTips: [
      'Belohnungen von Bossen, die vor deinem Beitritt fielen, kosten Diamanten.',
      'Ab einem Gildenbeitrag von mehr als 20.000 sind sie kostenlos.',
    ],
    damages: 'Schadensrangliste',
    helpTips: [
      'Füge Gildenbossen Schaden zu und verdiene Belohnungen nach deinem Rang.',
      'Die Herausforderungsversuche sind täglich begrenzt.',
      'Belohnungen aus der Zeit vor deinem Beitritt können Diamanten kosten, solange dein Gildenbeitrag nicht hoch genug ist.',
    ],
    label: 'Gildenboss',
    notParticipated: 'Nicht teilgenommen',
    skipBattle: 'Kampf überspringen',
  },
  buff: {
    helpTips: [
      'Deine Gilden-Skill-Effekte gelten nur für deine eigenen Helden.',
      'Gilden-Skills bleiben dir, wenn du die Gilde wechselst.',
    ],
    label: 'Gilden-Skills',
    resetTips: 'Beim Zurücksetzen erhältst du alles Gold und alle Materialien zurück.',
    upgrade1: 'Stufe +1',
    upgrade5: 'Stufe +5',
  },
  changeName: 'Gildenname ändern',
  configTitle: 'Gildeneinstellungen',
  create: 'Erstellen',
  demote: {
    label: 'Degradieren',
    tips: createTemplate('Möchtest du [player:{1}] wirklich zum [enum:guildPosition.0] degradieren?'),
  },
  donate: 'Spenden',
  election: {
    helpTips: [
      'Gibt es keinen Gildenleiter oder war er länger als 3 Tage offline, können Mitglieder für das Amt kandidieren.',
      'Die Wahl dauert 3 Tage. Wer den höchsten Gildenbeitrag hat, wird neuer Gildenleiter.',
    ],
    label: 'Kandidieren',
    tips: 'Möchtest du wirklich für das Amt des Gildenleiters kandidieren?',
  },
  helpTips: [
    'Spende, um Gildenbeitrag und Gildenmünzen zu verdienen.',
    'Werdet bei Gildenboss und Gilden-Skills gemeinsam stärker.',
  ],
  kickOut: {
    label: 'Entfernen',
    tips: createTemplate('Möchtest du [player:{1}] wirklich aus der Gilde werfen?'),
  },
  list: {
    empty: 'Keine Gilden gefunden',
    label: 'Gildenliste',
  },
  log: {
    empty: 'Kein Eintrag',
    label: 'Gildenchronik',
  },
  member: {
    badge: 'Gilde',
    count: 'Mitglieder',
    empty: 'Keine Mitglieder',
    label: 'Gildenmitglieder',
  },
  minCp: {
    description: 'Kampfkraft, die zum Beitritt nötig ist',
    label: 'Min. Kampfkraft',
    max: createTemplate('Die maximale Kampfkraftbeschränkung beträgt {1}'),
    min: createTemplate('Die minimale Kampfkraftbeschränkung beträgt {1}'),
  },
  minLevel: {
    description: 'Stufe, die zum Beitritt nötig ist',
    label: 'Min. Stufe',
    max: createTemplate('Die maximale Stufenbeschränkung beträgt {1}'),
    min: createTemplate('Die minimale Stufenbeschränkung beträgt {1}'),
  },
  name: {
    invalid: 'Der Gildenname darf keine Sonderzeichen enthalten; ein Leerzeichen in der Mitte ist erlaubt.',
    label: 'Gildenname',
    maxWidth: createTemplate('Der Gildenname darf {1} Zeichen nicht überschreiten.'),
    minWidth: createTemplate('Der Gildenname muss mindestens {1} Zeichen lang sein.'),
  },
  notice: {
    description: 'Ankündigung, die alle Gildenmitglieder sehen',
    empty: 'Keine Ankündigung',
    label: 'Ankündigung',
    max: createTemplate('Die Ankündigung darf maximal {1} Zeichen lang sein.'),
  },
  notJoined: 'In keiner Gilde',
  promote: {
    label: 'Befördern',
    tips: createTemplate('Möchtest du [player:{1}] wirklich zum [enum:guildPosition.1] befördern?'),
  },
  quit: {
    label: 'Austritt',
    tips: 'Nach dem Austritt kannst du erst am nächsten Tag einer anderen Gilde beitreten.',
  },
  settings: {
    badge: 'Wappen ändern',
    config: 'Einstellungen ändern',
    name: 'Name ändern',
  },
  transfer: {
    label: 'Amt übergeben',
    tips: createTemplate('Möchtest du die Gilde wirklich an [player:{1}] übertragen?'),
  },
};
