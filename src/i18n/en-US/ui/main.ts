/**
 * Names the main tabs; the hero tab reads "Heroes", in the plural.
 */
export const main = {
  tabs: {
    adventure: 'Adventure',
    bag: 'Bag',
    campaign: 'Campaign',
    character: 'Character',
    hero: 'Heroes',
    home: 'Home',
    social: 'Social',
  },
};
