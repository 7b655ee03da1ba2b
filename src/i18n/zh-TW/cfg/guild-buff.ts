/*
 * Passes Traditional Chinese guild skill names to guildBuffNames as one comma-separated string of
 * eight names per class.
 */
import { guildBuffNames } from '@/i18n-shared/generated-names';

export const guildBuff = guildBuffNames({
  warrior: '戰士生命, 戰士攻擊, 戰士暴擊, 戰士格擋, 戰士技能傷害, 戰士速度, 戰士體質, 戰士心智',
  mage: '法師生命, 法師攻擊, 法師暴擊, 法師精準, 法師技能傷害, 法師速度, 法師體質, 法師心智',
  priest: '牧師生命, 牧師攻擊, 牧師暴擊, 牧師速度, 牧師技能傷害, 牧師急速, 牧師體質, 牧師心智',
  assassin: '刺客生命, 刺客暴擊傷害, 刺客暴擊, 刺客破防, 刺客技能傷害, 刺客速度, 刺客體質, 刺客心智',
  ranger: '遊俠生命, 遊俠攻擊, 遊俠格擋, 遊俠精準, 遊俠技能傷害, 遊俠速度, 遊俠體質, 遊俠心智',
});
