import { templateNameDescs } from '@/i18n-shared/text-tables';
import type * as english from '@/i18n/en-US/cfg/payment';

export const payment: typeof english.payment = templateNameDescs({
  100099: ['{2, number} diamanti', ''],
  100199: ['{2, number} diamanti', '5% extra'],
  100299: ['{2, number} diamanti', '10% extra'],
  100499: ['{2, number} diamanti', '12% extra'],
  100999: ['{2, number} diamanti', '15% extra'],
  101999: ['{2, number} diamanti', '18% extra'],
  102999: ['{2, number} diamanti', '22% extra'],
  104999: ['{2, number} diamanti', '26% extra'],
  109999: ['{2, number} diamanti', '30% extra'],
  200101: ['[item:20023]', ''],
  200102: ['[item:20024]', ''],
  200201: ['Pacchetto Evocazione Principiante', ''],
  200301: ['Pacchetto Valore Giornaliero', ''],
  200302: ['Pacchetto Valore Giornaliero', ''],
  200303: ['Pacchetto Valore Giornaliero', ''],
  200401: ['Fondo livelli', ''],
  200402: ['Pass Battaglia Premium', ''],
});
