/*
 * Russian texts for updating the game, which keep the version of the app apart from the version of
 * its downloaded resources. The texts cover optional and forced updates, failed downloads and
 * clearing them.
 */
import type * as english from '@/i18n/en-US/ui/release';

/**
 * updateTip and cleanTip describe two different remedies for a failed update, a full update and
 * clearing the downloads, so their wording must match the labels fullUpdate and clean.
 */
export const release: typeof english.release = {
  app: {
    appStore: 'App Store',
    googlePlay: 'Google Play',
    label: 'Обновление игры',
    version: 'Версия приложения',
  },
  asset: {
    label: 'Обновление ресурсов',
    showLessNotes: 'Свернуть',
    showMoreNotes: 'Подробнее',
    version: 'Версия ресурсов',
  },
  changelog: 'Список изменений',
  changelogEmpty: 'Описаний версий пока нет.',
  clean: 'Очистить загрузки',
  cleanTip: 'Если обновление не удалось, очистите загрузки и попробуйте снова.',
  device: {
    label: 'Об устройстве',
  },
  forceAppStore: 'Обновите приложение в магазине, чтобы продолжить.',
  forced: 'Обязательно',
  forceDownloadFailed: 'Не удалось скачать. Попробуйте ещё раз.',
  forceDownloading: 'Обновление загружается…',
  forceRequired: 'Нужно обновление',
  forceRetry: 'Повторить',
  fullUpdate: 'Полное обновление',
  optional: 'По желанию',
  status: {
    upToDate: 'Версия последняя',
  },
  title: 'Обновление',
  update: 'Обновить',
  updateTip: 'Если частичное обновление не удалось, выберите полное. Оно расходует больше трафика.',
};
