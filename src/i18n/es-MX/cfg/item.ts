/*
 * Holds the Spanish names and descriptions of items, written as pairs keyed by item id and
 * converted by toNameDescTable into the shape the English table declares. Descriptions can carry
 * bracketed tags that refer to features, enum labels or other items instead of repeating their
 * names. The payment table in turn refers to entries 20023 and 20024 through item tags, so those
 * ids matter beyond this table. The English module is imported for its type alone and is not
 * loaded at runtime from here.
 */
import { toNameDescTable } from '@/i18n-shared/text-tables';
import type * as english from '@/i18n/en-US/cfg/item';

/**
 * Shared description for the choice boxes 30001 to 30006, which differ only in name. Editing it
 * changes all six at once, so a box that needs its own wording should get its own string in the
 * table instead.
 */
const CHOICE = 'Elige una recompensa entre varias opciones cada vez que la uses.';

/**
 * Tags must keep their exact keys, and enum tags use either a member name or a number, as in
 * [enum:shopType.arena] and [enum:shopType.6]. Articles stand outside the tags, so 'en la' before
 * a shop tag relies on a feminine singular label, and 'un' before [item:10012] on a masculine one.
 * Amounts are prose that no code here reads: hero fragments ask for 20 at 3 stars, 30 at 4 and 50
 * at 5, while accessories ask for 20, 30, 50 and 100 from blue to red. If a recipe changes, edit
 * its sentence too. Ids have gaps, for instance after 20027.
 */
export const item: typeof english.item = toNameDescTable({
  10001: [
    'Puntos de honor',
    'Se obtienen en desafíos de [feat:arena]. Se pueden gastar en la [enum:shopType.arena].',
  ],
  10002: ['Fragmentos de alma', 'Se obtienen al desmontar héroes. Se pueden gastar en la [enum:shopType.6].'],
  10003: [
    'Reputación de expedición',
    'Se obtiene en la [feat:expedition]. Se puede gastar en la [enum:shopType.4].',
  ],
  10004: [
    'Contribución del gremio',
    'Se obtiene en actividades de gremio. Se puede gastar en la [enum:shopType.5].',
  ],
  10005: ['Insignia de valor', 'Insignia de los valientes. Se necesita para ascender héroes.'],
  10006: ['Malaquita', 'Piedra de un verde profundo. Se necesita para mejorar gemas de héroe.'],
  10007: ['Boleto de desafío de arena', 'Te da entrada a un desafío de [feat:arena].'],
  10008: ['Moneda de plata de la suerte', 'Moneda de plata usada para girar una vez la [feat:wheel].'],
  10009: [
    'Moneda de oro de la suerte',
    'Moneda de oro de la ruleta usada para girar recompensas en la [feat:wheel] Premium.',
  ],
  10010: [
    'Sigilo de invocación',
    'Sigilo marcado con un arreglo místico, usado para [enum:cmdSource.SUMMON_BASIC].',
  ],
  10011: ['Pergamino de invocación', 'Pergamino de palabras antiguas, usado para [enum:cmdSource.95].'],
  10012: ['Sigilo del vidente', 'La marca de un vidente, usada para una invocación del vidente.'],
  10013: ['Esencia de reemplazo', 'Reemplaza un héroe de 4 o 5 estrellas por otro de la misma facción.'],
  10014: [
    'Reliquia del vidente',
    'Se obtiene en invocaciones del vidente. Se canjea por héroes en la [enum:shopType.8].',
  ],
  10015: [
    'Boleto de actualización de misiones de recompensa',
    'Trae nuevas misiones al tablón de recompensas.',
  ],
  10016: ['Puntos de ruleta', 'Se obtienen en la [feat:wheel]. Se pueden gastar en la [enum:shopType.7].'],
  10017: ['Sigilo de amistad', 'Prenda de amistad. Invoca a un Señor del Tesoro en la [feat:treasure].'],
  10018: ['Lingote de plata', 'Plata pura y pesada. Se necesita para subir de nivel los artefactos.'],
  10019: ['Lingote de oro', 'Oro puro. Se necesita para subir de rango los artefactos.'],
  10020: [
    'Esencia de reemplazo eterna',
    'Esencia que nunca se apaga. Convierte héroes de 6 estrellas o más.',
  ],
  10021: ['Trébol de cuatro hojas', 'Un hallazgo de suerte. Se canjea por recompensas durante los eventos.'],
  10022: ['Flor', 'Todavía fresca. Se canjea por recompensas durante los eventos.'],
  10023: ['Pluma', 'Ligera como un suspiro. Se canjea por recompensas durante los eventos.'],
  10024: ['Campana', 'Suena sola a medianoche. Se canjea por recompensas durante los eventos.'],
  10025: ['Moneda del pase de batalla', 'Se puede gastar en la [enum:shopType.9].'],
  10026: ['Sigilo de identificación', 'Fija una calidad mínima al identificar equipo.'],
  20001: ['Fragmento de héroe de 3 estrellas', 'Reúne 20 fragmentos para invocar un héroe de 3 estrellas.'],
  20002: ['Fragmento de héroe de 4 estrellas', 'Reúne 30 fragmentos para invocar un héroe de 4 estrellas.'],
  20003: [
    'Fragmento de No-muertos de 4 estrellas',
    'Reúne 30 fragmentos para invocar un héroe de No-muertos de 4 estrellas.',
  ],
  20004: [
    'Fragmento de Arcana de 4 estrellas',
    'Reúne 30 fragmentos para invocar un héroe de Arcana de 4 estrellas.',
  ],
  20005: [
    'Fragmento de Abismo de 4 estrellas',
    'Reúne 30 fragmentos para invocar un héroe de Abismo de 4 estrellas.',
  ],
  20006: [
    'Fragmento de Naturaleza de 4 estrellas',
    'Reúne 30 fragmentos para invocar un héroe de Naturaleza de 4 estrellas.',
  ],
  20007: [
    'Fragmento de Sombra de 4 estrellas',
    'Reúne 30 fragmentos para invocar un héroe de Sombra de 4 estrellas.',
  ],
  20008: [
    'Fragmento de Luz de 4 estrellas',
    'Reúne 30 fragmentos para invocar un héroe de Luz de 4 estrellas.',
  ],
  20009: ['Fragmento de héroe de 5 estrellas', 'Reúne 50 fragmentos para invocar un héroe de 5 estrellas.'],
  20010: [
    'Fragmento de No-muertos de 5 estrellas',
    'Reúne 50 fragmentos para invocar un héroe de No-muertos de 5 estrellas.',
  ],
  20011: [
    'Fragmento de Arcana de 5 estrellas',
    'Reúne 50 fragmentos para invocar un héroe de Arcana de 5 estrellas.',
  ],
  20012: [
    'Fragmento de Abismo de 5 estrellas',
    'Reúne 50 fragmentos para invocar un héroe de Abismo de 5 estrellas.',
  ],
  20013: [
    'Fragmento de Naturaleza de 5 estrellas',
    'Reúne 50 fragmentos para invocar un héroe de Naturaleza de 5 estrellas.',
  ],
  20014: [
    'Fragmento de Sombra de 5 estrellas',
    'Reúne 50 fragmentos para invocar un héroe de Sombra de 5 estrellas.',
  ],
  20015: [
    'Fragmento de Luz de 5 estrellas',
    'Reúne 50 fragmentos para invocar un héroe de Luz de 5 estrellas.',
  ],
  20016: [
    'Fragmento de Luz/Sombra de 5 estrellas',
    'Reúne 50 fragmentos para invocar al azar un héroe de Luz o Sombra.',
  ],
  20017: [
    'Fragmento élite de No-muertos',
    'Reúne 50 fragmentos para invocar un héroe élite de No-muertos de 5 estrellas.',
  ],
  20018: [
    'Fragmento élite de Arcana',
    'Reúne 50 fragmentos para invocar un héroe élite de Arcana de 5 estrellas.',
  ],
  20019: [
    'Fragmento élite de Abismo',
    'Reúne 50 fragmentos para invocar un héroe élite de Abismo de 5 estrellas.',
  ],
  20020: [
    'Fragmento élite de Naturaleza',
    'Reúne 50 fragmentos para invocar un héroe élite de Naturaleza de 5 estrellas.',
  ],
  20021: ['Pergamino de misiones de recompensa', 'Otorga 1,000 Puntos de recompensa al usarlo.'],
  20022: ['Fragmento de sigilo del vidente', 'Reúne 50 fragmentos para crear un [item:10012].'],
  20023: [
    'Pase mensual básico',
    'Otorga 500 diamantes al instante y una recompensa cada día durante 30 días.',
  ],
  20024: [
    'Pase mensual premium',
    'Otorga 2,000 diamantes al instante y una recompensa mejor cada día durante 30 días.',
  ],
  20025: [
    'Cofre de equipo novato I',
    'Otorga equipo verde identificado, materiales de invocación y el siguiente cofre.',
  ],
  20026: [
    'Cofre de equipo novato II',
    'Usable en nv. 30. Otorga equipo azul identificado, materiales de invocación y el siguiente cofre.',
  ],
  20027: [
    'Cofre de equipo novato III',
    'Usable en nv. 60. Otorga equipo morado identificado y materiales de invocación.',
  ],
  20030: [
    'Fragmento élite de cuatro facciones',
    'Reúne 50 fragmentos para invocar un héroe élite de 5 estrellas de una facción básica.',
  ],
  30001: ['Caja de elección de crecimiento de cuatro facciones', CHOICE],
  30002: ['Caja de elección suprema Luz/Sombra', CHOICE],
  30003: ['Caja de elección Luz/Sombra', CHOICE],
  30004: ['Caja de elección clásica Luz/Sombra', CHOICE],
  30005: ['Caja de elección núcleo de arena', CHOICE],
  30006: ['Caja de elección gloriosa Luz/Sombra', CHOICE],
  40001: ['Fragmento de accesorio azul', 'Reúne 20 fragmentos para crear un accesorio azul aleatorio.'],
  40002: ['Fragmento de accesorio morado', 'Reúne 30 fragmentos para crear un accesorio morado aleatorio.'],
  40003: ['Fragmento de accesorio naranja', 'Reúne 50 fragmentos para crear un accesorio naranja aleatorio.'],
  40004: ['Fragmento de accesorio rojo', 'Reúne 100 fragmentos para crear un accesorio rojo aleatorio.'],
  40005: [
    'Fragmento de accesorio exclusivo naranja',
    'Reúne 50 fragmentos para crear un accesorio exclusivo de facción naranja aleatorio.',
  ],
  40006: [
    'Fragmento de accesorio exclusivo rojo',
    'Reúne 100 fragmentos para crear un accesorio exclusivo de facción rojo aleatorio.',
  ],
  50001: ['Deliciosa carne de cangrejo', 'Dulce, blanca y todavía con olor a mar. Hein la está esperando.'],
  50002: [
    'Carta del anciano',
    'Kane: quien lleva esta carta es [me], que salvó nuestra aldea. La ciudad es grande y corren tiempos oscuros. Dale una cama, comida caliente y tus buenos consejos. — El Anciano de la Isla del Alba',
  ],
  50003: [
    'Caballos perdidos',
    'Huyeron de los piratas y ya no confían en nadie. Llévalos de vuelta con el comerciante de caballos.',
  ],
});
