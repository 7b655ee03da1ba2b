/*
 * Mexican Spanish wording for assets, gear slots, item actions, shops, summons and payment states.
 * Assets and summons use enumNames, since they can carry a description after the name, while the
 * others use enumTexts with one string each. The objects are plain data evaluated at import time,
 * with no dependence on order between the tables.
 */
import { enumNames, enumTexts } from '@/i18n-shared/enum-texts';
import { AssetType, GearType, ItemUseType, PaymentStatus, ShopType, SummonType } from '@/proto-enums';

/**
 * Each asset has a name and a short description. The expedition supplies and their solitary
 * counterparts do similar things, but the descriptions differ on the target: expeditionEnergy
 * restores "un héroe", while solitaryEnergy restores "el héroe actual".
 */
export const assetType = enumNames(AssetType, {
  achievementPoint: ['Puntos de logro', 'Se obtienen al completar logros'],
  bountyPoint: ['Puntos de recompensa', 'Se usan para aceptar misiones de recompensa con grandes premios'],
  gold: ['Oro', 'Moneda básica del juego'],
  diamond: ['Diamante', 'Moneda premium del juego'],
  gear: ['Equipo', 'Equipo y armamento'],
  exp: ['Experiencia', 'Aumenta el nivel del jugador y desbloquea contenido'],
  expeditionEnergy: ['Sangre demoníaca', 'Restaura por completo la energía de un héroe'],
  expeditionHeal: ['Pan mágico', 'Restaura por completo los PV de un héroe'],
  expeditionRevive: ['Piedra de resurrección', 'Revive a un héroe caído'],
  guildExp: ['EXP de gremio', 'Refleja el nivel de progresión del gremio'],
  hero: ['Héroe', 'Personajes jugables'],
  heroExp: ['EXP de héroe', 'Se usa para subir de nivel a los héroes'],
  item: ['Objetos', 'Consumibles y materiales'],
  summonShard: [
    'Fragmentos de invocación',
    'Se obtienen de invocaciones de héroes para invocar con fragmentos',
  ],
  trinket: ['Accesorios', 'Accesorios y amuletos'],
  vipExp: ['EXP VIP', 'Eleva el nivel VIP para obtener beneficios exclusivos'],
  solitaryCoin: [
    'Moneda solitaria',
    'Aumenta el límite de compra de un objeto aleatorio en la Tienda Solitaria',
  ],
  solitaryEnergy: ['Energía solitaria', 'Restaura por completo la energía del héroe actual'],
  solitaryHeal: ['Curación solitaria', 'Restaura por completo los PV del héroe actual'],
  solitaryPoison: ['Veneno solitario', 'Envenena al jefe actual.'],
  identifiedGear: ['Equipo identificado', 'Equipo que ha sido identificado'],
  mount: ['Montura', 'Aumenta la velocidad de viaje'],
  crystal: ['Cristal', 'Moneda rara del juego'],
});

export const gearType = enumTexts(GearType, {
  weapon: 'Arma',
  ring: 'Anillo',
  helmet: 'Casco',
  armor: 'Armadura',
  belt: 'Cinturón',
  boots: 'Botas',
  cloak: 'Capa',
  bracers: 'Brazales',
  gloves: 'Guantes',
  shield: 'Escudo',
});

/**
 * Apart from none, the texts are infinitives that name what the player does with the item.
 */
export const itemUseType = enumTexts(ItemUseType, {
  none: '',
  use: 'Usar',
  assemble: 'Armar',
  summon: 'Invocar',
});

export const shopType = enumTexts(ShopType, {
  gold: 'Tienda de oro',
  general: 'Tienda general',
  daily: 'Tienda diaria',
  arena: 'Tienda de arena',
  expedition: 'Tienda de expedición',
  guild: 'Tienda del gremio',
  hero: 'Tienda de héroes',
  wheel: 'Tienda de la ruleta',
  summon: 'Tienda de invocación',
  battlePass: 'Tienda del pase de batalla',
});

/**
 * Each key ending in 10 repeats the name of its single version, so the label alone doesn't tell
 * the two apart. Descriptions are given just for basic, premium and point; the other arrays hold
 * one element, and a reader of the second must cope with its absence. The promise of a 5-star hero
 * in a ×10 summon is written in the premium description, not in premium10. The seer entries reuse
 * the faction names, with light and shadow joined as Luz/Sombra.
 */
export const summonType = enumNames(SummonType, {
  basic: ['Básica', 'Invoca héroes de 1 a 5 estrellas'],
  basic10: ['Básica'],
  premium: [
    'Premium',
    'Invoca héroes de 3 a 5 estrellas. Una invocación ×10 garantiza un héroe de 5 estrellas.',
  ],
  premium10: ['Premium'],
  point: ['Fragmento', 'Héroe de 5 estrellas garantizado'],
  seerUndead: ['No-muertos'],
  seerUndead10: ['No-muertos'],
  seerArcane: ['Arcana'],
  seerArcane10: ['Arcana'],
  seerDemon: ['Abismo'],
  seerDemon10: ['Abismo'],
  seerNature: ['Naturaleza'],
  seerNature10: ['Naturaleza'],
  seerLightAndShadow: ['Luz/Sombra'],
  seerLightAndShadow10: ['Luz/Sombra'],
});

/**
 * An approved payment is still shown as being processed; success is announced only for completed.
 * Keep these two apart, or players would be told that a purchase is finished too early.
 */
export const paymentStatus = enumTexts(PaymentStatus, {
  approved: 'Procesando el pago',
  completed: 'Pago exitoso',
  declined: 'Pago rechazado',
  error: 'Error de pago',
});
