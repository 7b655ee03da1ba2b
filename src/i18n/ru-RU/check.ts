/*
 * Declares the ru-RU texts done and lists four strings under sameTexts.
 */
import type { LanguageCheck } from '../check/language-check';

export const check: LanguageCheck = { done: true, sameTexts: ['App Store', 'Google Play', 'ID', 'VIP'] };
