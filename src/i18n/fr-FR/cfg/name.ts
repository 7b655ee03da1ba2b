import { playerNames } from '@/i18n-shared/player-names';

export const name = playerNames({
  names: `
    Ivan Mira Natacha Karina Kira Sacha Ania Larry Tamara Luca
    Rayan Nikita Maxime Philippe Célina Tia Nicolas Natalia Tatiana Zoé
    Miléna Darwin Juliana Tania Nadine Margarita Catherine Sonia Anissa Daryl
    Katia Violetta Maren James Fidel Ania Mikhaïl Dio Jack Chloé
    Nicolas Lucas Ella Megan Kayla Landon Zoé Ellie Catherine Kelly
    Caitlin Nicole Rebecca Katie Maya Alexa Timothy Ariana Seth Alejandra
    Angelina Mélanie Eleanor Mia Maria Damien Melissa Georgia Kathryn Phoebe
    George Stephen Nicolas Quinn Gage Kate Theodore
  `,
  prefixes: `
    Charmant Propre Urgent Cher Ultérieur Parfait Agité Occupé Important Chaleureux
    Indéterminé Qualifié Habile Errant Âgé Agile Aérien Alerte Vivant Distant
    Ambre Ample Amusé Antique Fâché Apte Arcanique Ardent Aride Armé
    Rusé Cendreux Astral Astucieux Austère Avide Éveillé Conscient Ébahi Azur
    Funeste Doux-temps Barbelé Timide Basique Cabossé Rayonnant Barbu Battu Envoûtant
    Bénin Courbé Berserk Amer Flamboyant Morne Béni Insouciant Bleu Bourru
    Émoussé Turbulent Hardi Joli Livresque Sans-limites Tressé Impétueux Brave Musclé
    Effronté Venteux Bref Brillant Génial Vif Hérissé Cassant Large Brisé
    Bronze Maussade Brusque Pétillant Flottant Costaud Brûlant Touffu Calme Candide
    Malin Prudent Sans-souci Négligent Attentionné Décontracté Précautionneux Cavalier Céleste Certain
    Chaste Bavard Coquin Enjoué Joyeux Principal Frisquet Chevaleresque Élu Chronique
    Tournoyant Civil Clair Futé Encapé Nuageux Maladroit Côtier Froid Colossal
    Avenant Comique Commun Complet Posé Contraire Frais Cuivré Cordial Cosmique
    Courtois Secret Douillet Roublard Grincheux Grinçant Créatif Rampant Pourpre Croustillant
    Tordu Couronné Cryptique Cristal Cultivé Fourbe Curieux Bouclé Maudit Sec
    Mignon Délicat Humide Dansant Pimpant Audacieux Sombre Chéri Fringant Indomptable
    Hébété Éblouissant Mortel Immortalisé Décent Profond Adroit Rebelle Fragile Réservé
    Dense Désertique Sournois Dévoué Pieux Perlé Différent Tamisé Appliqué Sinistre
    Discret Lointain Divin Étourdi Obstiné Condamné Double Austral Abattu Terne
    Dramatique Affreux Redouté Rêveur Lugubre Dérivant Somnolent Asséché Mat Crépusculaire
    Poussiéreux Consciencieux Dynamique Empressé Matinal Sérieux Terreux Oriental Facile Ébène
    Excentrique Étrange Aîné Émeraude Élégant Exalté Occulte Élite Insaisissable Elfique
    Éminent Vide Enchanté Sans-fin Épique Égal Vagabond Éternel Éthéré Régulier
    Maléfique Exact Sublime Exilé Expert Extrême Fabuleux Fané Faible Loyal-juge
    Fidèle Déchu Renommé Célèbre Chic Loin Fatidique Intrépide Redoutable Fougueux
    Farouche Fervent Festif Féerique Volage Diabolique Féroce Fiévreux Final Fin
    Ferme Premier En-forme En-flammes Tape-à-l'œil Rapide Frivole Floral Duveteux Volant
    Concentré Affectueux Sot Oublié Formel Délaissé Direct Renard Friable Franc
    Frénétique Tacheté-de-son Libre Nouveau-né Amical Glacial Folâtre Givré Gelé Frugal
    Plein Drôle Furieux Poilu Furtif Tatillon Futur Galant Émacié Généreux
    Affable Gentil Authentique Horrible Fantomatique Géant Grisé Doué Doré Content
    Vitreux Luisant Volubile Global Lugubrissime Glorieux Lustré Lumineux Morose Or
    Bon Gracieux Clément Grandiose Reconnaissant Solennel Gris Grand Cupide Vert
    Macabre Granuleux Groggy Rude Ronchon Gardé Ingénu Rafaleux Hagard Sanctifié
    Beau Pratique Heureux Robuste Inoffensif Âpre Hâtif Hautain Hanté Brumeux-doux
    Sans-tête Sain Copieux Paradisiaque Lourd Étourneau Serviable Héroïque Caché Haut
    Sacré Casanier Honnête Honoré Encapuchonné Plein-d'espoir Cornu Hostile Chaud Hurlant
    Énorme Humble Fredonnant Affamé Traqué Chuchoté Rauque Glacé Idéal Oisif
    Illustre Immortel Espiègle Inné Infâme Infernal Infini Encré Intérieur Innocent
    Inspiré Résolu-net Téméraire Inventif Invisible Fer Ivoire Jade Blasé Dentelé
    Désinvolte Jaloux Plaisantin Jovial Guilleret Radieux-de-joie Jubilant Juste Aiguisé Aimable
    Apparenté Royal-né Chevalier Entendu Connu Dégingandé Vaste-large Dernier Tardif Rieur
    Prodigue Légitime Sans-loi Paresseux Feuillu Maigre Érudit Légendaire Létal Souple
    Petit Animé Vivace Élevé Seul Solitaire Esseulé Long Lâche Seigneurial
    Perdu Bruyant Aimant Modeste-né Loyal Lucide Chanceux Lumineux-doux Lunaire Rôdeur
    Magique Magnétique Majestueux Marbre Marqué Merveilleux Masqué Massif Magistral Sans-pareil
    Docile Moelleux Menaçant Miséricordieux Impitoyable Gai Puissant Bénin-doux Militant Attentif
    Brumeux Mobile Moqueur Modeste Fondu Lunatique Clair-de-lune Moral Morbide Mortel-né
    Moussu Bigarré Boueux Étouffé Trouble Musical Songeur Mystique Mythique Naïf
    Sans-nom Étroit Nautique Proche Soigné Nerveux Des-enfers Nouveau Sympathique Débrouillard
    Leste Noble Nocturne Tapageur Nomade Normal Nordique Fouineur Notable Noté
    Inédit Loufoque Chêne Obéissant Oblique Obscur Bizarre Vieux Ancien Menaçant-noir
    Unique Onyx Opale Ouvert Optimal Opulent Ordonné Ordinaire Orné Paria
    Extérieur Hors-la-loi Sans-détour Peint Pâle Papier Patient Paisible Nacré Inégalé
    Pensif Poivré Pimpant-vif Menu Fantôme Dévot Placide Simple Joueur Plaisant
    Ravi Courageux Poétique Équilibré Polaire Poli Pesant Puissant-fort Précieux Précis
    Coquet Épineux Primitif Excellent Immaculé Privé Prisé Fils-prodigue Profond-sage Prompt
    Convenable Prophétique Fier Avisé Pur Violet-roi Perplexe Pittoresque Véloce Silencieux
    Original Don-Quichotte Radieux Dépenaillé Rageur Fulgurant Rare Irréfléchi Corbeau Vorace
    Cru Prêt Réel Rebelle-né Casse-cou Raffiné Régalien Fiable Implacable Reculé
    Réputé Résolu Agité Réticent Riche Rigide Mûr Ascendant Itinérant Rugissant
    Solide-roc Voyou Rosé Rugueux Rond Chahuteur Royal Rougeaud Rocailleux Runique
    Rural Roux Rustique Rouillé Sans-merci Saint Triste Sage Angélique Salé
    Sablonneux Sensé Saphir Insolent Satin Sauvage Averti Écarlate Balafré Dispersé
    Panoramique Secret-gardé Serein-posé Choisi Serein Grave Ombreux Ombragé Hirsute Tranchant
    Abrupt Scintillant Court Perspicace Gêné Muet Soyeux Bêta Argent Simplet
    Sincère Célibataire Sinistre-noir Exercé Profilé Sans-sommeil Ensommeillé Svelte Lisse Mince
    Lent Sournois-doux Minime Intelligent Souriant Fumeux Lisse-doux Suffisant Claquant Fureteur
    Neigeux Cosy Planant Sobre Social Tendre Solaire Seulement Solennel-grave Solide
    Sombre-gris Chantant Apaisant Chagriné Méridional Étincelant Clairsemé Spécial Spectral Expéditif
    Épicé Pointu Fringant-vif Splendide Effrayant Impeccable Tacheté Alerte-vif Ingambe Stable
    Guindé Vaillant-fort Étoilé-clair Étoilé Surpris Majestueux-lent Inébranlable Constant Feutré Acier
    Sévère Immobile Stoïque Flegmatique Pierreux Orageux Trapu Droit Étranger Égaré
    Strict Saisissant Fort Têtu Robuste-solide Suave Subtil Soudain Boudeur Ensoleillé-doux
    Ensoleillé Super Superbe Flexible Suprême Sûr Revêche Élancé Sucré Preste
    Sylvestre Tacite Diplomate Talentueux Causeur Haut-perché Apprivoisé Emmêlé En-retard Terni
    Tendu Fauve Canard Larmoyant Tempéré Tenace Attendri Crispé Terrible Irritable
    Merci Assoiffé Épineux-vif Minutieux Prévenant Économe Tonitruant Rangé Intemporel Opportun
    Craintif Minuscule Infatigable Titanesque Torride Coriace Imposant Tragique Tranquille Tremblant
    Délicat-rusé Coupé-net Triomphant Vrai De-confiance Confiant Sûr-ami Véridique Entre-chien-et-loup Jumeau
    Entortillé Ultime Désarmé Invaincu À-naître Délié Intact Troublant Indompté Impérissable
    Mal-à-l'aise Exceptionnel Uni Inconnu Indocile Inaperçu Méconnu Indomptable-né Inhabituel Optimiste
    Intègre Urbain Urgent Utile Total Sans-logis Vain Vaillant Immense Voilé
    Velours Vengeur Verdoyant Versé Vibrant Victorieux Vigilant Violet Vertueux Éclatant
    Vocal Volatil Goulu Baladeur Chaleureux Méfiant Aux-aguets Cireux Capricieux Las
    Marié Insolite Bienvenu Occidental Fantasque Chuchotant Entier Méchant Étendu Sauvageon
    Retors Éventé Ailé Gagnant Hivernal Sagace Mélancolique Spirituel Sorcier Prodigieux
    Boisé Forestier Mondain Digne Blessé Courroucé Ironique Accueillant Languissant Conciliant
    Jeune Juvénile Farfelu Zélé Piquant
  `,
  halves: [
    'Cendre Os Aube Brune Braise Givre Spectre Or Fer Lune Nuit Chêne Rune Ciel Étoile Acier Tempête Soleil Épine Loup',
    `
      Né Lié Élevé Vêtu Juré Déchiré Usé Baisé Touché Marqué
      Œil Main Cœur Pied Voix Aile Griffe Croc Crinière Couronne
      Cape Masque Voile Lame Lueur Cicatrice Béni Maudit Forgé Ouvré
      Tissé Appelé Choisi Instruit Sage
    `,
  ],
  join: (first, second) => second + '-' + first,
});
