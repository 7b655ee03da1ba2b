/*
 * Romanian names and descriptions of items, keyed by item id, in the same pair form as the event
 * table. Descriptions point to other texts through square-bracket references instead of repeating
 * them, so the name of a shop, feature or item is written in one place and appears in many. The
 * payment table in turn refers to two items here, 20023 and 20024, which means that renaming
 * either subscription also renames the product that is sold.
 */
import { toNameDescTable } from '@/i18n-shared/text-tables';
import type * as english from '@/i18n/en-US/cfg/item';

/**
 * Shared description of the six choice boxes, 30001 to 30006, whose names alone tell them apart.
 * An edit here changes all six at once; a box that needs its own wording should get its own string
 * in the table.
 */
const CHOICE = 'Alege una dintre mai multe recompense la fiecare utilizare.';

/**
 * References must keep their keys exactly, as the text after the colon is a lookup key and not
 * prose: [enum:shopType.3] is where honor points are spent, and [item:10012] inside 20022 prints
 * the name of the seer sigil. The inserted name comes in its fixed form, so the sentence around it
 * has to read well without adding a Romanian ending. Shard counts are literal text and must agree
 * with the real cost: 20 for a 3-star hero, 30 for 4 stars, 50 for 5 stars, and 20, 30, 50 and 100
 * for blue, violet, orange and red accessories.
 */
export const item: typeof english.item = toNameDescTable({
  10001: ['Puncte de onoare', 'Se obțin din provocări în [feat:arena]. Se cheltuiesc la: [enum:shopType.3].'],
  10002: ['Fragmente de suflet', 'Se obțin dezasamblând eroi. Se cheltuiesc la: [enum:shopType.6].'],
  10003: ['Reputație expediție', 'Se obține în [feat:expedition]. Se cheltuiește la: [enum:shopType.4].'],
  10004: ['Contribuție breaslă', 'Se obține din activitățile breslei. Se cheltuiește la: [enum:shopType.5].'],
  10005: ['Insigna curajului', 'O insignă pentru cei curajoși. Necesară pentru ascensiunea eroilor.'],
  10006: ['Malahit', 'O piatră de un verde adânc. Necesară pentru îmbunătățirea pietrelor prețioase.'],
  10007: ['Tichet provocare Arenă', 'Îți dă dreptul la o provocare în [feat:arena].'],
  10008: ['Monedă de argint norocoasă', 'O monedă de argint care învârte o dată [feat:wheel].'],
  10009: ['Monedă de aur norocoasă', 'O monedă de aur care învârte o dată [feat:wheel] premium.'],
  10010: ['Sigiliu de invocare', 'Un sigiliu cu un cerc mistic, folosit pentru [enum:cmdSource.93].'],
  10011: ['Pergament de invocare', 'Un pergament cu vorbe străvechi, folosit pentru [enum:cmdSource.95].'],
  10012: ['Sigiliu de văzător', 'Semnul unui văzător, folosit pentru o invocare de văzător.'],
  10013: ['Esență de înlocuire', 'Înlocuiește un erou de 4 sau 5 stele cu altul din aceeași facțiune.'],
  10014: [
    'Relicvă de văzător',
    'Se obține din invocările de văzător. Se schimbă pe eroi la: [enum:shopType.8].',
  ],
  10015: ['Tichet de reînnoire avizier', 'Aduce misiuni noi pe avizierul de recompense.'],
  10016: ['Puncte roată', 'Se obțin la [feat:wheel]. Se cheltuiesc la: [enum:shopType.7].'],
  10017: ['Sigiliu de prietenie', 'Un semn de prietenie. Invocă un lord de comori în [feat:treasure].'],
  10018: ['Lingou de argint', 'Argint simplu și greu. Necesar pentru a crește nivelul artefactelor.'],
  10019: ['Lingou de aur', 'Aur curat. Necesar pentru a crește rangul unui artefact.'],
  10020: [
    'Esență eternă de înlocuire',
    'O esență care nu se stinge niciodată. Convertește eroi de la 6 stele în sus.',
  ],
  10021: ['Trifoi cu patru foi', 'O găselniță norocoasă. Se schimbă pe recompense în timpul evenimentelor.'],
  10022: ['Floare', 'Încă proaspătă. Se schimbă pe recompense în timpul evenimentelor.'],
  10023: ['Pană', 'Ușoară ca un suspin. Se schimbă pe recompense în timpul evenimentelor.'],
  10024: ['Clopoțel', 'Sună singur la miezul nopții. Se schimbă pe recompense în timpul evenimentelor.'],
  10025: ['Monedă Permis de luptă', 'Se cheltuiește la: [enum:shopType.9].'],
  10026: ['Sigiliu de identificare', 'Stabilește o calitate minimă la identificarea echipamentului.'],
  20001: ['Fragment erou 3 stele', 'Adună 20 de fragmente pentru a invoca un erou de 3 stele.'],
  20002: ['Fragment erou 4 stele', 'Adună 30 de fragmente pentru a invoca un erou de 4 stele.'],
  20003: ['Fragment strigoi 4 stele', 'Adună 30 de fragmente pentru a invoca un erou strigoi de 4 stele.'],
  20004: ['Fragment arcan 4 stele', 'Adună 30 de fragmente pentru a invoca un erou arcan de 4 stele.'],
  20005: ['Fragment abis 4 stele', 'Adună 30 de fragmente pentru a invoca un erou al abisului de 4 stele.'],
  20006: ['Fragment natură 4 stele', 'Adună 30 de fragmente pentru a invoca un erou al naturii de 4 stele.'],
  20007: ['Fragment umbră 4 stele', 'Adună 30 de fragmente pentru a invoca un erou al umbrei de 4 stele.'],
  20008: ['Fragment lumină 4 stele', 'Adună 30 de fragmente pentru a invoca un erou al luminii de 4 stele.'],
  20009: ['Fragment erou 5 stele', 'Adună 50 de fragmente pentru a invoca un erou de 5 stele.'],
  20010: ['Fragment strigoi 5 stele', 'Adună 50 de fragmente pentru a invoca un erou strigoi de 5 stele.'],
  20011: ['Fragment arcan 5 stele', 'Adună 50 de fragmente pentru a invoca un erou arcan de 5 stele.'],
  20012: ['Fragment abis 5 stele', 'Adună 50 de fragmente pentru a invoca un erou al abisului de 5 stele.'],
  20013: ['Fragment natură 5 stele', 'Adună 50 de fragmente pentru a invoca un erou al naturii de 5 stele.'],
  20014: ['Fragment umbră 5 stele', 'Adună 50 de fragmente pentru a invoca un erou al umbrei de 5 stele.'],
  20015: ['Fragment lumină 5 stele', 'Adună 50 de fragmente pentru a invoca un erou al luminii de 5 stele.'],
  20016: [
    'Fragment lumină/umbră 5 stele',
    'Adună 50 de fragmente pentru a invoca un erou aleatoriu al luminii sau al umbrei de 5 stele.',
  ],
  20017: [
    'Fragment de elită strigoi',
    'Adună 50 de fragmente pentru a invoca un erou strigoi de elită de 5 stele.',
  ],
  20018: [
    'Fragment de elită arcan',
    'Adună 50 de fragmente pentru a invoca un erou arcan de elită de 5 stele.',
  ],
  20019: [
    'Fragment de elită abis',
    'Adună 50 de fragmente pentru a invoca un erou de elită al abisului de 5 stele.',
  ],
  20020: [
    'Fragment de elită natură',
    'Adună 50 de fragmente pentru a invoca un erou de elită al naturii de 5 stele.',
  ],
  20021: ['Pergament de recompensă', 'Oferă 1.000 de puncte de recompensă la utilizare.'],
  20022: ['Fragment sigiliu văzător', 'Adună 50 de fragmente pentru a crea un [item:10012].'],
  20023: [
    'Abonament lunar de bază',
    'Oferă pe loc 500 de diamante și o recompensă în fiecare zi, timp de 30 de zile.',
  ],
  20024: [
    'Abonament lunar premium',
    'Oferă pe loc 2.000 de diamante și o recompensă mai bună în fiecare zi, timp de 30 de zile.',
  ],
  20025: [
    'Cufăr de echipament începător I',
    'Conține echipament verde identificat, materiale de invocare și cufărul următor.',
  ],
  20026: [
    'Cufăr de echipament începător II',
    'Se poate folosi de la niv. 30. Conține echipament albastru identificat, materiale de invocare și cufărul următor.',
  ],
  20027: [
    'Cufăr de echipament începător III',
    'Se poate folosi de la niv. 60. Conține echipament violet identificat și materiale de invocare.',
  ],
  20030: [
    'Fragment de elită Patru Facțiuni',
    'Adună 50 de fragmente pentru a invoca un erou de elită de 5 stele dintr-o facțiune de bază.',
  ],
  30001: ['Cutie la alegere: Creștere Patru Facțiuni', CHOICE],
  30002: ['Cutie la alegere: Lumină/Umbră Supremă', CHOICE],
  30003: ['Cutie la alegere: Lumină/Umbră', CHOICE],
  30004: ['Cutie la alegere: Lumină/Umbră Clasică', CHOICE],
  30005: ['Cutie la alegere: Inima Arenei', CHOICE],
  30006: ['Cutie la alegere: Lumină/Umbră Glorioasă', CHOICE],
  40001: [
    'Fragment accesoriu albastru',
    'Adună 20 de fragmente pentru a crea un accesoriu albastru aleatoriu.',
  ],
  40002: ['Fragment accesoriu violet', 'Adună 30 de fragmente pentru a crea un accesoriu violet aleatoriu.'],
  40003: [
    'Fragment accesoriu portocaliu',
    'Adună 50 de fragmente pentru a crea un accesoriu portocaliu aleatoriu.',
  ],
  40004: ['Fragment accesoriu roșu', 'Adună 100 de fragmente pentru a crea un accesoriu roșu aleatoriu.'],
  40005: [
    'Fragment accesoriu exclusiv portocaliu',
    'Adună 50 de fragmente pentru a crea un accesoriu portocaliu aleatoriu, făcut pentru o singură facțiune.',
  ],
  40006: [
    'Fragment accesoriu exclusiv roșu',
    'Adună 100 de fragmente pentru a crea un accesoriu roșu aleatoriu, făcut pentru o singură facțiune.',
  ],
  50001: ['Carne delicioasă de crab', 'Dulce, albă și încă mirosind a mare. Hein o așteaptă.'],
  50002: [
    'Scrisoarea bătrânului',
    'Kane: purtătorul acestei scrisori este [me], care ne-a salvat satul. Orașul e mare și vremurile sunt negre. Dă-i un pat, o masă caldă și un sfat bun. — Bătrânul de pe Insula Zorilor',
  ],
  50003: [
    'Cai pierduți',
    'Au fugit de pirați și acum nu mai au încredere în nimeni. Du-i înapoi la Negustorul de cai.',
  ],
});
