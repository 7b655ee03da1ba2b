import type * as english from '@/i18n/en-US/ui/release';

export const release: typeof english.release = {
  app: {
    appStore: 'App Store',
    googlePlay: 'Google Play',
    label: '앱 업데이트',
    version: '앱 버전',
  },
  asset: {
    label: '데이터 업데이트',
    showLessNotes: '접기',
    showMoreNotes: '더 보기',
    version: '데이터 버전',
  },
  changelog: '업데이트 기록',
  changelogEmpty: '아직 업데이트 내용이 없어요.',
  clean: '받은 파일 지우기',
  cleanTip: '업데이트에 실패하면 받은 파일을 지우고 다시 시도해 주세요.',
  device: {
    label: '기기 정보',
  },
  forceAppStore: '계속하려면 스토어에서 앱을 업데이트해 주세요.',
  forced: '필수',
  forceDownloadFailed: '다운로드에 실패했어요. 다시 시도해 주세요.',
  forceDownloading: '업데이트 받는 중…',
  forceRequired: '업데이트 필요',
  forceRetry: '다시 시도',
  fullUpdate: '전체 업데이트',
  optional: '선택',
  status: {
    upToDate: '최신 버전',
  },
  title: '업데이트',
  update: '업데이트',
  updateTip: '부분 업데이트에 실패하면 전체 업데이트를 해 보세요. 전체 업데이트는 데이터를 더 많이 써요.',
};
