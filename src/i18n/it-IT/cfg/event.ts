import { toNameDescTable } from '@/i18n-shared/text-tables';
import type * as english from '@/i18n/en-US/cfg/event';

export const event: typeof english.event = toNameDescTable({
  1001: ['Accesso giornaliero', 'Accedi per riscattare le ricompense. Si azzera ogni 30 giorni.'],
  1002: ['Pass mensile', 'Acquistalo una volta per riscattare ricompense 30 volte, una al giorno.'],
  1003: ['Evocazione per principianti', ''],
  1004: ['Ricompense online', 'Resta online per il tempo richiesto per riscattare le ricompense.'],
  1005: ['Missione di 7 giorni', 'Missioni di sette giorni pensate per far crescere i principianti.'],
  1006: ['Pacchetto valore 7 giorni', 'Gli importi si sommano per sette giorni.'],
  1007: [
    'Corsa al livello a tempo',
    'Raggiungi il livello richiesto entro sette giorni per riscattare ricompense di lusso.',
  ],
  1008: ['Scambio a tempo', ''],
  1009: ['Scambio a tempo', ''],
  1010: ['Scambio a tempo', ''],
  1011: ['Scambio a tempo', ''],
  1012: ['Giorni di acquisto', "L'evento riparte quando tutte le ricompense sono state riscattate."],
  1013: [
    'Acquisto cumulativo',
    "L'evento riparte quando tutte le ricompense sono state riscattate. L'importo in eccesso resta valido.",
  ],
  1014: [
    'Fondo livelli',
    'Sali di livello per riscattare ricompense. Una volta attivo: +30% EXP giocatore finché sei a più di 10 livelli dal primo in classifica.',
  ],
  1015: ['Acquisto cumulativo a tempo', ''],
  1016: [
    'Acquisto cumulativo giornaliero',
    "Raggiungi l'importo per riscattare le ricompense. Si rinnova ogni giorno.",
  ],
  1017: ['Pacchetto giornaliero', 'Riscatta pacchetti bonus. Si rinnova ogni giorno.'],
  1018: [
    'Rimborso pergamene evocazione',
    'Riscatta un rimborso unico pari al 20% delle tue Evocazioni premium totali.',
  ],
  1019: ['Pacchetto social', 'Invita gli amici a collegarsi e riscatta le ricompense.'],
  1020: ['Pass mensile gratuito', ''],
});
