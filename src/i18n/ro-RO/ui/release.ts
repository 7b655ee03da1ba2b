/*
 * Holds the Romanian texts for updating the app and its resources, all plain strings without
 * placeholders, in the shape set by the English texts.
 */
import type * as english from '@/i18n/en-US/ui/release';

/**
 * `forced` and `optional` are feminine because they describe "actualizare"; another noun would
 * need other endings. `updateTip` tells the player to try a full update when the incremental one
 * fails, so its wording must keep matching `fullUpdate`.
 */
export const release: typeof english.release = {
  app: {
    appStore: 'App Store',
    googlePlay: 'Google Play',
    label: 'Actualizare aplicație',
    version: 'Versiunea aplicației',
  },
  asset: {
    label: 'Actualizare resurse',
    showLessNotes: 'Mai puțin',
    showMoreNotes: 'Mai mult',
    version: 'Versiunea resurselor',
  },
  changelog: 'Noutăți',
  changelogEmpty: 'Nicio notă de versiune încă.',
  clean: 'Golește cache-ul',
  cleanTip: 'Dacă o actualizare eșuează, golește memoria cache și încearcă din nou.',
  device: {
    label: 'Informații dispozitiv',
  },
  forceAppStore: 'Actualizează aplicația din magazin pentru a continua.',
  forced: 'Obligatorie',
  forceDownloadFailed: 'Descărcarea a eșuat. Încearcă din nou.',
  forceDownloading: 'Se descarcă actualizarea…',
  forceRequired: 'Actualizare necesară',
  forceRetry: 'Reîncearcă',
  fullUpdate: 'Actualizare completă',
  optional: 'Opțională',
  status: {
    upToDate: 'La zi',
  },
  title: 'Actualizare',
  update: 'Actualizează',
  updateTip: 'Dacă actualizarea incrementală eșuează, încearcă una completă. Consumă mai multe date.',
};
