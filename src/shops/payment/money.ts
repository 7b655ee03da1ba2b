const MICROS = 1_000_000;

/** An amount as the device writes it, in the digits of all other numbers here; none for an unknown currency. */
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
