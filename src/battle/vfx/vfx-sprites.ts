/*
 * Describes the sprites of the battle: how long they play, how large they are, where they sit on a
 * card and which sheet holds their frames. `ROWS` stores this in short tuples under the member
 * names of `VfxType`, and `VfxSpriteConfig` turns a row into a complete `VfxSprite`. Unless a row
 * names a sheet, `classOf` derives the sheet's key from the member name. Renaming a member
 * therefore also changes which sheet is looked up, and a key without a sheet makes the config
 * throw.
 */
import { ConfigTable } from '@/core/config-table';
import { enumValues } from '@/proto-enums/members';
import { VFX_SHEETS, type VfxSheet } from '../vfx-sheets';
import { VfxType } from './vfx-type';

/** The place of a sprite on a fighter's card. `x` and `y` are in px for a card that is 80 px wide. */
interface Placement {
  /** Places the sprite at the lower edge of the card instead of the center. */
  bottom?: true;
  /**
   * Rotates the sprite by this angle, in degrees. Projectiles are an exception: for them, it is the direction in which
   * they point in the image file (0 is right, 90 is down).
   */
  rotate?: number;
  /**
   * Stays undefined in the finished sprite if the row leaves it out, because `createConfig` adds
   * no defaults. Code that reads a placement has to supply them.
   */
  x?: number;
  y?: number;
  /** Uses the sheet of another sprite, usually with a `filter` that changes its colors. */
  sheet?: string;
  /**
   * A CSS filter that `VfxSheetView` sets on the sprite's own window, so other sprites with the
   * same sheet keep their colors. Its functions apply from left to right.
   */
  filter?: string;
}

/**
 * A row of `ROWS` together with its sheet. The inherited `sheet` is only the key used for the
 * lookup; components draw from `spriteSheet`.
 */
export interface VfxSprite extends Readonly<Placement> {
  type: VfxType;
  /** In ms. -1 repeats the animation until the sprite is removed. */
  duration: number;
  /** In px. For projectiles and beams, this is their length. */
  width: number;
  /**
   * `VfxSheetView` doesn't use this size. It draws frames at the size given by the sheet, and the
   * component around it applies the scale.
   */
  height: number;
  spriteSheet: VfxSheet;
}

/**
 * The record type demands a row for each member of `VfxType`, so a new member doesn't compile
 * until it has one. The `sheet` strings have no such check: a misspelled one only shows when the
 * sprite's config is created. Duration and size belong to the row, even with a borrowed sheet:
 * `rayIce3` plays its sheet in 208 ms, while `rayGold2` plays the same one in 400 ms. A duration
 * of -1 suits sprites that fly, because `VfxFlight` ends them by its own timing, but `VfxPrefab`
 * disposes of such a sprite as soon as it mounts.
 */
const ROWS: Readonly<
  Record<
    keyof typeof VfxType,
    readonly [duration: number, width: number, height: number, placement?: Placement]
  >
> = {
  buffBleed: [-1, 41, 122],
  buffBurn: [-1, 239, 213],
  buffCritMark: [-1, 88, 88],
  buffDispel: [-1, 223, 236],
  buffEagleMark: [-1, 52, 54],
  buffFrozen: [-1, 283, 252],
  buffLanternMark: [-1, 107, 127],
  buffPoison: [-1, 65, 115],
  buffReflectShield: [-1, 234, 205],
  buffResistShield: [-1, 206, 213],
  buffResistShield2: [-1, 112, 156],
  buffRoundMark: [-1, 29, 34],
  buffSeed: [-1, 128, 128],
  buffShadowCurse: [-1, 74, 86],
  buffShield: [-1, 180, 379],
  buffShield2: [-1, 180, 139],
  buffSilence: [-1, 57, 43],
  buffStun: [-1, 131, 89],
  buffTrollMark: [-1, 100, 150],
  buffTwine: [-1, 189, 233],
  hitFire1: [541, 328, 300],
  hitFire2: [791, 170, 159, { x: 10 }],
  hitFire3: [583, 185, 200],
  hitFootGold1: [458, 320, 187, { bottom: true, y: 30 }],
  hitFootGold2: [875, 264, 178, { bottom: true, y: 30 }],
  hitFootGold3: [1125, 282, 189, { bottom: true, y: 20 }],
  hitFootGold4: [291, 232, 195, { bottom: true, y: 10 }],
  hitFootGold5: [
    666,
    200,
    157,
    { bottom: true, y: 50, sheet: 'hit-foot-green-6', filter: 'hue-rotate(290deg) saturate(200%)' },
  ],
  hitFootGold6: [
    416,
    280,
    227,
    { bottom: true, y: 50, sheet: 'hit-foot-green-2', filter: 'hue-rotate(290deg) saturate(120%)' },
  ],
  hitFootGreen1: [250, 297, 388, { bottom: true, y: 40 }],
  hitFootGreen2: [416, 280, 227, { bottom: true, x: -5, y: 60 }],
  hitFootGreen3: [416, 272, 190, { bottom: true, y: 10 }],
  hitFootGreen4: [583, 240, 280, { bottom: true, y: 40 }],
  hitFootGreen6: [666, 200, 157, { bottom: true, y: 50 }],
  hitFootGreen7: [625, 200, 199, { bottom: true, y: 50 }],
  hitFootIce1: [
    333,
    280,
    174,
    { bottom: true, y: 20, sheet: 'hit-foot-purple-3', filter: 'hue-rotate(320deg) saturate(90%)' },
  ],
  hitFootIce2: [750, 280, 318, { bottom: true, y: 40 }],
  hitFootIce3: [541, 202, 195, { bottom: true, y: 30 }],
  hitFootPurple1: [458, 260, 208, { bottom: true, y: 20 }],
  hitFootPurple2: [
    1125,
    282,
    189,
    { bottom: true, y: 20, sheet: 'hit-foot-gold-3', filter: 'hue-rotate(240deg) saturate(300%)' },
  ],
  hitFootPurple3: [333, 280, 174, { bottom: true, y: 20 }],
  hitFootPurple4: [
    666,
    200,
    157,
    { bottom: true, y: 50, sheet: 'hit-foot-green-6', filter: 'hue-rotate(160deg) saturate(200%)' },
  ],
  hitFootRed1: [500, 260, 209, { bottom: true }],
  hitFootRed2: [
    416,
    272,
    190,
    { bottom: true, y: 10, sheet: 'hit-foot-green-3', filter: 'hue-rotate(256deg) saturate(200%)' },
  ],
  hitFootThunder1: [
    458,
    320,
    187,
    {
      bottom: true,
      x: 10,
      y: 40,
      sheet: 'hit-foot-gold-1',
      filter: 'hue-rotate(180deg) saturate(200%) brightness(80%)',
    },
  ],
  hitGold1: [500, 250, 250],
  hitGold2: [625, 260, 260],
  hitGold3: [333, 211, 225],
  hitGold4: [333, 153, 153],
  hitGold5: [625, 238, 260],
  hitGreen1: [375, 224, 183],
  hitGreen2: [750, 244, 234, { rotate: 90 }],
  hitGreen3: [541, 222, 224, { rotate: 90 }],
  hitGreen4: [791, 279, 267],
  hitIce1: [541, 209, 224],
  hitIce2: [416, 174, 194, { rotate: 90 }],
  hitIce3: [666, 163, 160],
  hitIce4: [708, 200, 241],
  hitIceFire1: [416, 260, 234, { rotate: 90 }],
  hitIceFire2: [416, 244, 243],
  hitIceFire3: [625, 231, 199],
  hitPurple1: [416, 260, 256],
  hitPurple2: [416, 260, 261],
  hitPurple3: [208, 198, 182],
  hitPurple4: [500, 191, 185],
  hitPurple5: [416, 289, 171],
  hitRed1: [375, 231, 220],
  hitRed2: [875, 175, 185],
  hitRed3: [833, 228, 195],
  hitRed4: [708, 260, 260],
  hitRed5: [416, 300, 300, { rotate: 90 }],
  hitThunder1: [
    458,
    260,
    208,
    { bottom: true, y: 20, sheet: 'hit-foot-purple-1', filter: 'hue-rotate(290deg)' },
  ],
  hitThunder2: [708, 196, 186],
  hitThunder3: [416, 289, 171, { sheet: 'hit-purple-5', filter: 'hue-rotate(290deg)' }],
  meleeFireEdge: [333, 262, 200, { x: -60 }],
  meleeFireStab: [666, 341, 165, { x: -80 }],
  meleeGoldCircleEdge: [291, 191, 200, { x: -60 }],
  meleeGoldEdge: [250, 258, 200, { x: -80, y: -20 }],
  meleeGoldStab: [541, 244, 200],
  meleeIceStab: [625, 406, 189, { x: -40 }],
  meleePurpleEdge: [
    250,
    336,
    260,
    { x: -70, y: -10, sheet: 'melee-gold-edge', filter: 'hue-rotate(240deg) saturate(300%)' },
  ],
  meleeRedStab: [208, 341, 162, { x: -80 }],
  meleeThunderEdge: [333, 262, 200, { x: -60, sheet: 'melee-fire-edge', filter: 'hue-rotate(180deg)' }],
  pillarFire1: [458, 280, 299, { bottom: true, y: 70 }],
  pillarFire2: [1166, 141, 166, { bottom: true, y: 10 }],
  pillarFire3: [291, 288, 301, { bottom: true, y: 40 }],
  pillarPurple1: [833, 264, 183, { bottom: true, x: -10 }],
  rayGold1: [250, 288, 98],
  rayGold2: [400, 300, 100, { sheet: 'ray-ice-3', filter: 'hue-rotate(180deg) saturate(80%)' }],
  rayGreen1: [750, 341, 152, { sheet: 'ray-thunder-1', filter: 'hue-rotate(260deg) brightness(200%)' }],
  rayGreen2: [300, 300, 63, { sheet: 'ray-ice-2', filter: 'hue-rotate(260deg)' }],
  rayGreen3: [400, 300, 100, { sheet: 'ray-ice-3', filter: 'hue-rotate(240deg)' }],
  rayIce1: [500, 341, 55],
  rayIce2: [208, 298, 83],
  rayIce3: [208, 300, 100],
  rayPurple1: [750, 341, 152, { sheet: 'ray-thunder-1', filter: 'hue-rotate(90deg)' }],
  rayPurple3: [333, 341, 117],
  rayRed1: [166, 299, 61],
  rayRed2: [291, 341, 129],
  rayThunder1: [750, 341, 152],
  rayThunder2: [375, 341, 126],
  rayThunder3: [166, 294, 29],
  rayThunder4: [291, 341, 129, { sheet: 'ray-red-2', filter: 'hue-rotate(200deg)' }],
  trailFire1: [458, 300, 300],
  trailFire2: [208, 301, 126],
  trailFire3: [208, 206, 181],
  trailGreen1: [208, 198, 109],
  trailGreen2: [208, 136, 58],
  trailGreen3: [250, 147, 64],
  trailIce1: [250, 154, 118],
  trailIce2: [250, 131, 79],
  trailIce3: [208, 261, 105],
  trailIce4: [208, 110, 63],
  trailIceFire1: [208, 196, 58],
  trailIceFire2: [291, 125, 64],
  trailPurple1: [250, 256, 92],
  trailPurple2: [250, 268, 147, { sheet: 'trail-red-2', filter: 'hue-rotate(280deg)' }],
  trailPurple3: [208, 250, 86],
  trailRed1: [250, 162, 103],
  trailRed2: [250, 268, 147],
  travelFireArrow: [-1, 277, 120],
  travelGoldArrow: [250, 191, 51],
  travelGoldAxe: [-1, 79, 71],
  travelGoldDagger: [291, 165, 51],
  travelGoldFist: [-1, 213, 80],
  travelGoldHeavySpear: [125, 280, 62],
  travelGoldHorn: [-1, 165, 120],
  travelGoldLight: [250, 256, 119],
  travelGoldOrb1: [-1, 117, 116],
  travelGoldSpear: [-1, 260, 61],
  travelGoldSpears: [-1, 220, 100],
  travelGoldSword: [-1, 240, 80],
  travelGreenArrow: [-1, 294, 120],
  travelGreenOrb1: [291, 110, 110],
  travelGreenSpear: [125, 269, 75],
  travelGreenSword: [-1, 239, 113],
  travelHammer: [-1, 102, 80],
  travelIceArrow: [-1, 211, 91],
  travelIceSpear: [250, 215, 115],
  travelPurpleOrb1: [500, 114, 141, { rotate: 90 }],
  travelPurpleOrb2: [208, 68, 68],
  travelPurpleOrb3: [-1, 200, 193],
  travelPurpleShield: [-1, 220, 120],
  travelPurpleSpear: [-1, 300, 100],
  travelRedOrb1: [-1, 180, 115],
  travelRedSpear: [-1, 256, 83],
  travelThunderDagger: [-1, 147, 69],
  travelThunderOrb1: [375, 99, 98],
  travelThunderOrb2: [291, 98, 98],
  travelThunderSpear: [-1, 129, 64],
};

/** Returns the class of a sprite: "hit-foot-gold-1" for "hitFootGold1", and "buff-anim-shield2" for "buffShield2". */
function classOf(name: string) {
  // Only capital letters are split off here, so `hitFootGold1` becomes `hit-foot-gold1`, with the
  // digit still attached.
  const words = name.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`);
  // Buffs keep the digit attached. For other names, `$&` puts the matched digit back after a
  // hyphen, so `hit-foot-gold1` becomes `hit-foot-gold-1`, while `travel-gold-axe` has no final
  // digit and stays as it is. The pattern takes a single digit: a name that ends in `Red12` would
  // end in `red1-2`.
  return words.startsWith('buff-') ? words.replace('buff-', 'buff-anim-') : words.replace(/\d$/, '-$&');
}

export class VfxSpriteConfig extends ConfigTable<VfxType, VfxSprite> {
  protected createKeys() {
    return [...enumValues(VfxType)];
  }

  protected createConfig(type: VfxType): VfxSprite {
    // A numeric enum also maps its values back to their names, and the rows are stored under these
    // names. This lookup would fail for a string enum, which has no such reverse mapping.
    const name = VfxType[type] as keyof typeof VfxType;
    const [duration, width, height, placement] = ROWS[name];
    // The row's own choice comes first: `meleePurpleEdge` uses `melee-gold-edge`, and its derived
    // class is never looked up. `hitGold1` has no placement, so it gets `hit-gold-1` from its
    // name.
    const spriteSheet = VFX_SHEETS.get(placement?.sheet ?? classOf(name));
    // Stops here with the name of the sprite, before a component can read properties of a missing
    // sheet. If a row's `sheet` is wrong, the message still names the sprite and not that key.
    if (!spriteSheet) throw new Error(`No sheet draws ${name}`);
    // Spreading an undefined placement adds nothing, so rows with three values need no special
    // case. `Placement` shares no field with the other properties, so it can't overwrite the
    // duration or the size.
    return { type, duration, width, height, ...placement, spriteSheet };
  }
}
