/*
 * Passes guildBuffNames one string per class, each holding eight Chinese buff names separated by a
 * comma and a space, so a name itself must not contain a comma.
 */
import { guildBuffNames } from '@/i18n-shared/generated-names';

export const guildBuff = guildBuffNames({
  warrior: '战士生命, 战士攻击, 战士暴击, 战士格挡, 战士技能伤害, 战士速度, 战士体质, 战士心智',
  mage: '法师生命, 法师攻击, 法师暴击, 法师精准, 法师技能伤害, 法师速度, 法师体质, 法师心智',
  priest: '牧师生命, 牧师攻击, 牧师暴击, 牧师速度, 牧师技能伤害, 牧师急速, 牧师体质, 牧师心智',
  assassin: '刺客生命, 刺客暴击伤害, 刺客暴击, 刺客破防, 刺客技能伤害, 刺客速度, 刺客体质, 刺客心智',
  ranger: '游侠生命, 游侠攻击, 游侠格挡, 游侠精准, 游侠技能伤害, 游侠速度, 游侠体质, 游侠心智',
});
