/*
 * Holds the Filipino name and background story of two world bosses, keyed by number and checked
 * against the shape of the English table.
 */
import type * as english from '@/i18n/en-US/cfg/world-boss';

/**
 * The stories repeat the bosses' names as plain text, so a renamed boss must be changed in both
 * name and desc.
 */
export const worldBoss: typeof english.worldBoss = {
  1: {
    name: 'Tagahabi ng Hamog · Morzar',
    desc: 'Nananahan ang Tagahabi ng Hamog · Morzar kung saan nilamon ng latian ang daan. Mula sa hininga at mga tinig ng nalunod, hinahabi nito ang ulap na nagligaw ng buong hukbo. Kapag tumunog ang kampana ng mga bayan sa hangganan nang walang hangin, lumapit na ito.',
  },
  2: {
    name: 'Pusong Lanta · Barluk',
    desc: 'Si Barluk ang dating bantay ng pinakamatandang gubat, hanggang dumating ang mga palakol at natuyo ang puso nito. Ngayon, gumagala ang higante sa takipsilim, at walang tumutubo nang sandaang taon kung saan ito magpahinga. Sabi ng iba, hinahanap pa rin nito ang binhing dapat nitong bantayan.',
  },
};
