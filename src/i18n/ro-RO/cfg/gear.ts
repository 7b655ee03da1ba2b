/*
 * Romanian names of equipment, packed as comma-separated lists instead of one entry per item. Each
 * numeric key holds two strings for one kind of gear, and gearNames receives the whole table to
 * build the names from. A name is identified only by its key, its string and its place in that
 * string, so order carries the meaning that ids carry in other tables.
 */
import { gearNames } from '@/i18n-shared/generated-names';

/**
 * Under each key the first string has 8 names and the second 11, which makes 19. Adding, dropping
 * or swapping one name moves the others to a different place, and a comma inside a name would read
 * as a split. The second string follows the same theme order under each key: the fifth name is the
 * one "of hope", as in Inelul speranței under 2, Casca speranței under 3 and Ciocanul de război al
 * speranței under 1. Under key 1 the weapon type changes along the list, so its themes, not its
 * nouns, line up with the other keys. The keys jump from 4 to 11.
 */
export const gear = gearNames({
  1: [
    'Sabie de începător, Iatagan de fier pur, Sabie de fier fin, Toiagul pribeagului, Toiag radiant, Toiag de luptă, Toiag de cristal, Toiag de mana',
    'Sabie de război runică, Sabia de război a gărzii, Sabie de război din obsidian, Ciocan de război magic, Ciocanul de război al speranței, Toporul de război al luminii negre, Toporul de război al luminii sfinte, Sabia lungă a spiritului, Sabia lungă a gloriei, Sabia lungă a luminii violete, Sabia lungă a abisului',
  ],
  2: [
    'Inel de începător, Inel de cupru pur, Inel fin, Inel aurit, Inel fermecat, Inel cu safir, Inel din jad de mana, Inel vrăjit',
    'Inel runic, Inelul gărzii, Inel din obsidian, Inel magic, Inelul speranței, Inelul luminii negre, Inelul luminii sfinte, Inelul spiritului, Inelul gloriei, Inelul luminii violete, Inelul abisului',
  ],
  3: [
    'Cască de începător, Cască de fier pur, Cască fină, Casca duelistului, Casca liderului, Casca cercetașului, Cască fermecată, Cască vrăjită',
    'Cască runică, Casca gărzii, Cască din obsidian, Cască magică, Casca speranței, Casca luminii negre, Casca luminii sfinte, Casca spiritului, Casca gloriei, Casca luminii violete, Casca abisului',
  ],
  4: [
    'Armură de începător, Armură de fier pur, Armură fină, Armura duelistului, Armura liderului, Armura cercetașului, Armură fermecată, Armură vrăjită',
    'Armură runică, Armura gărzii, Armură din obsidian, Armură magică, Armura speranței, Armura luminii negre, Armura luminii sfinte, Armura spiritului, Armura gloriei, Armura luminii violete, Armura abisului',
  ],
  11: [
    'Curea de începător, Curea de piele brută, Curea întărită, Curea de fier, Curea de argint, Curea de aur, Brâu de smarald, Curea de soldat',
    'Curea runică, Cureaua gărzii, Curea din obsidian, Curea magică, Cureaua speranței, Cureaua luminii negre, Cureaua luminii sfinte, Cureaua spiritului, Cureaua gloriei, Cureaua luminii violete, Cureaua abisului',
  ],
  12: [
    'Încălțări de piele uzate, Cizme de piele brută, Cizme de marș, Cizme de fier, Cizme din piele ușoară, Cizme de argint, Cizme de aur, Ghetele cercetașului',
    'Cizme runice, Cizmele gărzii, Cizme din obsidian, Cizme magice, Cizmele speranței, Cizmele luminii negre, Cizmele luminii sfinte, Cizmele spiritului, Cizmele gloriei, Cizmele luminii violete, Cizmele abisului',
  ],
  13: [
    'Pelerină de iută, Pelerină de vânt, Pelerină de piele groasă, Mantia cercetașului, Mantie de mătase, Mantie nobilă, Mantia umbrei, Mantie de luptă',
    'Mantie runică, Mantia gărzii, Mantie din obsidian, Mantie magică, Mantia speranței, Mantia luminii negre, Mantia luminii sfinte, Mantia spiritului, Mantia gloriei, Mantia luminii violete, Mantia abisului',
  ],
  14: [
    'Brățări de in, Brățări brute, Brățări întărite, Brățări de fier, Brățări de bronz, Brățări de argint, Brățări de aur, Brățări de campanie',
    'Brățări runice, Brățările gărzii, Brățări din obsidian, Brățări magice, Brățările speranței, Brățările luminii negre, Brățările luminii sfinte, Brățările spiritului, Brățările gloriei, Brățările luminii violete, Brățările abisului',
  ],
  15: [
    'Mănuși de începător, Mănuși de piele, Mănușile vânătorului, Mănuși de oțel, Mănușile luptătorului, Mănuși de argint, Mănuși de aur, Mănuși de elită',
    'Mănuși runice, Mănușile gărzii, Mănuși din obsidian, Mănuși magice, Mănușile speranței, Mănușile luminii negre, Mănușile luminii sfinte, Mănușile spiritului, Mănușile gloriei, Mănușile luminii violete, Mănușile abisului',
  ],
  16: [
    'Scut de lemn uzat, Scut rotund de lemn, Scut întărit, Scut de fier, Scut mare de bronz, Scut de argint, Scut de aur, Scut cu țepi',
    'Scut runic, Scutul gărzii, Scut din obsidian, Scut magic, Scutul speranței, Scutul luminii negre, Scutul luminii sfinte, Scutul spiritului, Scutul gloriei, Scutul luminii violete, Scutul abisului',
  ],
});
