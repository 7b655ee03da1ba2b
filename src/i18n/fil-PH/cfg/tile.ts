/*
 * Gives the map tiles their Filipino names and descriptions, keyed by tile id. Landmarks have a
 * text of their own, while the numbered stretches of coast share one of two constants. Quest texts
 * refer to some of these ids through [tile:…], so a name here also shows up inside their
 * sentences.
 */
import { tileTexts } from '@/i18n-shared/generated-names';
import type * as english from '@/i18n/en-US/cfg/tile';

/**
 * Shared by the seven rocky shore tiles, 90007 to 90013, so the wording must suit any of them and
 * an edit changes all seven.
 */
const SHORE =
  'Humahampas ang alon sa itim na bato, at lasang asin at lumang barko ang talsik. Dito gustong dumaong ng mga pirata, malayo sa tanaw ng nayon.';
/**
 * Shared by the twelve golden beach tiles. Like the constant above, it has to be declared before
 * the table, which reads it while being built.
 */
const BEACH =
  'Mainit na gintong buhangin hanggang abot-tanaw. Kapag kati, lumalabas ang mga alimango, at nitong huli, masyado na silang malalaki.';

/**
 * A row is a pair of name and description. The number in a beach name does not follow the id:
 * 90017 is beach 3, but 90018 is beach 5, while beaches 4 and 11 are 90026 and 90030. Renumbering
 * by id order would therefore attach names to the wrong places. The names of 90001, 90014 and
 * 90029 must also read well in the quest sentences that mention them.
 */
export const tile: typeof english.tile = tileTexts({
  40038: [
    'Nayon ng Mangingisda sa Tangway',
    'Natutuyo ang mga lambat sa pagitan ng tabinging bahay sa dulo ng lupa. Dito dumadaong ang mga barko mula sa Pulo ng Dawn.',
  ],
  90001: [
    'Kubo ng Elder',
    'Mga aklat, tuyong halamang-gamot, at apoy na hindi namamatay. Dito unang pumupunta ang nangangailangan ng payo.',
  ],
  90002: [
    'Plaza ng Liwayway',
    'Ang puso ng nayon. Sa lumang balong ito unang tumatama ang sikat ng araw ng buong kaharian.',
  ],
  90003: [
    'Sirang Kubo',
    'Ang sarili mong apat na dingding. Tumutulo ang bubong, pero walang katumbas ang tanawin ng dagat.',
  ],
  90004: [
    'Kubo ng Mangingisda',
    'Amoy usok at tamban. Ginagabayan ng ilaw sa bintana ang mga bangkang gabi na kung umuwi.',
  ],
  90005: ['Kubong Kahoy', 'May nagsasalansan ng panggatong dito na parang nasa tarangkahan na ang taglamig.'],
  90006: [
    'Pasukan ng Nayon',
    'Dalawang inukit na poste at landas papunta sa ilang. Hinihipo ng mga taganayon ang kahoy para sa suwerte bago umalis.',
  ],
  90007: ['Mabatong Baybayin 1', SHORE],
  90008: ['Mabatong Baybayin 2', SHORE],
  90009: ['Mabatong Baybayin 3', SHORE],
  90010: ['Mabatong Baybayin 4', SHORE],
  90011: ['Mabatong Baybayin 5', SHORE],
  90012: ['Mabatong Baybayin 6', SHORE],
  90013: ['Mabatong Baybayin 7', SHORE],
  90014: [
    'Kampo ng mga Manloloob',
    'Ninakaw na bariles, punit na layag, at apoy na buong gabing nagniningas. Parang nasa sariling bahay na ang Pinuno ng mga pirata.',
  ],
  90015: ['Gintong Dalampasigan 1', BEACH],
  90016: ['Gintong Dalampasigan 2', BEACH],
  90017: ['Gintong Dalampasigan 3', BEACH],
  90018: ['Gintong Dalampasigan 5', BEACH],
  90019: ['Gintong Dalampasigan 6', BEACH],
  90020: ['Gintong Dalampasigan 7', BEACH],
  90021: ['Gintong Dalampasigan 8', BEACH],
  90022: ['Gintong Dalampasigan 9', BEACH],
  90023: ['Gintong Dalampasigan 10', BEACH],
  90024: ['Gintong Dalampasigan 12', BEACH],
  90025: [
    'Inabandunang Pantalan',
    'Kalahati ng mga tabla ang wala na. May dumadaong pa ring bangka paminsan-minsan, pero hindi kailanman sa araw.',
  ],
  90026: ['Gintong Dalampasigan 4', BEACH],
  90027: [
    'Yungib ng Alon',
    'Inukit ng dagat ang bangin. May lumalagutok sa dilim, paulit-ulit, parang mga sipit sa bato.',
  ],
  90028: [
    'Kaibuturan ng Yungib ng Alon',
    'Walang sikat ng araw na umaabot dito. Kumikinang na parang salamin ang mga dingding, at humihinga ang isa sa mga iyon.',
  ],
  90029: [
    'Pantalan ng Liwayway',
    'Dito umaalis ang mga barkong papunta sa Aveon. Kakaunti sa mga umalis ang ginustong bumalik.',
  ],
  90030: ['Gintong Dalampasigan 11', BEACH],
});
