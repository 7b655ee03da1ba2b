/*
 * Builds the Romanian map tile texts by passing a table of name and description pairs, keyed by
 * tile id, through tileTexts. Repeated scenery shares one description constant, so only the
 * numbered names differ. The result is typed against the English table.
 */
import { tileTexts } from '@/i18n-shared/generated-names';
import type * as english from '@/i18n/en-US/cfg/tile';

/**
 * Shared by the seven tiles 90007 to 90013; an edit here changes all of them, so a tile that needs
 * its own mood needs its own string.
 */
const SHORE =
  'Valurile se sparg de stânca neagră, iar stropii au gust de sare și de epave vechi. Piraților le place să debarce aici, departe de ochii satului.';
/**
 * Shared by the twelve beach tiles, which are not one unbroken id range: 90026 and 90030 belong to
 * them as well.
 */
const BEACH =
  'Nisip auriu și cald cât vezi cu ochii. La reflux ies crabii, iar în ultima vreme sunt mult prea mari.';

/**
 * The number in a beach name is not derived from the id: 90018 is "Plaja de Aur 5", while 4
 * belongs to 90026 and 11 to 90030. Keep the pairs as written when sorting or adding tiles. Quest
 * sentences refer to 90001, 90014 and 90029 by id, so renaming those needs no quest edit, but
 * "Grota Mareelor" (90027) is also typed out in the quest texts.
 */
export const tile: typeof english.tile = tileTexts({
  40038: [
    'Satul de pescuit din Cap',
    'Plase puse la uscat între case strâmbe, la capătul pământului. Aici trag corăbiile de pe Insula Zorilor.',
  ],
  90001: [
    'Coliba bătrânului',
    'Cărți, ierburi uscate și un foc care nu se stinge niciodată. Cine are nevoie de un sfat vine întâi aici.',
  ],
  90002: ['Piața Zorilor', 'Inima satului. Prima rază de soare din tot regatul cade pe fântâna asta veche.'],
  90003: [
    'Colibă ponosită',
    'Patru pereți ai tăi. Acoperișul curge, dar priveliștea spre mare e neprețuită.',
  ],
  90004: [
    'Coliba pescarului',
    'Miroase a fum și a hering. O lampă la fereastră călăuzește acasă bărcile întârziate.',
  ],
  90005: ['Colibă de lemn', 'Cineva stivuiește lemne aici de parcă iarna ar fi deja la poartă.'],
  90006: [
    'Intrarea în sat',
    'Doi stâlpi sculptați și o potecă spre sălbăticie. Sătenii ating lemnul pentru noroc înainte de plecare.',
  ],
  90007: ['Mal stâncos 1', SHORE],
  90008: ['Mal stâncos 2', SHORE],
  90009: ['Mal stâncos 3', SHORE],
  90010: ['Mal stâncos 4', SHORE],
  90011: ['Mal stâncos 5', SHORE],
  90012: ['Mal stâncos 6', SHORE],
  90013: ['Mal stâncos 7', SHORE],
  90014: [
    'Tabăra tâlharilor',
    'Butoaie furate, pânze rupte și un foc care arde toată noaptea. Căpitanul de pirați se simte ca acasă.',
  ],
  90015: ['Plaja de Aur 1', BEACH],
  90016: ['Plaja de Aur 2', BEACH],
  90017: ['Plaja de Aur 3', BEACH],
  90018: ['Plaja de Aur 5', BEACH],
  90019: ['Plaja de Aur 6', BEACH],
  90020: ['Plaja de Aur 7', BEACH],
  90021: ['Plaja de Aur 8', BEACH],
  90022: ['Plaja de Aur 9', BEACH],
  90023: ['Plaja de Aur 10', BEACH],
  90024: ['Plaja de Aur 12', BEACH],
  90025: [
    'Ponton abandonat',
    'Jumătate din scânduri lipsesc. Din când în când mai trag bărci aici, dar niciodată ziua.',
  ],
  90026: ['Plaja de Aur 4', BEACH],
  90027: [
    'Grota Mareelor',
    'Marea a scobit faleza. Ceva țăcăne în întuneric, iar și iar, ca niște clești pe piatră.',
  ],
  90028: [
    'Grota Mareelor Adânci',
    'Lumina soarelui nu ajunge până aici. Pereții sclipesc ca sticla, iar unul dintre ei respiră.',
  ],
  90029: [
    'Pontonul Zorilor',
    'De aici pleacă corăbiile spre Aveon. Puțini dintre cei plecați și-au dorit să se întoarcă.',
  ],
  90030: ['Plaja de Aur 11', BEACH],
});
