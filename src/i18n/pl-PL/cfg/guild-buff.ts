/*
 * Builds the Polish guild buff names from one comma-separated list per hero class, expanded by
 * guildBuffNames.
 */
import { guildBuffNames } from '@/i18n-shared/generated-names';

/**
 * Each class lists eight names, and position identifies the buff. The orders differ between
 * classes: speed is fourth for priest but sixth for the others, so a list can't be copied across
 * by swapping the class word.
 */
export const guildBuff = guildBuffNames({
  warrior:
    'Zdrowie wojownika, Atak wojownika, Szansa na trafienie krytyczne wojownika, Blok wojownika, Obrażenia od umiejętności wojownika, Szybkość wojownika, Budowa ciała wojownika, Intelekt wojownika',
  mage: 'Zdrowie maga, Atak maga, Szansa na trafienie krytyczne maga, Celność maga, Obrażenia od umiejętności maga, Szybkość maga, Budowa ciała maga, Intelekt maga',
  priest:
    'Zdrowie kapłana, Atak kapłana, Szansa na trafienie krytyczne kapłana, Szybkość kapłana, Obrażenia od umiejętności kapłana, Przyspieszenie kapłana, Budowa ciała kapłana, Intelekt kapłana',
  assassin:
    'Zdrowie zabójcy, Obrażenia krytyczne zabójcy, Szansa na trafienie krytyczne zabójcy, Przebicie obrony zabójcy, Obrażenia od umiejętności zabójcy, Szybkość zabójcy, Budowa ciała zabójcy, Intelekt zabójcy',
  ranger:
    'Zdrowie łowcy, Atak łowcy, Blok łowcy, Celność łowcy, Obrażenia od umiejętności łowcy, Szybkość łowcy, Budowa ciała łowcy, Intelekt łowcy',
});
