import { gearNames } from '@/i18n-shared/generated-names';

export const gear = gearNames({
  1: [
    'Épée de débutant, Cimeterre en fer pur, Épée en fer raffiné, Bâton de vagabond, Bâton radieux, Bâton de combat, Bâton cristallin, Bâton magique',
    "Épée runique, Épée de garde, Épée d'obsidienne, Marteau incantatoire, Marteau de l'espoir, Hache de lumière noire, Hache de lumière sacrée, Épée longue de l'esprit, Épée longue de gloire, Épée longue violette, Épée longue des abysses",
  ],
  2: [
    'Bague de débutant, Bague en cuivre pur, Bague raffinée, Bague dorée, Bague magique, Bague en saphir, Bague en jade magique, Bague ensorcelée',
    "Bague runique, Bague de garde, Bague d'obsidienne, Bague incantatoire, Bague de l'espoir, Bague de lumière noire, Bague de lumière sacrée, Bague de l'esprit, Bague de gloire, Bague violette, Bague des abysses",
  ],
  3: [
    'Casque de débutant, Casque en fer pur, Casque raffiné, Casque de duel, Casque de chef, Casque de rôdeur, Casque magique, Casque ensorcelé',
    "Casque de combat runique, Casque de garde, Casque d'obsidienne, Casque incantatoire, Casque de l'espoir, Casque de lumière noire, Casque de lumière sacrée, Casque de l'esprit, Casque de gloire, Casque violet, Casque des abysses",
  ],
  4: [
    'Armure de débutant, Armure en fer pur, Armure raffinée, Armure de duel, Armure de chef, Armure de rôdeur, Armure magique, Armure ensorcelée',
    "Armure runique, Armure de garde, Armure d'obsidienne, Armure incantatoire, Armure de l'espoir, Armure de lumière noire, Armure de lumière sacrée, Armure de l'esprit, Armure de gloire, Armure violette, Armure des abysses",
  ],
  11: [
    'Ceinture de débutant, Ceinture en cuir brut, Ceinture en cuir durci, Ceinture en fer, Ceinture en argent, Ceinture en or, Ceinture en émeraude, Ceinture de soldat',
    "Ceinture runique, Ceinture de garde, Ceinture d'obsidienne, Ceinture incantatoire, Ceinture de l'espoir, Ceinture de lumière noire, Ceinture de lumière sacrée, Ceinture de l'esprit, Ceinture de gloire, Ceinture violette, Ceinture des abysses",
  ],
  12: [
    'Chaussures en cuir usées, Bottes en cuir brut, Bottes de marche, Bottes en fer, Bottes en cuir léger, Bottes en argent, Bottes en or, Bottines de rôdeur',
    "Bottes runiques, Bottes de garde, Bottes d'obsidienne, Bottes incantatoires, Bottes de l'espoir, Bottes de lumière noire, Bottes de lumière sacrée, Bottes de l'esprit, Bottes de gloire, Bottes violettes, Bottes des abysses",
  ],
  13: [
    "Cape en toile grossière, Cape coupe-vent, Cape en cuir épais, Cape de rôdeur, Cape en soie, Cape noble, Cape de l'ombre, Cape de combat",
    "Cape runique, Cape de garde, Cape d'obsidienne, Cape incantatoire, Cape de l'espoir, Cape de lumière noire, Cape de lumière sacrée, Cape de l'esprit, Cape de gloire, Cape violette, Cape des abysses",
  ],
  14: [
    'Brassards en lin, Brassards bruts, Brassards en cuir durci, Brassards en fer, Brassards en bronze, Brassards en argent, Brassards en or, Brassards standard',
    "Brassards runiques, Brassards de garde, Brassards d'obsidienne, Brassards incantatoires, Brassards de l'espoir, Brassards de lumière noire, Brassards de lumière sacrée, Brassards de l'esprit, Brassards de gloire, Brassards violets, Brassards des abysses",
  ],
  15: [
    "Gants de débutant, Gants en cuir, Gants de chasseur, Gants en acier raffiné, Gants de lutteur, Gants en argent, Gants en or, Gants d'élite",
    "Gants runiques, Gants de garde, Gants d'obsidienne, Gants incantatoires, Gants de l'espoir, Gants de lumière noire, Gants de lumière sacrée, Gants de l'esprit, Gants de gloire, Gants violets, Gants des abysses",
  ],
  16: [
    'Bouclier en bois usé, Bouclier rond en bois, Bouclier renforcé, Bouclier en fer, Grand bouclier en bronze, Bouclier en argent, Bouclier en or, Bouclier à pointes',
    "Bouclier runique, Bouclier de garde, Bouclier d'obsidienne, Bouclier incantatoire, Bouclier de l'espoir, Bouclier de lumière noire, Bouclier de lumière sacrée, Bouclier de l'esprit, Bouclier de gloire, Bouclier violet, Bouclier des abysses",
  ],
});
