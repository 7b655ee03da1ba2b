import type * as english from '@/i18n/en-US/ui/mount';

export const mount: typeof english.mount = {
  deselect: '降りる',
  mount: '騎乗ペット',
  select: '騎乗する',
};
