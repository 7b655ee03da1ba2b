import type * as english from '@/i18n/en-US/ui/solitary';

export const solitary: typeof english.solitary = {
  dailyStage: 'Étages du jour',
  helpTips: [
    'Le donjon, ses objets et sa boutique repartent de zéro chaque jour.',
    'Votre plus haut étage est retenu : chaque jour commence 15 étages plus bas.',
  ],
  lineup: 'Choisissez vos héros',
  lineupTip: "Choisissez jusqu'à six héros pour le défi du jour.",
  shopTip: 'Appuyez sur la pièce solitaire pour renouveler une offre au hasard.',
  supply: {
    16: 'Réapprovisionner',
    17: "Rendre l'énergie",
    18: 'Rendre les PV',
    19: 'Empoisonner le boss',
  },
};
