/*
 * Builds the Brazilian Portuguese word lists for player names and hands them to playerNames, whose
 * result is the one export. There are three sources of words: given names, descriptive words, and
 * a pair of lists that supply the two parts of a compound. The lists are plain text with words
 * parted by white space, and nothing is split or cleaned here. A small join function travels with
 * them and fixes the word order, because Portuguese usually puts the describing word after the
 * noun. The call runs once, when the module is first loaded.
 */
import { playerNames } from '@/i18n-shared/player-names';

/**
 * White space is the only thing that parts one entry from the next, so an entry must be a single
 * word; a compound such as Bem-vindo keeps its hyphen, since a space would make two entries of it.
 * The line breaks and indentation inside the backticks are part of the text that is passed on.
 * Entries are not unique: Zoé stands twice among the names and Luminoso twice among the prefixes,
 * so don't use a word as a key or take the length of a list as the number of different words. The
 * two halves hold 20 and 35 words, which allows 700 different pairs.
 */
export const name = playerNames({
  names: `
    Ivan Mira Natacha Karina Kira Sacha Ania Larry Tamara Luka
    Ryan Nikita Máximo Filipe Selina Dia Nicolas Natália Tatiana Zoé
    Milena Darwin Juliana Tânia Nadine Margarida Katerina Sônia Anisha Daryl
    Kátia Violeta Marlon Jaime Fidel Ania Mikhail Dio Jack Chloe
    Nicolas Lucas Ella Megan Kayla Landon Zoé Allie Catherine Kelly
    Caitlin Nicole Rebeca Katie Maya Alexa Timóteo Ariana Seth Alexandre
    Angelina Melanie Eleanor Mia Maria Damião Melissa Geórgia Catherine Febe
    Jorge Estevão Nicolas Quinn Gage Kate Teodoro
  `,
  prefixes: `
    Charmoso Limpo Urgente Querido Posterior Perfeito Atarefado Ocupado Importante Cálido
    Indefinido Qualificado Perito Errante Idoso Ágil Arejado Alerta Vivo Distante
    Âmbar Amplo Divertido Antigo Bravo Apto Arcano Ardente Árido Armado
    Engenhoso Cinzento Astral Astuto Austero Ávido Desperto Ciente Pasmo Azul
    Funesto Ameno Farpado Acanhado Básico Surrado Radiante Barbudo Vencido Sedutor
    Benigno Torto Berserker Amargo Flamejante Desolado Bendito Jovial Azulado Franco
    Rombudo Barulhento Audaz Bonito Estudioso Infinito Trançado Atrevido Valente Musculoso
    Descarado Ventoso Breve Luminoso Genial Vivaz Eriçado Quebradiço Largo Partido
    Bronze Pensativo Brusco Borbulhante Flutuante Parrudo Abrasador Peludo Calmo Sincero
    Sagaz Cuidadoso Tranquilo Descuidado Atencioso Casual Cauteloso Altaneiro Celestial Certo
    Casto Tagarela Maroto Alegre Risonho Chefe Gelado Cavalheiro Escolhido Crônico
    Circulante Cívico Claro Esperto Embuçado Nublado Desastrado Costeiro Frio Colossal
    Gracioso Cômico Comum Completo Sereno Contrário Fresco Cobre Cordial Cósmico
    Cortês Encoberto Aconchegante Manhoso Ranzinza Rangente Criativo Rastejante Carmesim Crocante
    Entortado Coroado Enigmático Cristal Culto Matreiro Curioso Crespo Maldito Seco
    Fofo Mimoso Úmido Dançante Janota Ousado Escuro Adorado Arrojado Impávido
    Atordoado Ofuscante Letal Imortal Decente Profundo Destro Desafiador Delicado Recatado
    Denso Desértico Tortuoso Dedicado Devoto Orvalhado Diferente Tênue Diligente Nefasto
    Discreto Longínquo Divino Tonto Obstinado Condenado Duplo Carrancudo Abatido Pardo
    Dramático Pavoroso Temido Sonhador Lúgubre Derivante Sonolento Ressecado Fosco Crepuscular
    Poeirento Cumpridor Dinâmico Entusiasta Precoce Sério Terroso Oriental Fácil Ébano
    Excêntrico Arrepiante Ancião Esmeralda Elegante Eufórico Sobrenatural Elite Esquivo Élfico
    Eminente Vazio Encantado Interminável Épico Igual Andante Eterno Etéreo Parelho
    Malvado Exato Exaltado Exilado Experiente Extremo Fabuloso Desbotado Fraco Justo
    Fiel Caído Afamado Famoso Chique Remoto Fatídico Destemido Temível Brigão
    Feral Fervoroso Festivo Feérico Volúvel Diabólico Feroz Ígneo Final Fino
    Firme Primeiro Atlético Chamejante Vistoso Veloz Frívolo Floral Felpudo Voador
    Focado Carinhoso Tolo Esquecido Formal Desamparado Direto Raposino Frágil Honesto
    Frenético Sardento Livre Novo Amigável Gélido Brincalhão Geado Congelado Frugal
    Cheio Engraçado Furioso Peludinho Furtivo Exigente Futuro Galante Esquálido Generoso
    Afável Gentil Genuíno Macabro Fantasmal Gigante Zonzo Talentoso Dourado Contente
    Vítreo Reluzente Loquaz Global Sombrio Glorioso Lustroso Brilhante Tristonho Áureo
    Bom Garboso Amável Grandioso Grato Grave Gris Grande Ganancioso Verde
    Severo Aguerrido Grogue Áspero Resmungão Reservado Cândido Borrascoso Extenuado Consagrado
    Formoso Habilidoso Feliz Resistente Inofensivo Duro Apressado Altivo Assombrado Nebuloso
    Decapitado Saudável Caloroso Celeste Pesado Imprudente Prestativo Heroico Oculto Alto
    Santo Caseiro Íntegro Honrado Encapuzado Esperançoso Bicorne Hostil Quente Uivante
    Enorme Humilde Zunidor Faminto Caçado Calado Rouco Glacial Ideal Ocioso
    Ilustre Imorredouro Travesso Inato Infame Infernal Infindo Tingido Interior Inocente
    Inspirado Atento Intrépido Inventivo Invisível Férreo Marfim Jade Enfastiado Denteado
    Faceiro Ciumento Gracejador Folgazão Jocoso Exultante Jubiloso Correto Aguçado Bondoso
    Afim Régio Cavaleiresco Sabedor Conhecido Esguio Volumoso Último Tardio Ridente
    Pródigo Legal Foragido Preguiçoso Frondoso Magro Erudito Lendário Mortífero Flexível
    Pequeno Animado Vivente Elevado Só Solitário Desolador Longo Solto Senhoril
    Perdido Ruidoso Amoroso Modesto Leal Lúcido Sortudo Luminoso Lunar Espreitador
    Mágico Magnético Majestoso Marmóreo Marcado Maravilhoso Mascarado Maciço Magistral Incomparável
    Manso Suave Ameaçador Clemente Impiedoso Festeiro Poderoso Brando Militante Consciente
    Brumoso Móvel Zombeteiro Simples Fundido Instável Enluarado Moral Mórbido Mortal
    Musgoso Multicor Lamacento Abafado Turvo Musical Absorto Místico Mítico Ingênuo
    Anônimo Estreito Náutico Próximo Asseado Nervoso Abismal Inédito Simpático Jeitoso
    Ligeiro Nobre Noturno Estrondoso Nômade Normal Nortista Enxerido Notável Notório
    Original Maluco Carvalho Obediente Oblíquo Obscuro Ímpar Velho Ancestral Agourento
    Único Ônix Opala Aberto Ótimo Opulento Ordeiro Ordinário Ornado Pária
    Exterior Proscrito Desbocado Pintado Pálido Papel Paciente Pacífico Perolado Inigualável
    Meditativo Apimentado Sapeca Miúdo Fantasma Pio Plácido Singelo Brincalhão Agradável
    Satisfeito Brioso Poético Equilibrado Polar Educado Ponderoso Potente Precioso Preciso
    Lindo Espinhoso Primordial Primoroso Prístino Privado Estimado Prodigioso Profundo Pontual
    Próprio Profético Orgulhoso Prudente Puro Púrpura Perplexo Pitoresco Rápido Quieto
    Peculiar Quixotesco Resplendente Maltrapilho Raivoso Célere Raro Precipitado Corvo Voraz
    Cru Pronto Real Rebelde Temerário Refinado Régio Confiável Implacável Afastado
    Renomado Resoluto Inquieto Reticente Rico Rígido Maduro Nascente Vagante Rugidor
    Robusto Velhaco Rosado Rude Redondo Arruaceiro Reinante Corado Escarpado Rúnico
    Rural Ruivo Rústico Enferrujado Cruel Sagrado Triste Sábio Santificado Salgado
    Arenoso São Safira Respondão Acetinado Selvagem Perspicaz Escarlate Cicatrizado Disperso
    Cênico Secreto Sossegado Seleto Sereno Solene Sombreado Suspeito Desgrenhado Afiado
    Íngreme Cintilante Curto Sutil Tímido Silencioso Sedoso Bobo Prateado Simplório
    Sincero Solteiro Sinistro Hábil Esbelto Insone Dorminhoco Delgado Escorregadio Magrelo
    Lento Ladino Pequenino Inteligente Sorridente Fumacento Liso Presunçoso Vivaz Sorrateiro
    Nevado Abrigado Planador Sóbrio Social Macio Solar Exclusivo Grave Sólido
    Soturno Cantante Calmante Pesaroso Sulista Faiscante Escasso Especial Espectral Acelerado
    Picante Pontudo Espirituoso Esplêndido Assustador Impecável Malhado Lépido Lesto Estável
    Sisudo Inabalável Estelar Estrelado Assustado Imponente Constante Estabilizado Camuflado Acerado
    Rigoroso Imóvel Estoico Fleumático Pétreo Tempestuoso Corpulento Reto Estranho Extraviado
    Estrito Marcante Forte Teimoso Reforçado Polido Tenuíssimo Repentino Emburrado Ensolarado
    Ensolarado Super Soberbo Maleável Supremo Seguro Rabugento Airoso Doce Presto
    Silvestre Tácito Diplomático Dotado Falante Altíssimo Domado Emaranhado Demorado Embaçado
    Retesado Fulvo Turquesa Choroso Temperado Tenaz Terno Tenso Terrível Irritadiço
    Agradecido Sedento Espinhoso Minucioso Pensador Econômico Trovejante Arrumado Atemporal Oportuno
    Temeroso Minúsculo Incansável Titânico Tórrido Durão Elevadíssimo Trágico Tranquilo Trêmulo
    Traiçoeiro Aparado Triunfante Verdadeiro Confiado Crédulo Fidedigno Veraz Crepúsculo Gêmeo
    Retorcido Definitivo Desarmado Invicto Nascituro Desatado Intacto Insólito Destemeroso Imperecível
    Irrequieto Singular Unido Desconhecido Indócil Oculto Incógnito Indomado Incomum Otimista
    Aprumado Urbano Urgentíssimo Útil Total Andarilho Vaidoso Valoroso Vasto Velado
    Aveludado Vingativo Verdejante Versado Vibrante Vitorioso Vigilante Violeta Virtuoso Vívido
    Vocal Volátil Glutão Vagueante Morno Precavido Vigia Ceroso Caprichoso Cansado
    Casado Esquisito Bem-vindo Ocidental Fantasioso Sussurrante Inteiro Perverso Amplíssimo Bravio
    Ardiloso Ventoso Alado Vencedor Invernal Sensato Saudoso Espirituoso Mago Prodígio
    Madeira Mateiro Mundano Digno Ferido Irado Irônico Hospitaleiro Ansioso Dócil
    Jovem Juvenil Amalucado Zeloso Picantinho
  `,
  halves: [
    'Cinza Osso Aurora Ocaso Brasa Geada Espectro Ouro Ferro Lua Noite Carvalho Runa Céu Estrela Aço Trovão Sol Espinho Lobo',
    `
      Berço Laço Casta Manto Jura Farrapo Rastro Beijo Toque Marca
      Olho Mão Coração Pé Voz Asa Garra Presa Juba Coroa
      Capa Máscara Véu Lâmina Luz Cicatriz Graça Praga Forja Talha
      Trama Chamado Eleito Saber Sábio
    `,
  ],
  // Swaps its arguments, so the describing word comes last: for 'Charmoso' and 'Ivan' it returns
  // 'Ivan Charmoso', and for 'Lobo' and 'Garra' it returns 'Garra Lobo'. Without the swap the
  // result would follow English order, which sounds wrong for most of these adjectives. The
  // function adds exactly one space and does no trimming, so both arguments must be single words
  // that are not empty; an empty one would leave a space at the start or end of the name. When
  // adding words to the lists, check that they read well in this order.
  join: (first, second) => second + ' ' + first,
});
