import { logger } from '@/core/logger';

type TitleFont = readonly [families: string, load: () => Promise<unknown>];

const SMALL_CAPITALS: TitleFont = ["'Alegreya SC', serif", () => import('@fontsource/alegreya-sc/700.css')];

/**
 * Title fonts for languages whose letters are missing in the game's own title font. They also contain Latin letters, so
 * that a title never mixes fonts.
 */
const TITLE_FONTS: Readonly<Record<string, TitleFont | undefined>> = {
  'ar-SA': ["'El Messiri', serif", () => import('@fontsource/el-messiri/600.css')],
  'ja-JP': ["'Zen Antique', serif", () => import('@fontsource/zen-antique/400.css')],
  'ko-KR': ["'Hahmlet Variable', serif", () => import('@fontsource-variable/hahmlet/index.css')],
  'ru-RU': SMALL_CAPITALS,
  'th-TH': ['Trirong, serif', () => import('@fontsource/trirong/600.css')],
  'vi-VN': SMALL_CAPITALS,
  'zh-CN': ["'Noto Serif SC Variable', serif", () => import('@fontsource-variable/noto-serif-sc/index.css')],
  'zh-TW': ["'Noto Serif TC Variable', serif", () => import('@fontsource-variable/noto-serif-tc/index.css')],
};

export function applyTitleFont(locale: string) {
  const font = TITLE_FONTS[locale];
  document.documentElement.style.setProperty('--title-font', font?.[0] ?? null);
  font?.[1]().catch((error: unknown) =>
    logger.warn(`The title font for ${locale} could not be loaded`, error),
  );
}
