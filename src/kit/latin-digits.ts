/** As Arabic and Persian keyboards write them. The last four bits tell which digit it is. */
const OWN_DIGITS = /[٠-٩۰-۹]/g;

/** Fields for numbers and codes know Latin digits only, and would stay empty or refuse what was typed. */
export function writeLatinDigits() {
  addEventListener('beforeinput', (event) => {
    const { data, target, cancelable } = event;
    if (!data || !cancelable || !(target instanceof HTMLInputElement) || target.inputMode !== 'numeric')
      return;
    const latin = data.replace(OWN_DIGITS, (digit) => String(digit.charCodeAt(0) & 15));
    if (latin === data) return;
    event.preventDefault();
    document.execCommand('insertText', false, latin);
  });
}
