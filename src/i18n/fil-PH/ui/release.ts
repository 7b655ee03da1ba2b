import type * as english from '@/i18n/en-US/ui/release';

export const release: typeof english.release = {
  app: {
    appStore: 'App Store',
    googlePlay: 'Google Play',
    label: 'Update ng App',
    version: 'Bersyon ng App',
  },
  asset: {
    label: 'Update ng Asset',
    showLessNotes: 'Bawasan',
    showMoreNotes: 'Ipakita Pa',
    version: 'Bersyon ng Asset',
  },
  changelog: 'Changelog',
  changelogEmpty: 'Wala pang release note.',
  clean: 'Linisin ang Release',
  cleanTip: 'Kapag nabigo ang update, linisin ang download cache at subukan muli.',
  device: {
    label: 'Impormasyon ng Device',
  },
  forceAppStore: 'I-update ang app mula sa store para magpatuloy.',
  forced: 'Sapilitan',
  forceDownloadFailed: 'Nabigo ang download. Pakisubukan muli.',
  forceDownloading: 'Dina-download ang update…',
  forceRequired: 'Kailangan ng Update',
  forceRetry: 'Subukan Muli',
  fullUpdate: 'Buong Update',
  optional: 'Opsyonal',
  status: {
    upToDate: 'Pinakabago Na',
  },
  title: 'Mga Update',
  update: 'I-update',
  updateTip:
    'Kapag nabigo ang paunti-unting update, subukan ang buong update. Mas maraming data ang nagagamit nito.',
};
