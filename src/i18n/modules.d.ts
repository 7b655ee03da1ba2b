/** The texts of a language. If the language lacks a file, the build uses the English file. */
declare module 'locale:*/start' {
  export const start: import('@/i18n-shared/locale-table').StartTexts;
}
declare module 'locale:*/game' {
  export const game: import('@/i18n-shared/locale-table').GameTexts;
}
