const MICROS = 1_000_000;

/** Uses the device's language, but Latin digits like all numbers in the game. Null if the currency is unknown. */
export function formatMoney(currency?: string | null, amountMicros?: string | null) {
  const amount = Number(amountMicros) / MICROS;
  if (!currency || !amountMicros || !Number.isFinite(amount)) return null;
  try {
    return new Intl.NumberFormat(undefined, { style: 'currency', currency, numberingSystem: 'latn' }).format(
      amount,
    );
  } catch {
    return null;
  }
}
