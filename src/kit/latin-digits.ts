const ARABIC_AND_PERSIAN_DIGITS = /[٠-٩۰-۹]/g;
/** Points stay, so that inputs refuse "10.000": it can mean 10 or 10000. */
const IGNORED_IN_NUMBERS = /[^\d.-]/g;

/**
 * Replaces typed Arabic and Persian digits, which inputs for numbers and codes don't accept. Also removes the separators
 * of a pasted "10,000" or "10 000", which only Chrome can read.
 */
export function convertTypedDigitsToLatin() {
  addEventListener('beforeinput', (event) => {
    const { data, target, cancelable } = event;
    if (!data || !cancelable || !(target instanceof HTMLInputElement) || target.inputMode !== 'numeric')
      return;
    // The last four bits of the character code are the value of the digit: the Arabic 3 has the code 0x663.
    const latin = data.replace(ARABIC_AND_PERSIAN_DIGITS, (digit) => String(digit.charCodeAt(0) & 15));
    const number = data.length > 1 ? latin.replace(IGNORED_IN_NUMBERS, '') : latin;
    if (number === data) return;
    event.preventDefault();
    document.execCommand('insertText', false, number);
  });
}
