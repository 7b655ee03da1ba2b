/*
 * Thai descriptions of skills with a wording of their own, keyed by skill id. Names in angle
 * brackets such as randomEnemies and atkDamage are keys of the Thai phrase book, and the number
 * after the colon selects the value for that phrase. If value 1 is 3, "โจมตี<randomEnemies:1>"
 * reads "โจมตีฮีโร่ฝ่ายศัตรู สุ่ม 3 คน". Phrases that begin with a Thai word therefore follow the
 * verb without a space, while percentages and rounds mostly have spaces around them.
 */
import type * as english from '@/i18n/en-US/cfg/skill-custom-texts';

/**
 * The numbers refer to values, not to places in the sentence, so they may appear out of order:
 * 220841 mentions <stacks:2> before <percent:1>. A phrase without a number uses up none, which is
 * why <atkDamage:1> follows <backEnemies> in 130411. Plural blocks with an empty =0 case drop a
 * whole clause: in 220811 a value 4 of 0 removes the second target, and any other value shows it
 * with its chance. The leading space inside such a block belongs to the clause and disappears with
 * it.
 */
export const customTexts: typeof english.customTexts = {
  10100:
    'โจมตี<randomEnemies:1> สร้าง<trueDamage:2> ทำให้เลือดไหล เสีย {3} หน่วย ทุกรอบ นาน <rounds:4> เพิ่มความเสียหายของ<randomAllies:5> ต่อเป้าหมายที่เลือดไหล <percent:6> นาน <rounds:7>',
  110811:
    'โจมตี<weakestEnemies:1> สร้าง<atkDamage:2> มีโอกาส <percent:3> สร้างความเสียหายเพิ่ม <percent:4> ฟื้นฟู HP ให้ตนเองเท่ากับ <percent:5> ของพลังโจมตี',
  110841:
    '<basicAttackBecomes> โจมตี<weakestEnemies:1> สร้าง<atkDamage:2> มีโอกาส <percent:3> สร้างความเสียหายเพิ่ม <percent:4>',
  111111:
    'โจมตี<randomEnemies:1> สร้าง<atkDamage:2> และเปลี่ยน <percent:3> ของความเสียหายเป็น[buff:shield4] ขณะมี[buff:shield4] การโจมตีจะติดคริติคอลเสมอ และลด HP ปัจจุบันของ<randomEnemies:4> อีก <percent:5> (ไม่เกิน <times:6> ของพลังโจมตี)',
  120441: 'เมื่อฮีโร่ฝ่ายเรากลายเป็นหินหรือถูกแช่แข็ง ฟื้นพลังงาน {1} หน่วย',
  130411:
    'โจมตี<backEnemies> สร้าง<atkDamage:1> มีโอกาส <percent:2> ทำให้เป้าหมายกลายเป็นหิน นาน <rounds:3> เพิ่มความแม่นยำของฮีโร่ฝ่ายเราทั้งหมด <percent:4> นาน <rounds:5>',
  150311:
    'โจมตี<randomEnemies:1> สร้าง<atkDamage:2> มีโอกาส <percent:3> ทำให้เป้าหมายสตัน นาน <rounds:4> ทำให้เป้าหมายเผาไหม้ รับ<atkDamage:5> ทุกรอบ นาน <rounds:6>',
  150431:
    'สร้างความเสียหายเพิ่ม <percent:1> ต่อเป้าหมายที่กลายเป็นหิน <basicAttackBecomes> โจมตี<backEnemies> สร้าง<atkDamage:2> มีโอกาส <percent:3> ทำให้เป้าหมายกลายเป็นหิน นาน <rounds:4>',
  210211: 'โจมตี<backEnemies> สร้างความเสียหายโจมตี <percent:1> เพิ่มอัตราลดความเสียหาย <percent:2> นาน <rounds:3>',
  210442: 'เมื่อ HP ตนเองต่ำกว่า <percent:1> ครั้งแรก เพิ่มพลังป้องกันของฮีโร่ฝ่ายเราทั้งหมด <percent:2> นาน <rounds:3>',
  210511:
    'โจมตี<randomEnemies:1> สร้าง<atkDamage:2> เพิ่มอัตราบล็อก <percent:3> ลดพลังป้องกันของเป้าหมาย <percent:4> และอัตราบล็อก <percent:5> ทำให้เป้าหมายเผาไหม้ เสีย <percent:6> ของพลังโจมตีทุกรอบ นาน <rounds:7> และมอบ[buff:deathMark] 1 ชั้น',
  210611:
    'โจมตี<backEnemies> {1} ครั้ง แต่ละครั้งสร้าง<atkDamage:2> ครั้งแรกมีโอกาส <percent:3> มอบ[buff:taunt] นาน <rounds:4> เพิ่มอัตราลดความเสียหาย <percent:5> นาน <rounds:6>',
  210641:
    'ใน <rounds:1>แรก ฟื้นฟู HP ให้ตนเองเท่ากับ <percent:2> ของพลังโจมตีเมื่อจบแต่ละรอบ หลังจาก <rounds:3> ลบสถานะควบคุมทั้งหมดของตนเอง เพิ่มความเสียหายคริติคอล <percent:4> และได้รับ[buff:fury]',
  220711:
    'สายฟ้ากระโดดผ่าน<randomEnemies:1> คนแรกรับ<atkDamage:2> (มีโอกาส <percent:3> สตัน นาน <rounds:4>) คนที่สอง<atkDamage:5> (<percent:6>, <rounds:7>) คนที่สาม<atkDamage:8> (<percent:9>, <rounds:10>) และคนที่สี่<atkDamage:11>',
  220811:
    'โจมตี<randomEnemies:1> สร้าง<atkDamage:2> มีโอกาส <percent:3> มอบ[buff:polymorph]ให้เป้าหมายแรก{4, plural, =0 {} other { และ <percent:4> ให้เป้าหมายที่สอง}}{5, plural, =0 {} other { ได้รับ[buff:inversion] # ชั้น}}',
  220841:
    'ใช้[buff:inversion] <stacks:2> เมื่อ HP ตนเองต่ำกว่า <percent:1> ครั้งแรก เพื่อสลับ HP กับ<strongestEnemies:3> (ไม่เกิน <times:4> ของพลังโจมตี) ใช้ <stacks:5> เมื่อติดสถานะควบคุม เพื่อส่งต่อให้<randomEnemies:6> ใช้ <stacks:7> เพื่อสลัดดีบัฟอื่น',
  230321:
    '<basicAttackBecomes> สร้างความเสียหายเพิ่ม <percent:1> ฟื้นฟู HP ให้<randomAllies:2> เท่ากับ <percent:3> ของพลังโจมตีทุกรอบ นาน <rounds:4>',
  250711: 'โจมตี<randomOrFrontEnemies:1> สร้าง<atkDamage:2> เพิ่มพลังโจมตี <percent:3> นาน <rounds:4>',
  610211:
    'โจมตี<enemies> สร้าง<atkDamage:1> มอบ[buff:critMark] 1 ชั้น{3, plural, =0 {} other { มีโอกาส <percent:3> มอบอีกชั้นที่สร้างความเสียหายโจมตี <percent:4>}} เพิ่มต้านทานสถานะ <percent:5> นาน <rounds:6>',
  650211:
    'สะสมแสง แล้วเมื่อเริ่มรอบถัดไปโจมตี<enemies> สร้าง<atkDamage:1> เพิ่มพลังโจมตี <percent:2> นาน <rounds:3> เพิ่มความแม่นยำ <percent:4> นาน <rounds:5> และได้รับ[buff:lightArrow] <stacks:6> นาน <rounds:7>',
};
