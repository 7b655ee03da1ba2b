/*
 * Holds Simplified Chinese texts for updating the game, keeping app updates and asset updates in
 * separate groups with their own version labels.
 */
import type * as english from '@/i18n/en-US/ui/release';

/**
 * Both store keys read 应用商店, so the wording alone does not tell the stores apart. The force* texts
 * cover the path from required update through download to retry.
 */
export const release: typeof english.release = {
  app: {
    appStore: '应用商店',
    googlePlay: '应用商店',
    label: '应用更新',
    version: '应用版本',
  },
  asset: {
    label: '资源更新',
    showLessNotes: '收起',
    showMoreNotes: '查看更多',
    version: '资源版本',
  },
  changelog: '更新日志',
  changelogEmpty: '暂无更新说明',
  clean: '清除发布',
  cleanTip: '更新失败时，请清除下载缓存后重试。',
  device: {
    label: '设备信息',
  },
  forceAppStore: '请前往应用商店更新后继续。',
  forced: '强制',
  forceDownloadFailed: '下载失败，请重试。',
  forceDownloading: '正在下载更新…',
  forceRequired: '需要更新',
  forceRetry: '重试',
  fullUpdate: '全量更新',
  optional: '可选',
  status: {
    upToDate: '已是最新',
  },
  title: '更新',
  update: '更新',
  updateTip: '若增量更新失败，请尝试全量更新，全量更新耗费更多流量。',
};
