import { gearNames } from '@/i18n-shared/generated-names';

export const gear = gearNames({
  1: [
    'Sabia Începătorului, Iatagan de Fier Pur, Sabie de Fier Fin, Toiagul Pribeagului, Toiag Radiant, Toiag de Luptă, Toiag de Cristal, Toiag de Mana',
    'Sabie de Război Runică, Sabia de Război a Gărzii, Sabie de Război din Obsidian, Ciocan de Război Magic, Ciocanul de Război al Speranței, Toporul de Război al Luminii Negre, Toporul de Război al Luminii Sfinte, Sabia Lungă a Spiritului, Sabia Lungă a Gloriei, Sabia Lungă a Luminii Violete, Sabia Lungă a Abisului',
  ],
  2: [
    'Inelul Începătorului, Inel de Cupru Pur, Inel Fin, Inel Aurit, Inel magic, Inel cu Safir, Inel din Jad de Mana, Inel Vrăjit',
    'Inel Runic, Inelul Gărzii, Inel din Obsidian, Inel magic, Inelul Speranței, Inelul Luminii Negre, Inelul Luminii Sfinte, Inelul Spiritului, Inelul Gloriei, Inelul Luminii Violete, Inelul Abisului',
  ],
  3: [
    'Casca Începătorului, Cască de Fier Pur, Cască Fină, Casca Duelistului, Casca Liderului, Casca Cercetașului, Cască magică, Cască Vrăjită',
    'Cască Runică, Casca Gărzii, Cască din Obsidian, Cască magică, Casca Speranței, Casca Luminii Negre, Casca Luminii Sfinte, Casca Spiritului, Casca Gloriei, Casca Luminii Violete, Casca Abisului',
  ],
  4: [
    'Armura Începătorului, Armură de Fier Pur, Armură Fină, Armura Duelistului, Armura Liderului, Armura Cercetașului, Armură Fermecată, Armură Vrăjită',
    'Armură Runică, Armura Gărzii, Armură din Obsidian, Armură Magică, Armura Speranței, Armura Luminii Negre, Armura Luminii Sfinte, Armura Spiritului, Armura Gloriei, Armura Luminii Violete, Armura Abisului',
  ],
  11: [
    'Cureaua Începătorului, Curea de Piele Brută, Curea Întărită, Curea de Fier, Curea de Argint, Curea de Aur, Brâu de Smarald, Curea de Soldat',
    'Curea Runică, Cureaua Gărzii, Curea din Obsidian, Curea Magică, Cureaua Speranței, Cureaua Luminii Negre, Cureaua Luminii Sfinte, Cureaua Spiritului, Cureaua Gloriei, Cureaua Luminii Violete, Cureaua Abisului',
  ],
  12: [
    'Încălțări de Piele Uzate, Cizme de Piele Brută, Cizme de Marș, Cizme de Fier, Cizme din Piele Ușoară, Cizme de Argint, Cizme de Aur, Ghetele Cercetașului',
    'Cizme Runice, Cizmele Gărzii, Cizme din Obsidian, Cizme Magice, Cizmele Speranței, Cizmele Luminii Negre, Cizmele Luminii Sfinte, Cizmele Spiritului, Cizmele Gloriei, Cizmele Luminii Violete, Cizmele Abisului',
  ],
  13: [
    'Pelerină de Iută, Pelerină de Vânt, Pelerină de Piele Groasă, Mantia Cercetașului, Mantie de Mătase, Mantie Nobilă, Mantia Umbrei, Mantie de Luptă',
    'Mantie Runică, Mantia Gărzii, Mantie din Obsidian, Mantie Magică, Mantia Speranței, Mantia Luminii Negre, Mantia Luminii Sfinte, Mantia Spiritului, Mantia Gloriei, Mantia Luminii Violete, Mantia Abisului',
  ],
  14: [
    'Brățări de In, Brățări Brute, Brățări Întărite, Brățări de Fier, Brățări de Bronz, Brățări de Argint, Brățări de Aur, Brățări de Campanie',
    'Brățări Runice, Brățările Gărzii, Brățări din Obsidian, Brățări Magice, Brățările Speranței, Brățările Luminii Negre, Brățările Luminii Sfinte, Brățările Spiritului, Brățările Gloriei, Brățările Luminii Violete, Brățările Abisului',
  ],
  15: [
    'Mănușile Începătorului, Mănuși de Piele, Mănușile Vânătorului, Mănuși de Oțel, Mănușile Luptătorului, Mănuși de Argint, Mănuși de Aur, Mănuși de Elită',
    'Mănuși Runice, Mănușile Gărzii, Mănuși din Obsidian, Mănuși Magice, Mănușile Speranței, Mănușile Luminii Negre, Mănușile Luminii Sfinte, Mănușile Spiritului, Mănușile Gloriei, Mănușile Luminii Violete, Mănușile Abisului',
  ],
  16: [
    'Scut de Lemn Uzat, Scut Rotund de Lemn, Scut Întărit, Scut de Fier, Scut Mare de Bronz, Scut de Argint, Scut de Aur, Scut cu Țepi',
    'Scut Runic, Scutul Gărzii, Scut din Obsidian, Scut Magic, Scutul Speranței, Scutul Luminii Negre, Scutul Luminii Sfinte, Scutul Spiritului, Scutul Gloriei, Scutul Luminii Violete, Scutul Abisului',
  ],
});
