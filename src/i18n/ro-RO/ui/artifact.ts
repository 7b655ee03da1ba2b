import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/artifact';

export const artifact: typeof english.artifact = {
  activate: 'Activează',
  helpTips: [
    'Atributele artefactului se aplică tuturor eroilor din formație.',
    'Finalizează misiunile pentru a-l debloca; crește nivelul și rangul pentru mai multă putere.',
  ],
  questList: 'Misiuni artefact',
  resetTips: 'Resetarea returnează toate materialele, în afară de aur',
  select: 'Alege',
  tier: {
    attr: createTemplate('Atribute rang {1}'),
    label: 'Rang',
    tips: 'Creșterea rangului cere nivelul necesar',
    upgrade: 'Crește rangul',
  },
};
