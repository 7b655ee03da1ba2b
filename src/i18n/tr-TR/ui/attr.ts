/*
 * Holds the Turkish heading for the list of attribute sources.
 */
import type * as english from '@/i18n/en-US/ui/attr';

export const attr: typeof english.attr = {
  sources: 'Özellik Kaynakları',
};
