/*
 * Passes the German names of the guild buffs to `guildBuffNames`, as one comma-separated list of 8
 * names per hero class.
 */
import { guildBuffNames } from '@/i18n-shared/generated-names';

/**
 * The order differs between classes, so don't copy it: the third name is "Krit" for warriors but
 * "Blocken" for rangers. Priests have both "Geschwindigkeit" and "Tempo", in fourth and sixth
 * place.
 */
export const guildBuff = guildBuffNames({
  warrior:
    'Krieger-LP, Krieger-Angriff, Krieger-Krit, Krieger-Blocken, Krieger-Fähigkeitsschaden, Krieger-Geschwindigkeit, Krieger-Konstitution, Krieger-Intellekt',
  mage: 'Magier-LP, Magier-Angriff, Magier-Krit, Magier-Präzision, Magier-Fähigkeitsschaden, Magier-Geschwindigkeit, Magier-Konstitution, Magier-Intellekt',
  priest:
    'Priester-LP, Priester-Angriff, Priester-Krit, Priester-Geschwindigkeit, Priester-Fähigkeitsschaden, Priester-Tempo, Priester-Konstitution, Priester-Intellekt',
  assassin:
    'Assassinen-LP, Assassinen-Krit-Schaden, Assassinen-Krit, Assassinen-Rüstungsdurchschlag, Assassinen-Fähigkeitsschaden, Assassinen-Geschwindigkeit, Assassinen-Konstitution, Assassinen-Intellekt',
  ranger:
    'Waldläufer-LP, Waldläufer-Angriff, Waldläufer-Blocken, Waldläufer-Präzision, Waldläufer-Fähigkeitsschaden, Waldläufer-Geschwindigkeit, Waldläufer-Konstitution, Waldläufer-Intellekt',
});
