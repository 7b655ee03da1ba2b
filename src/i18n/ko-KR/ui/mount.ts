import type * as english from '@/i18n/en-US/ui/mount';

export const mount: typeof english.mount = {
  deselect: '내리기',
  mount: '탈것',
  select: '타기',
};
