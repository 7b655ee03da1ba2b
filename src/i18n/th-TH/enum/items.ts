/*
 * Builds the Thai labels for assets, equipment slots, item actions, shops, summons and payment
 * states. Tables passed to `enumNames` hold a name with an optional description; those passed to
 * `enumTexts` hold one label per member. Some descriptions state game rules, such as full recovery
 * or guaranteed stars, as fixed text, so they must be edited by hand when those rules change.
 */
import { enumNames, enumTexts } from '@/i18n-shared/enum-texts';
import { AssetType, GearType, ItemUseType, PaymentStatus, ShopType, SummonType } from '@/proto-enums';

/**
 * Each entry is a name followed by a description. The recovery items spell out 100% in the text,
 * with no placeholder to fill. Where a name says enough, as with `hero` or `trinket`, the
 * description repeats it.
 */
export const assetType = enumNames(AssetType, {
  achievementPoint: ['คะแนนความสำเร็จ', 'คะแนนที่ได้รับหลังจากทำภารกิจความสำเร็จสำเร็จ'],
  bountyPoint: ['คะแนนค่าหัว', 'ใช้สำหรับรับเควสค่าหัวที่ให้รางวัลมากมาย'],
  gold: ['เหรียญทอง', 'สกุลเงินพื้นฐานในเกม'],
  diamond: ['เพชร', 'สกุลเงินระดับสูงในเกม'],
  gear: ['อุปกรณ์', 'อุปกรณ์และชุดอาวุธ'],
  exp: ['ค่าประสบการณ์', 'เพิ่มเลเวลผู้เล่นเพื่อปลดล็อกโหมดการเล่นเพิ่มเติม'],
  expeditionEnergy: ['เลือดปีศาจ', 'ฟื้นฟูพลังงานของฮีโร่ที่ระบุ 100%'],
  expeditionHeal: ['ขนมปังเวทมนตร์', 'ฟื้นฟูพลังชีวิตของฮีโร่ที่ระบุ 100%'],
  expeditionRevive: ['หินชุบชีวิต', 'ชุบชีวิตฮีโร่ที่ระบุ'],
  guildExp: ['ค่าประสบการณ์กิลด์', 'ค่าประสบการณ์กิลด์เป็นคุณสมบัติที่แสดงถึงการเติบโตของกิลด์'],
  hero: ['ฮีโร่', 'ฮีโร่'],
  heroExp: ['ค่าประสบการณ์ฮีโร่', 'ใช้สำหรับเพิ่มเลเวลฮีโร่ในหน้าจอฮีโร่'],
  item: ['ไอเทม', 'ไอเทม'],
  summonShard: ['เศษชิ้นส่วนอัญเชิญ', 'เศษชิ้นส่วนที่ได้รับหลังจากการอัญเชิญฮีโร่สามารถนำไปใช้ในการอัญเชิญเศษฮีโร่ได้'],
  trinket: ['เครื่องประดับ', 'เครื่องประดับ'],
  vipExp: ['ค่าประสบการณ์ VIP', 'ค่าประสบการณ์สำหรับเพิ่มเลเวล VIP เพื่อปลดล็อกสิทธิประโยชน์เพิ่มเติม'],
  solitaryCoin: ['เหรียญโดดเดี่ยว', 'เพิ่มจำกัดซื้อไอเทมสุ่มในร้านดันเจี้ยนโดดเดี่ยว'],
  solitaryEnergy: ['พลังงานโดดเดี่ยว', 'ฟื้นฟูพลังงานฮีโร่ปัจจุบันเต็ม 100%'],
  solitaryHeal: ['รักษาโดดเดี่ยว', 'ฟื้นฟู HP ฮีโร่ปัจจุบันเต็ม 100%'],
  solitaryPoison: ['ยาพิษ', 'ใช้พิษสังหารบอสเฝ้าด่านปัจจุบัน'],
  identifiedGear: ['อุปกรณ์ที่ระบุแล้ว', 'อุปกรณ์ที่ได้รับการระบุแล้ว'],
  mount: ['พาหนะ', 'เพิ่มความเร็วการเดินทาง'],
  crystal: ['คริสตัล', 'สกุลเงินหายากในเกม'],
});

export const gearType = enumTexts(GearType, {
  weapon: 'อาวุธ',
  ring: 'แหวน',
  helmet: 'หมวก',
  armor: 'ชุดเกราะ',
  belt: 'เข็มขัด',
  boots: 'รองเท้าบูท',
  cloak: 'ผ้าคลุม',
  bracers: 'ปลอกแขน',
  gloves: 'ถุงมือ',
  shield: 'โล่',
});

/**
 * `assemble` shares the word "หลอมรวม" with hero fusion, so the two actions read alike to players.
 */
export const itemUseType = enumTexts(ItemUseType, {
  none: '',
  use: 'ใช้',
  assemble: 'หลอมรวม',
  summon: 'อัญเชิญ',
});

/**
 * Each label starts with "ร้าน" (shop), which keeps, for example, the arena shop distinct from the
 * arena feature.
 */
export const shopType = enumTexts(ShopType, {
  gold: 'ร้านทอง',
  general: 'ร้านทั่วไป',
  daily: 'ร้านรายวัน',
  arena: 'ร้านอารีน่า',
  expedition: 'ร้านสำรวจ',
  guild: 'ร้านกิลด์',
  hero: 'ร้านฮีโร่',
  wheel: 'ร้านวงล้อ',
  summon: 'ร้านอัญเชิญ',
  battlePass: 'ร้านแบทเทิลพาส',
});

/**
 * Each `…10` member repeats the name of its single-summon partner and has no description, so the
 * name alone can't tell the two apart. The ×10 guarantee of a 5-star hero is described under
 * `premium`, not under `premium10`.
 */
export const summonType = enumNames(SummonType, {
  basic: ['พื้นฐาน', 'อัญเชิญฮีโร่ 1-5 ดาว'],
  basic10: ['พื้นฐาน'],
  premium: ['ระดับสูง', 'อัญเชิญฮีโร่ 3-5 ดาว อัญเชิญ ×10 รับประกันฮีโร่ 5 ดาว'],
  premium10: ['ระดับสูง'],
  point: ['เศษ', 'รับประกันฮีโร่ 5 ดาว'],
  seerUndead: ['ผีดิบ'],
  seerUndead10: ['ผีดิบ'],
  seerArcane: ['ลึกลับ'],
  seerArcane10: ['ลึกลับ'],
  seerDemon: ['ห้วงลึก'],
  seerDemon10: ['ห้วงลึก'],
  seerNature: ['ธรรมชาติ'],
  seerNature10: ['ธรรมชาติ'],
  seerLightAndShadow: ['แสง/เงา'],
  seerLightAndShadow10: ['แสง/เงา'],
});

/**
 * `approved` reads as "payment being processed", not as success; only `completed` tells the player
 * that the payment went through. `declined` and `error` also stay separate: a failed payment
 * against a faulty one.
 */
export const paymentStatus = enumTexts(PaymentStatus, {
  approved: 'กำลังดำเนินการชำระเงิน',
  completed: 'ชำระเงินสำเร็จ',
  declined: 'ชำระเงินล้มเหลว',
  error: 'การชำระเงินผิดพลาด',
});
