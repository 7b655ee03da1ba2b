/** The texts of a language, put together by the build: its own files, and English ones where it has none. */
declare module 'locale:*/start' {
  export const start: import('@/i18n-shared/locale-table').StartTexts;
}
declare module 'locale:*/game' {
  export const game: import('@/i18n-shared/locale-table').GameTexts;
}
