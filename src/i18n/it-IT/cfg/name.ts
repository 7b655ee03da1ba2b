import { playerNames } from '@/i18n-shared/player-names';

export const name = playerNames({
  names: `
    Ivan Mila Natasha Karina Kira Sasha Anya Larry Tamara Luka
    Ryan Nikita Maxim Philip Selina Dia Nikolai Natalia Tatyana Zoya
    Milena Darwin Juliana Tanya Nadine Margarita Katerina Sonya Anisha Daryl
    Katya Violeta Marlon James Fidel Anya Mikhail Dio Jack Chloe
    Nicholas Lucas Ella Megan Kayla Landon Zoe Allie Catherine Kelly
    Caitlin Nicole Rebecca Katie Maya Alexa Timothy Ariana Seth Alexander
    Angelina Melanie Eleanor Mia Maria Damian Melissa Georgia Kathryn Phoebe
    Jorge Stephen Nicholas Quinn Gage Kate Theodore
  `,
  prefixes: `
    Affascinante Pulito Importante Caro Dopo Perfetto Occupato Indaffarato Rilevante Caldo
    Indeciso Qualificato Esperto Vagante Attempato Agile Arioso Allerta Vivo Distaccato
    Ambra Ampio Divertito Antico Arrabbiato Adatto Arcano Ardente Arido Armato
    Ingegnoso Cinereo Astrale Astuto Austero Avido Sveglio Consapevole Stupito Azzurro
    Funesto Mite Spinato Timido Basico Malconcio Raggiante Barbuto Sconfitto Ammaliante
    Benigno Curvo Berserk Amaro Fiammante Cupo Benedetto Gioviale Blu Schietto
    Smussato Chiassoso Audace Grazioso Studioso Sconfinato Intrecciato Sfacciato Coraggioso Muscoloso
    Spavaldo Arieggiato Breve Luminoso Brillante Svelto Ispido Friabile Largo Rotto
    Bronzeo Pensieroso Brusco Frizzante Galleggiante Robusto Bruciante Folto Calmo Candido
    Furbo Attento Spensierato Noncurante Premuroso Casual Cauto Sprezzante Celestiale Certo
    Casto Ciarliero Birichino Allegro Gaio Capo Gelido Cavalleresco Prescelto Cronico
    Circolante Civile Chiaro Arguto Ammantato Nuvoloso Maldestro Costiero Freddo Colossale
    Avvenente Comico Comune Completo Composto Contrario Fresco Ramato Cordiale Cosmico
    Cortese Occulto Accogliente Scaltro Irritabile Cigolante Creativo Strisciante Cremisi Croccante
    Storto Incoronato Criptico Cristallino Colto Volpino Curioso Riccio Maledetto Secco
    Carino Delicato Umido Danzante Elegante Ardito Scuro Adorato Prestante Impavido
    Stordito Abbagliante Letale Immortale Decente Profondo Destro Ribelle Fragile Pudico
    Denso Desertico Subdolo Devoto Pio Rugiadoso Diverso Fioco Diligente Nefasto
    Discreto Distante Divino Vertiginoso Ostinato Condannato Doppio Arcigno Abbattuto Grigiastro
    Drammatico Tremendo Temuto Sognante Tetro Errante Assonnato Asciutto Opaco Brunito
    Polveroso Ligio Dinamico Entusiasta Precoce Serio Terroso Orientale Facile Ebano
    Eccentrico Inquietante Anziano Smeraldo Raffinato Euforico Arcano Elitario Elusivo Elfico
    Eminente Vuoto Incantato Infinito Epico Uguale Ramingo Eterno Etereo Pari
    Malvagio Esatto Esaltato Esiliato Pratico Estremo Favoloso Sbiadito Debole Giusto
    Fedele Caduto Famoso Celebre Lussuoso Lontano Fatidico Intrepido Temibile Grintoso
    Feroce Fervente Festoso Fatato Volubile Diabolico Fiero Focoso Finale Fine
    Fermo Primo Atletico Infuocato Vistoso Veloce Frivolo Floreale Soffice Volante
    Concentrato Affettuoso Sciocco Dimenticato Formale Derelitto Diretto Volpesco Fragile Franco
    Frenetico Lentigginoso Libero Nuovissimo Amichevole Algido Vivace Brinato Congelato Frugale
    Pieno Buffo Furioso Peloso Furtivo Esigente Futuro Galante Emaciato Generoso
    Affabile Gentile Genuino Spettrale Fantasma Gigante Brioso Dotato Dorato Contento
    Vitreo Lucente Loquace Globale Uggioso Glorioso Lucido Ardente Mogio Aureo
    Buono Leggiadro Clemente Grande Grato Grave Grigio Magno Goloso Verde
    Truce Tenace Intontito Burbero Scontroso Guardingo Ingenuo Burrascoso Smunto Consacrato
    Bello Abile Felice Resistente Innocuo Aspro Frettoloso Altezzoso Infestato Nebbioso
    Decapitato Sano Caloroso Celeste Pesante Incauto Servizievole Eroico Nascosto Alto
    Santo Casalingo Onesto Onorato Coperto Speranzoso Bicorne Ostile Bollente Ululante
    Enorme Umile Ronzante Affamato Braccato Silente Roco Ghiacciato Ideale Ozioso
    Illustre Imperituro Monello Innato Infame Infernale Illimitato Inchiostrato Interiore Innocente
    Ispirato Intento Valoroso Inventivo Invisibile Ferreo Avorio Giada Annoiato Frastagliato
    Sbarazzino Geloso Scherzoso Giocondo Gioioso Gaudente Giubilante Retto Acuto Benevolo
    Affine Regale Cavaliere Sapiente Noto Allampanato Grosso Ultimo Tardivo Ridente
    Sfarzoso Legale Fuorilegge Pigro Frondoso Magro Dotto Leggendario Mortifero Flessuoso
    Piccolo Vitale Vivente Elevato Solo Solitario Desolato Lungo Sciolto Signorile
    Perso Rumoroso Amorevole Modesto Leale Limpido Fortunato Sfolgorante Lunare Appostato
    Magico Magnetico Maestoso Marmoreo Segnato Meraviglioso Mascherato Massiccio Magistrale Eccelso
    Mansueto Morbido Minaccioso Pietoso Spietato Festante Possente Dolce Militante Consapevole
    Brumoso Mobile Beffardo Semplice Fuso Lunatico Lunare Morale Morboso Mortale
    Muschioso Variopinto Fangoso Ovattato Torbido Musicale Assorto Mistico Mitico Sprovveduto
    Anonimo Stretto Nautico Vicino Ordinato Nervoso Infero Nuovo Simpatico Svelto
    Lesto Nobile Notturno Fragoroso Nomade Normale Nordico Ficcanaso Notevole Rinomato
    Inedito Strambo Quercino Ubbidiente Obliquo Oscuro Strano Vecchio Vetusto Infausto
    Unico Onice Opalino Aperto Ottimale Opulento Disciplinato Ordinario Ornato Reietto
    Esterno Bandito Esplicito Dipinto Pallido Cartaceo Paziente Pacifico Perlaceo Ineguagliato
    Meditabondo Pepato Pimpante Minuto Spettro Devotissimo Placido Disadorno Giocoso Piacevole
    Lieto Animoso Poetico Equilibrato Polare Educato Ponderoso Potente Prezioso Preciso
    Grazioso Pungente Primordiale Primario Immacolato Privato Stimato Prodigo Abissale Puntuale
    Corretto Profetico Orgoglioso Prudente Puro Purpureo Perplesso Pittoresco Rapido Quieto
    Stravagante Idealista Radioso Stracciato Rabbioso Repentino Raro Avventato Corvino Vorace
    Crudo Pronto Reale Insorto Temerario Ricercato Regio Affidabile Implacabile Remoto
    Acclamato Risoluto Irrequieto Reticente Ricco Rigido Maturo Nascente Girovago Ruggente
    Vigoroso Canaglia Rosato Ruvido Rotondo Turbolento Regnante Rubicondo Scosceso Runico
    Rurale Rossiccio Rustico Arrugginito Crudele Sacro Triste Saggio Santificato Salato
    Sabbioso Assennato Zaffiro Impertinente Satinato Selvaggio Sagace Scarlatto Sfregiato Sparso
    Panoramico Segreto Posato Scelto Sereno Serioso Ombroso Losco Irsuto Affilato
    Ripido Splendente Corto Perspicace Timido Silenzioso Serico Buffo Argenteo Elementare
    Sincero Singolo Sinistro Capace Levigato Insonne Sonnolento Snello Scivoloso Sottile
    Lento Furbetto Piccino Intelligente Sorridente Fumoso Liscio Compiaciuto Scattante Sornione
    Innevato Comodo Librato Sobrio Sociale Tenero Solare Esclusivo Solenne Solido
    Fosco Canoro Lenitivo Addolorato Meridionale Scintillante Rado Speciale Fantasmatico Rapidissimo
    Piccante Appuntito Spiritoso Splendido Spaventoso Immacolato Maculato Arzillo Vispo Stabile
    Compassato Fidato Stellato Stellare Sussultante Imponente Costante Saldo Felpato Acciaioso
    Severo Immobile Stoico Impassibile Pietroso Tempestoso Corpulento Dritto Bizzarro Randagio
    Rigoroso Sorprendente Forte Testardo Gagliardo Garbato Sofisticato Improvviso Imbronciato Assolato
    Soleggiato Super Superbo Agilissimo Supremo Sicuro Scorbutico Slanciato Dolcissimo Celere
    Silvestre Tacito Diplomatico Talentuoso Loquacissimo Altissimo Domato Arruffato Ritardatario Annerito
    Teso Fulvo Turchese Lacrimoso Temperato Persistente Tenerone Contratto Terribile Stizzoso
    Riconoscente Assetato Spinoso Accurato Riflessivo Parsimonioso Tonante Lindo Perenne Tempestivo
    Timoroso Minuscolo Instancabile Titanico Torrido Duro Torreggiante Tragico Tranquillo Tremante
    Ingannevole Curato Trionfante Vero Fidatissimo Fiducioso Sicurissimo Veritiero Crepuscolare Gemello
    Contorto Definitivo Disarmato Imbattuto Nascituro Slegato Intatto Perturbante Imperterrito Imperituro
    Inquieto Singolare Unito Sconosciuto Indocile Celato Ignoto Indomito Insolito Ottimista
    Rettissimo Urbano Urgente Utile Totale Vagabondo Vanitoso Prode Vasto Velato
    Vellutato Vendicativo Verdeggiante Versato Vibrante Vittorioso Vigile Violetto Virtuoso Vivido
    Vocale Volatile Insaziabile Viandante Tiepido Circospetto Vegliante Cereo Capriccioso Stanco
    Sposato Bislacco Benvenuto Occidentale Fantasioso Sussurrante Intero Perfido Vastissimo Brado
    Malizioso Ventoso Alato Vincente Invernale Savio Malinconico Faceto Mago Portentoso
    Legnoso Boschivo Mondano Degno Ferito Irato Ironico Ospitale Bramoso Arrendevole
    Giovane Giovanile Pazzerello Zelante Frizzantino
  `,
  halves: [
    'Cenere Osso Alba Tramonto Brace Gelo Spettro Oro Ferro Luna Notte Quercia Runa Cielo Stella Acciaio Tempesta Sole Spina Lupo',
    `
      Culla Laccio Stirpe Manto Voto Brandello Orma Bacio Tocco Segno
      Occhio Mano Cuore Piede Voce Ala Artiglio Zanna Criniera Corona
      Cappa Maschera Velo Lama Luce Cicatrice Grazia Malìa Forgia Intaglio
      Trama Richiamo Eletto Sapere Saggio
    `,
  ],
  join: (first, second) => second + first,
});
