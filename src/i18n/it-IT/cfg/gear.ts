import { gearNames } from '@/i18n-shared/generated-names';

export const gear = gearNames({
  1: [
    'Spada del Novizio, Scimitarra di Ferro Puro, Spada di Ferro Pregiato, Bastone del Viandante, Bastone Radioso, Bastone da Battaglia, Bastone di Cristallo, Bastone di Mana',
    'Spada da Guerra Runica, Spada da Guerra del Guardiano, Spada da Guerra di Ossidiana, Martello da Guerra Arcano, Martello da Guerra della Speranza, Ascia da Guerra della Luce Nera, Ascia da Guerra della Luce Sacra, Spada Lunga del Legame Spirituale, Spada Lunga della Gloria, Spada Lunga della Luce Viola, Spada Lunga degli Abissi',
  ],
  2: [
    'Anello del Novizio, Anello di Rame Puro, Anello Pregiato, Anello Dorato, Anello Magico, Anello di Zaffiro, Anello di Giada del Mana, Anello Incantato',
    'Anello Runico, Anello del Guardiano, Anello di Ossidiana, Anello Arcano, Anello della Speranza, Anello della Luce Nera, Anello della Luce Sacra, Anello del Legame Spirituale, Anello della Gloria, Anello della Luce Viola, Anello degli Abissi',
  ],
  3: [
    'Elmo del Novizio, Elmo di Ferro Puro, Elmo Pregiato, Elmo del Duellante, Elmo del Capo, Elmo del Ranger, Elmo Magico, Elmo Incantato',
    'Elmo Runico, Elmo del Guardiano, Elmo di Ossidiana, Elmo Arcano, Elmo della Speranza, Elmo della Luce Nera, Elmo della Luce Sacra, Elmo del Legame Spirituale, Elmo della Gloria, Elmo della Luce Viola, Elmo degli Abissi',
  ],
  4: [
    'Armatura del Novizio, Armatura di Ferro Puro, Armatura Pregiata, Armatura del Duellante, Armatura del Capo, Armatura del Ranger, Armatura Magica, Armatura Incantata',
    'Armatura Runica, Armatura del Guardiano, Armatura di Ossidiana, Armatura Arcana, Armatura della Speranza, Armatura della Luce Nera, Armatura della Luce Sacra, Armatura del Legame Spirituale, Armatura della Gloria, Armatura della Luce Viola, Armatura degli Abissi',
  ],
  11: [
    "Cintura del Novizio, Cintura di Cuoio Grezzo, Cintura Indurita, Cintura di Ferro, Cintura d'Argento, Cintura d'Oro, Cintura di Smeraldo, Cintura del Soldato",
    'Cintura Runica, Cintura del Guardiano, Cintura di Ossidiana, Cintura Arcana, Cintura della Speranza, Cintura della Luce Nera, Cintura della Luce Sacra, Cintura del Legame Spirituale, Cintura della Gloria, Cintura della Luce Viola, Cintura degli Abissi',
  ],
  12: [
    "Scarpe di Cuoio Logore, Stivali di Cuoio Grezzo, Stivali da Marcia, Stivali di Ferro, Stivali di Cuoio Leggero, Stivali d'Argento, Stivali d'Oro, Stivaletti del Ranger",
    'Stivali Runici, Stivali del Guardiano, Stivali di Ossidiana, Stivali Arcani, Stivali della Speranza, Stivali della Luce Nera, Stivali della Luce Sacra, Stivali del Legame Spirituale, Stivali della Gloria, Stivali della Luce Viola, Stivali degli Abissi',
  ],
  13: [
    "Mantellina di Iuta, Mantellina Antivento, Mantellina di Cuoio Spesso, Mantello del Ranger, Mantello di Seta, Mantello Nobiliare, Mantello dell'Ombra, Mantello da Battaglia",
    'Mantello Runico, Mantello del Guardiano, Mantello di Ossidiana, Mantello Arcano, Mantello della Speranza, Mantello della Luce Nera, Mantello della Luce Sacra, Mantello del Legame Spirituale, Mantello della Gloria, Mantello della Luce Viola, Mantello degli Abissi',
  ],
  14: [
    "Bracciali di Lino, Bracciali Grezzi, Bracciali Induriti, Bracciali di Ferro, Bracciali di Bronzo, Bracciali d'Argento, Bracciali d'Oro, Bracciali d'Ordinanza",
    'Bracciali Runici, Bracciali del Guardiano, Bracciali di Ossidiana, Bracciali Arcani, Bracciali della Speranza, Bracciali della Luce Nera, Bracciali della Luce Sacra, Bracciali del Legame Spirituale, Bracciali della Gloria, Bracciali della Luce Viola, Bracciali degli Abissi',
  ],
  15: [
    "Guanti del Novizio, Guanti di Cuoio, Guanti del Cacciatore, Guanti d'Acciaio, Guanti del Lottatore, Guanti d'Argento, Guanti d'Oro, Guanti d'Élite",
    'Guanti Runici, Guanti del Guardiano, Guanti di Ossidiana, Guanti Arcani, Guanti della Speranza, Guanti della Luce Nera, Guanti della Luce Sacra, Guanti del Legame Spirituale, Guanti della Gloria, Guanti della Luce Viola, Guanti degli Abissi',
  ],
  16: [
    "Scudo di Legno Logoro, Scudo Tondo di Legno, Scudo Rinforzato, Scudo di Ferro, Grande Scudo di Bronzo, Scudo d'Argento, Scudo d'Oro, Scudo Chiodato",
    'Scudo Runico, Scudo del Guardiano, Scudo di Ossidiana, Scudo Arcano, Scudo della Speranza, Scudo della Luce Nera, Scudo della Luce Sacra, Scudo del Legame Spirituale, Scudo della Gloria, Scudo della Luce Viola, Scudo degli Abissi',
  ],
});
