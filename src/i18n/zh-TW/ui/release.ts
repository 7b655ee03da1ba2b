/*
 * Texts for app updates and asset updates, which carry separate versions.
 */
import type * as english from '@/i18n/en-US/ui/release';

/**
 * Recovery has two routes: updateTip suggests a full update after a failed incremental one, at the
 * cost of more data, and cleanTip suggests clearing the download cache.
 */
export const release: typeof english.release = {
  app: {
    appStore: '應用商店',
    googlePlay: '應用商店',
    label: '應用更新',
    version: '應用版本',
  },
  asset: {
    label: '資源更新',
    showLessNotes: '收起',
    showMoreNotes: '查看更多',
    version: '資源版本',
  },
  changelog: '更新日誌',
  changelogEmpty: '暫無更新說明',
  clean: '清除發布',
  cleanTip: '更新失敗時，請清除下載快取後重試。',
  device: {
    label: '設備訊息',
  },
  forceAppStore: '請前往應用商店更新後繼續。',
  forced: '強制',
  forceDownloadFailed: '下載失敗，請重試。',
  forceDownloading: '正在下載更新…',
  forceRequired: '需要更新',
  forceRetry: '重試',
  fullUpdate: '全量更新',
  optional: '可選',
  status: {
    upToDate: '已是最新',
  },
  title: '更新',
  update: '更新',
  updateTip: '若增量更新失敗，請嘗試全量更新，全量更新耗費更多流量。',
};
