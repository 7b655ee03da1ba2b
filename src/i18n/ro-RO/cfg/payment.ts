/*
 * Romanian names and descriptions of the products for sale, where both parts of a pair may be
 * templates. Diamond packs build their name from an amount, and the subscriptions borrow theirs
 * from the item table.
 */
import { templateNameDescs } from '@/i18n-shared/text-tables';
import type * as english from '@/i18n/en-US/cfg/payment';

/**
 * Argument {2} is the diamond count, and # prints it. Romanian needs three plural forms: 1 is
 * "diamant", 2 to 19 take "diamante", and 20 takes "de diamante". The choice repeats by the last
 * two digits, so 300 gives "300 de diamante" but 305 gives "305 diamante".
 */
export const payment: typeof english.payment = templateNameDescs({
  100099: ['{2, plural, one {# diamant} few {# diamante} other {# de diamante}}', ''],
  100199: ['{2, plural, one {# diamant} few {# diamante} other {# de diamante}}', 'Extra 5%'],
  100299: ['{2, plural, one {# diamant} few {# diamante} other {# de diamante}}', 'Extra 10%'],
  100499: ['{2, plural, one {# diamant} few {# diamante} other {# de diamante}}', 'Extra 12%'],
  100999: ['{2, plural, one {# diamant} few {# diamante} other {# de diamante}}', 'Extra 15%'],
  101999: ['{2, plural, one {# diamant} few {# diamante} other {# de diamante}}', 'Extra 18%'],
  102999: ['{2, plural, one {# diamant} few {# diamante} other {# de diamante}}', 'Extra 22%'],
  104999: ['{2, plural, one {# diamant} few {# diamante} other {# de diamante}}', 'Extra 26%'],
  109999: ['{2, plural, one {# diamant} few {# diamante} other {# de diamante}}', 'Extra 30%'],
  200101: ['[item:20023]', ''],
  200102: ['[item:20024]', ''],
  200201: ['Pachet Invocare Începător', ''],
  200301: ['Pachet Valoare Zilnic', ''],
  200302: ['Pachet Valoare Zilnic', ''],
  200303: ['Pachet Valoare Zilnic', ''],
  200401: ['Fond de nivel', ''],
  200402: ['Permis de luptă Premium', ''],
});
