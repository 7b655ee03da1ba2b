/*
 * Supplies the Vietnamese sentences for skills that are looked up by a numeric skill id. The
 * values are plain strings, not compiled templates, so the markers inside them are still raw text
 * when they leave this table. Whoever reads an entry has to fill in the numbered arguments and
 * resolve the bracketed buff references. The English table is imported as a type, which is erased
 * at compile time, so it sets the shape here without being loaded by this module.
 */
import type * as english from '@/i18n/en-US/cfg/skill-custom-texts';

/**
 * The number in a marker selects an argument; it does not give its place in the sentence. Word
 * order may therefore change, but the numbers must stay: 111111 uses argument 5 before 4, and
 * 220841 opens with 2 before 1. Plural blocks drop optional clauses. In 220811, argument 4 = 0
 * removes the second-target clause, while argument 5 = 2 appends "; nhận 2 tầng [buff:inversion]".
 * The space or semicolon that joins a clause sits inside its branch, so a dropped clause leaves no
 * stray punctuation. In 610211, argument 3 = 0 also hides the text that uses argument 4.
 */
export const customTexts: typeof english.customTexts = {
  10100:
    'Tấn công <randomEnemies:1>, gây <trueDamage:2>, gây chảy máu {3} sát thương mỗi vòng, duy trì <rounds:4>; tăng sát thương của <randomAllies:5> lên mục tiêu chảy máu <percent:6>, duy trì <rounds:7>',
  110811:
    'Tấn công <weakestEnemies:1>, gây <atkDamage:2>, có <percent:3> xác suất gây thêm <percent:4> sát thương; hồi HP bản thân bằng <percent:5> tấn công',
  110841:
    '<basicAttackBecomes>: tấn công <weakestEnemies:1>, gây <atkDamage:2>, có <percent:3> xác suất gây thêm <percent:4> sát thương',
  111111:
    'Tấn công <randomEnemies:1>, gây <atkDamage:2>, chuyển <percent:3> sát thương đó thành [buff:shield4]; khi [buff:shield4] còn hiệu lực, đòn đánh chắc chắn chí mạng và lấy thêm <percent:5> HP hiện tại của <randomEnemies:4> (tối đa gấp <times:6> Tấn công)',
  120441: 'Khi đồng minh bị hóa đá hoặc đóng băng, hồi {1} điểm Năng lượng',
  130411:
    'Tấn công <backEnemies>, gây <atkDamage:1>, có <percent:2> xác suất hóa đá mục tiêu, duy trì <rounds:3>; tăng Chính xác của mọi đồng minh <percent:4>, duy trì <rounds:5>',
  150311:
    'Tấn công <randomEnemies:1>, gây <atkDamage:2>, có <percent:3> xác suất gây choáng mục tiêu, duy trì <rounds:4>; gây bỏng mục tiêu, mỗi vòng <atkDamage:5>, duy trì <rounds:6>',
  150431:
    'Gây thêm <percent:1> sát thương lên mục tiêu bị hóa đá; <basicAttackBecomes>: tấn công <backEnemies>, gây <atkDamage:2>, có <percent:3> xác suất hóa đá mục tiêu, duy trì <rounds:4>',
  210211: 'Tấn công <backEnemies>, gây <atkDamage:1>, tăng Giảm sát thương <percent:2>, duy trì <rounds:3>',
  210442:
    'Khi HP bản thân lần đầu xuống dưới <percent:1>, tăng Phòng thủ của mọi đồng minh <percent:2>, duy trì <rounds:3> (chỉ kích hoạt 1 lần)',
  210511:
    'Tấn công <randomEnemies:1>, gây <atkDamage:2>, tăng tỷ lệ Chặn <percent:3>; giảm Phòng thủ của mục tiêu <percent:4> và tỷ lệ Chặn <percent:5>, gây bỏng mục tiêu, mỗi vòng <percent:6> sát thương, duy trì <rounds:7>, và thi triển 1 tầng [buff:deathMark]',
  210611:
    'Tấn công <backEnemies> {1} lần, mỗi lần gây <atkDamage:2>; đòn đầu có <percent:3> xác suất thi triển [buff:taunt], duy trì <rounds:4>; tăng Giảm sát thương <percent:5>, duy trì <rounds:6>',
  210641:
    'Trong <rounds:1> đầu, hồi HP bản thân bằng <percent:2> tấn công vào cuối mỗi vòng; sau <rounds:3>, xóa mọi hiệu ứng khống chế của bản thân, tăng sát thương chí mạng <percent:4> và nhận [buff:fury]',
  220711:
    'Tia sét nhảy qua <randomEnemies:1>: mục tiêu thứ nhất nhận <atkDamage:2> (<percent:3> xác suất bị choáng, duy trì <rounds:4>), thứ hai <atkDamage:5> (<percent:6>, <rounds:7>), thứ ba <atkDamage:8> (<percent:9>, <rounds:10>) và thứ tư <atkDamage:11>',
  220811:
    'Tấn công <randomEnemies:1>, gây <atkDamage:2>; có <percent:3> xác suất thi triển [buff:polymorph] lên mục tiêu đầu tiên{4, plural, =0 {} other { và <percent:4> lên mục tiêu thứ hai}}{5, plural, =0 {} other {; nhận # tầng [buff:inversion]}}',
  220841:
    'Tiêu [buff:inversion]: <stacks:2> khi HP bản thân lần đầu xuống dưới <percent:1>, để hoán đổi HP với <strongestEnemies:3> (tối đa gấp <times:4> Tấn công); <stacks:5> khi bị khống chế, để chuyển nó sang <randomEnemies:6>; <stacks:7> để loại bỏ hiệu ứng bất lợi khác',
  230321:
    '<basicAttackBecomes>: gây thêm <percent:1> sát thương, hồi HP cho <randomAllies:2> bằng <percent:3> tấn công mỗi vòng, duy trì <rounds:4>',
  250711:
    'Tấn công <randomOrFrontEnemies:1>, gây <atkDamage:2>, tăng Tấn công <percent:3>, duy trì <rounds:4>',
  610211:
    'Tấn công <enemies>, gây <atkDamage:1>, thi triển 1 tầng [buff:critMark]{3, plural, =0 {} other {; có <percent:3> xác suất thi triển thêm một tầng gây <percent:4> sát thương tấn công}}; tăng Miễn khống chế <percent:5>, duy trì <rounds:6>',
  650211:
    'Tích tụ ánh sáng, đầu vòng sau tấn công <enemies>, gây <atkDamage:1>; tăng Tấn công <percent:2>, duy trì <rounds:3>, tăng Chính xác <percent:4>, duy trì <rounds:5>, và nhận <stacks:6> [buff:lightArrow], duy trì <rounds:7>',
};
