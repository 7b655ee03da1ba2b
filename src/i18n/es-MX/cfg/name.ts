/*
 * Supplies the Spanish word lists from which player names can be put together, along with the rule
 * for joining two parts. There are personal names, a long list of descriptive words, and two lists
 * of nouns meant to be paired. All lists are plain text with words divided by whitespace, which
 * keeps hundreds of entries readable. playerNames receives the lists and the join function
 * together, so the word order of this language is decided here and not in the shared helper.
 */
import { playerNames } from '@/i18n-shared/player-names';

/**
 * Whitespace is the only separator, so each entry must be a single word; a two-word name would
 * read as two entries. The multi-line strings also contain their line breaks and indentation,
 * which count as whitespace and not as part of a word. The lists are not sets: 'Catalina' occurs
 * four times and 'Nicolás' three times among the names. Where words are chosen by position,
 * removing a repeat or inserting a word moves all those after it. The two halves hold 20 and 35
 * words, giving at most 20 x 35 = 700 different pairs.
 */
export const name = playerNames({
  names: `
    Iván Mila Natasha Karina Kira Sasha Anya Larry Tamara Luka
    Ryan Nikita Máximo Felipe Selina Dia Nicolás Natalia Tatiana Zoya
    Milena Darwin Juliana Tania Nadia Margarita Catalina Sonia Anisha Daryl
    Katia Violeta Marlon Jaime Fidel Anya Mijaíl Dio Jack Cloe
    Nicolás Lucas Ella Megan Kayla Landon Zoe Allie Catalina Kelly
    Catalina Nicole Rebeca Katie Maya Alexa Timoteo Ariana Seth Alejandro
    Angelina Melanie Leonor Mía María Damián Melisa Georgia Catalina Febe
    Jorge Esteban Nicolás Quinn Gage Kate Teodoro
  `,
  prefixes: `
    Encantador Limpio Importante Querido Posterior Perfecto Atareado Ocupado Importante Cálido
    Indeterminado Calificado Adepto Errante Añejo Ágil Etéreo Alerta Vivo Distante
    Ámbar Amplio Divertido Antiguo Enojado Apto Arcano Ardiente Árido Armado
    Ingenioso Ceniciento Astral Astuto Austero Ávido Despierto Consciente Asombrado Azur
    Funesto Apacible Espinoso Tímido Básico Maltrecho Radiante Barbudo Vencido Hechicero
    Benigno Doblado Berserker Amargo Llameante Desolado Bendito Jovial Azul Franco
    Romo Bullicioso Audaz Lindo Estudioso Ilimitado Trenzado Descarado Valiente Fornido
    Atrevido Ventoso Breve Luminoso Genial Enérgico Erizado Frágil Ancho Roto
    Bronce Pensativo Brusco Burbujeante Flotante Robusto Quemante Frondoso Calmado Sincero
    Sagaz Cuidadoso Despreocupado Descuidado Atento Informal Cauteloso Altanero Celestial Seguro
    Casto Parlanchín Pícaro Alegre Risueño Jefe Helado Caballeroso Elegido Crónico
    Circundante Cívico Claro Listo Embozado Nublado Torpe Costero Frío Colosal
    Agraciado Cómico Común Completo Sereno Contrario Fresco Cobrizo Cordial Cósmico
    Cortés Encubierto Acogedor Mañoso Gruñón Rechinante Creativo Reptante Carmesí Crujiente
    Torcido Coronado Críptico Cristal Culto Taimado Curioso Rizado Maldito Seco
    Tierno Delicado Húmedo Danzante Elegante Osado Oscuro Adorado Intrépido Impávido
    Aturdido Deslumbrante Letal Inmortal Decente Profundo Diestro Desafiante Fino Recatado
    Denso Desértico Tortuoso Devoto Piadoso Rociado Diferente Tenue Diligente Nefasto
    Discreto Lejano Divino Mareado Tenaz Condenado Doble Adusto Abatido Gris
    Dramático Espantoso Temido Soñador Lúgubre Errabundo Somnoliento Árido Apagado Crepuscular
    Polvoriento Cumplidor Dinámico Entusiasta Temprano Serio Terroso Oriental Fácil Ébano
    Excéntrico Inquietante Mayor Esmeralda Distinguido Eufórico Sobrenatural Élite Esquivo Élfico
    Eminente Vacío Encantado Interminable Épico Igual Andante Eterno Vaporoso Parejo
    Malvado Exacto Exaltado Exiliado Experto Extremo Fabuloso Desteñido Débil Justo
    Fiel Caído Afamado Famoso Elegante Remoto Fatídico Temerario Temible Brioso
    Feral Ferviente Festivo Feérico Voluble Diabólico Feroz Fogoso Final Fino
    Firme Primero Atlético Flamígero Vistoso Veloz Frívolo Floral Esponjoso Volador
    Concentrado Cariñoso Tonto Olvidado Formal Desamparado Directo Zorruno Frágil Franco
    Frenético Pecoso Libre Fresco Amistoso Gélido Juguetón Escarchado Congelado Frugal
    Pleno Gracioso Furioso Peludo Furtivo Quisquilloso Futuro Galante Demacrado Generoso
    Afable Gentil Genuino Macabro Fantasmal Gigante Atolondrado Talentoso Dorado Contento
    Vítreo Reluciente Locuaz Global Sombrío Glorioso Lustroso Resplandeciente Mustio Áureo
    Bueno Garboso Cortés Grandioso Agradecido Grave Gris Grande Codicioso Verde
    Torvo Aguerrido Adormilado Áspero Cascarrabias Reservado Cándido Borrascoso Ojeroso Consagrado
    Apuesto Mañoso Feliz Recio Inofensivo Severo Apresurado Altivo Embrujado Neblinoso
    Decapitado Sano Cordial Celestial Pesado Imprudente Servicial Heroico Oculto Alto
    Sagrado Hogareño Honesto Honorable Encapuchado Esperanzado Cornudo Hostil Candente Aullante
    Enorme Humilde Zumbante Hambriento Perseguido Callado Ronco Glacial Ideal Ocioso
    Ilustre Inmortal Travieso Innato Infame Infernal Infinito Entintado Interior Inocente
    Inspirado Resuelto Intrépido Inventivo Invisible Férreo Marfil Jade Hastiado Dentado
    Garboso Celoso Bromista Jocoso Jovial Gozoso Jubiloso Justo Agudo Amable
    Afín Regio Caballeresco Sabedor Conocido Larguirucho Grande Último Tardío Reidor
    Espléndido Legal Forajido Perezoso Frondoso Magro Erudito Legendario Letal Flexible
    Pequeño Vivaz Viviente Elevado Solo Solitario Desolado Largo Suelto Señorial
    Perdido Ruidoso Amoroso Modesto Leal Lúcido Afortunado Luminoso Lunar Acechante
    Mágico Magnético Majestuoso Marmóreo Marcado Maravilloso Enmascarado Macizo Magistral Incomparable
    Manso Suave Amenazante Misericordioso Despiadado Alegre Poderoso Templado Militante Consciente
    Brumoso Móvil Burlón Modesto Fundido Temperamental Lunado Moral Mórbido Mortal
    Musgoso Abigarrado Lodoso Sordo Turbio Musical Absorto Místico Mítico Ingenuo
    Anónimo Estrecho Náutico Cercano Pulcro Nervioso Abismal Nuevo Simpático Ingenioso
    Ágil Noble Nocturno Ruidoso Nómada Normal Norteño Entrometido Notable Renombrado
    Novedoso Chiflado Roble Obediente Oblicuo Oscuro Impar Viejo Antaño Ominoso
    Único Ónix Ópalo Abierto Óptimo Opulento Ordenado Ordinario Ornamentado Paria
    Exterior Proscrito Franco Pintado Pálido Papel Paciente Pacífico Perlado Inigualable
    Meditabundo Picante Vivaracho Menudo Fantasma Pío Plácido Sencillo Juguetón Agradable
    Complacido Valeroso Poético Sereno Polar Educado Pesado Potente Precioso Preciso
    Bonito Espinoso Primigenio Supremo Prístino Privado Preciado Prodigioso Profundo Puntual
    Correcto Profético Orgulloso Prudente Puro Púrpura Perplejo Pintoresco Rápido Quieto
    Peculiar Quijotesco Radiante Andrajoso Rabioso Raudo Raro Precipitado Cuervo Voraz
    Crudo Listo Real Rebelde Temerario Refinado Regio Confiable Implacable Remoto
    Renombrado Resuelto Inquieto Reticente Rico Rígido Maduro Naciente Vagabundo Rugiente
    Robusto Pillo Rosado Rudo Redondo Escandaloso Real Rubicundo Escarpado Rúnico
    Rural Rojizo Rústico Oxidado Cruel Sacro Triste Sabio Santo Salado
    Arenoso Cuerdo Zafiro Respondón Satinado Salvaje Sagaz Escarlata Cicatrizado Disperso
    Panorámico Secreto Sosegado Selecto Sereno Serio Umbrío Sospechoso Greñudo Afilado
    Escarpado Brillante Corto Perspicaz Tímido Silencioso Sedoso Bobo Plateado Simple
    Sincero Soltero Siniestro Hábil Estilizado Insomne Soñoliento Esbelto Resbaloso Delgado
    Lento Ladino Chico Inteligente Sonriente Humeante Liso Ufano Chispeante Escurridizo
    Nevado Abrigado Planeador Sobrio Social Suave Solar Único Solemne Sólido
    Sombrío Cantor Calmante Afligido Sureño Chispeante Escaso Especial Espectral Veloz
    Picoso Puntiagudo Animoso Espléndido Espeluznante Impecable Moteado Vivaz Lozano Estable
    Formal Incondicional Estelar Estrellado Sobresaltado Señorial Constante Firme Sigiloso Acerado
    Severo Inmóvil Estoico Flemático Pétreo Tormentoso Corpulento Recto Extraño Extraviado
    Estricto Impactante Fuerte Terco Resistente Refinado Sutil Repentino Huraño Asoleado
    Soleado Súper Soberbio Flexible Supremo Seguro Hosco Esbelto Dulce Presto
    Silvestre Tácito Diplomático Talentoso Hablador Alto Domado Enredado Tardío Deslucido
    Tenso Leonado Turquesa Lloroso Templado Tenaz Tierno Tirante Terrible Irritable
    Agradecido Sediento Espinudo Minucioso Considerado Ahorrativo Atronador Ordenado Atemporal Oportuno
    Temeroso Diminuto Incansable Titánico Tórrido Duro Imponente Trágico Tranquilo Tembloroso
    Tramposo Arreglado Triunfante Verdadero Confiable Confiado Fiable Veraz Crepuscular Gemelo
    Retorcido Definitivo Desarmado Invicto Nonato Desatado Intacto Insólito Impertérrito Imperecedero
    Inquieto Único Unido Desconocido Indócil Invisible Anónimo Indómito Inusual Optimista
    Íntegro Urbano Urgente Útil Total Vagabundo Vanidoso Valiente Vasto Velado
    Aterciopelado Vengativo Verdeante Versado Vibrante Victorioso Vigilante Violeta Virtuoso Vívido
    Vocal Volátil Voraz Errante Cálido Precavido Avizor Ceroso Caprichoso Cansado
    Casado Extraño Bienvenido Occidental Fantasioso Susurrante Entero Perverso Ancho Salvaje
    Astuto Ventoso Alado Ganador Invernal Sabio Nostálgico Ocurrente Mago Prodigioso
    Maderero Boscoso Mundano Digno Herido Iracundo Irónico Hospitalario Anhelante Dócil
    Joven Juvenil Alocado Celoso Chispeante
  `,
  halves: [
    'Ceniza Hueso Alba Ocaso Brasa Escarcha Espectro Oro Hierro Luna Noche Roble Runa Cielo Estrella Acero Tormenta Sol Espina Lobo',
    `
      Cuna Lazo Casta Manto Jura Jirón Huella Beso Roce Marca
      Ojo Mano Corazón Pie Voz Ala Garra Colmillo Melena Corona
      Capa Máscara Velo Hoja Luz Cicatriz Gracia Maldición Forja Talla
      Trama Llamado Elegido Saber Sabio
    `,
  ],
  // Swaps the parts, because Spanish usually puts the main noun before the word that qualifies it.
  // With first 'Lobo' and second 'Garra' the result is 'Garra Lobo', and with 'Valiente' and
  // 'Iván' it is 'Iván Valiente'. Returning the parts in argument order would give the English
  // arrangement instead. The space is added unconditionally and nothing is trimmed or changed in
  // case, so both parts should arrive as clean, non-empty words. The result is one character
  // longer than the two parts combined, which counts against any limit on name length.
  join: (first, second) => second + ' ' + first,
});
