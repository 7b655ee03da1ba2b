/*
 * Gives each event id its Spanish name and description as a compact pair, which toNameDescTable
 * turns into the table shape declared by the English module. The English import is type-only, so
 * it checks this table during compilation and adds no runtime dependency.
 */
import { toNameDescTable } from '@/i18n-shared/text-tables';
import type * as english from '@/i18n/en-US/cfg/event';

/**
 * The order inside a pair matters: name first, description second. Ids, not names, tell events
 * apart, since 1008 to 1011 share one name. Durations and percentages here are only prose, so a
 * change to an event's rules needs a matching edit. For example, 1014 promises 30% extra player
 * EXP until the player is 10 levels below the highest, which means up to level 90 when the highest
 * is 100.
 */
export const event: typeof english.event = toNameDescTable({
  1001: ['Check-in diario', 'Inicia sesión para reclamar recompensas. Se reinicia cada 30 días.'],
  1002: ['Pase mensual', 'Compra una vez para reclamar recompensas 30 veces, una por día.'],
  1003: ['Invocación de héroe principiante', ''],
  1004: ['Recompensas en línea', 'Permanece en línea el tiempo requerido para reclamar recompensas.'],
  1005: ['Misión de 7 días', 'Misiones de siete días pensadas para principiantes y ayudarlos a crecer.'],
  1006: ['Paquete de valor de 7 días', 'Los montos de compra se acumulan durante siete días.'],
  1007: [
    'Carrera de nivel por tiempo limitado',
    'Alcanza el nivel objetivo en siete días para reclamar recompensas de lujo.',
  ],
  1008: ['Canje por tiempo limitado', ''],
  1009: ['Canje por tiempo limitado', ''],
  1010: ['Canje por tiempo limitado', ''],
  1011: ['Canje por tiempo limitado', ''],
  1012: ['Días de compra', 'El evento se reinicia después de reclamar todas las recompensas.'],
  1013: [
    'Compra acumulada',
    'El evento se reinicia después de reclamar todas las recompensas. El monto excedente se conserva al reiniciar.',
  ],
  1014: [
    'Fondo de nivel',
    'Sube de nivel para reclamar recompensas. Tras activar: +30% EXP de jugador hasta estar a 10 niveles del más alto.',
  ],
  1015: ['Compra acumulada por tiempo limitado', ''],
  1016: [
    'Compra acumulada diaria',
    'Alcanza el monto de compra para reclamar recompensas. Se actualiza a diario.',
  ],
  1017: ['Paquete diario', 'Reclama paquetes de bonificación. Se actualiza a diario.'],
  1018: [
    'Reembolso de pergamino de invocación',
    'Reclama para recibir un reembolso único del 20% de tus Invocaciones Premium totales.',
  ],
  1019: ['Paquete social', 'Invita amigos a vincular y reclamar recompensas.'],
  1020: ['Pase mensual gratis', ''],
});
