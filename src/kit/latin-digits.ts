/** Digits of Arabic and Persian keyboards. The last four bits of their character code are the value of the digit. */
const ARABIC_AND_PERSIAN_DIGITS = /[٠-٩۰-۹]/g;

/** Replaces typed Arabic and Persian digits with Latin ones, because inputs for numbers and codes accept no others. */
export function convertToLatinDigits() {
  addEventListener('beforeinput', (event) => {
    const { data, target, cancelable } = event;
    if (!data || !cancelable || !(target instanceof HTMLInputElement) || target.inputMode !== 'numeric')
      return;
    const latin = data.replace(ARABIC_AND_PERSIAN_DIGITS, (digit) => String(digit.charCodeAt(0) & 15));
    if (latin === data) return;
    event.preventDefault();
    document.execCommand('insertText', false, latin);
  });
}
