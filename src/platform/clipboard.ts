/*
 * Copies text through the browser, or through a plugin in the native app.
 */
import { isNative } from './native';

export async function copyText(text: string) {
  if (!isNative) return navigator.clipboard.writeText(text);
  await (await import('@capacitor/clipboard')).Clipboard.write({ string: text });
}
