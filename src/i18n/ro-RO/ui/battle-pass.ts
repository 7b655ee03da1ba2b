import type * as english from '@/i18n/en-US/ui/battle-pass';

export const battlePass: typeof english.battlePass = {
  dailyQuest: 'Zilnic',
  helpTips: [
    'Finalizează misiuni pentru puncte și deblochează recompense.',
    'Activează linia premium pentru recompense suplimentare la fiecare treaptă.',
    'Spre finalul sezonului poți reseta permisul, dacă îndeplinești condițiile.',
  ],
  loginToday: 'Autentificare azi',
  point: 'Puncte Permis de luptă',
  resetTips: [
    'Revendică întâi toate recompensele disponibile.',
    'Resetarea este posibilă doar când rămân mai puțin de 30 de zile și ai cel puțin 800 de puncte.',
    'Resetarea șterge toate punctele, iar recompensele suplimentare trebuie reactivate.',
  ],
  seasonalQuest: 'Sezon',
  weeklyQuest: 'Săptămânal',
};
