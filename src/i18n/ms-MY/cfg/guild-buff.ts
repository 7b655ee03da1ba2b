import { guildBuffNames } from '@/i18n-shared/generated-names';

export const guildBuff = guildBuffNames({
  warrior:
    'HP Pahlawan, Serangan Pahlawan, Kritikal Pahlawan, Sekat Pahlawan, Kerosakan Kemahiran Pahlawan, Kelajuan Pahlawan, Fizikal Pahlawan, Intelek Pahlawan',
  mage: 'HP Ahli Sihir, Serangan Ahli Sihir, Kritikal Ahli Sihir, Ketepatan Ahli Sihir, Kerosakan Kemahiran Ahli Sihir, Kelajuan Ahli Sihir, Fizikal Ahli Sihir, Intelek Ahli Sihir',
  priest:
    'HP Sokongan, Serangan Sokongan, Kritikal Sokongan, Kelajuan Sokongan, Kerosakan Kemahiran Sokongan, Kepantasan Sokongan, Fizikal Sokongan, Intelek Sokongan',
  assassin:
    'HP Pembunuh, Kerosakan Crit Pembunuh, Kritikal Pembunuh, Pecah Zirah Pembunuh, Kerosakan Kemahiran Pembunuh, Kelajuan Pembunuh, Fizikal Pembunuh, Intelek Pembunuh',
  ranger:
    'HP Pemanah, Serangan Pemanah, Sekat Pemanah, Ketepatan Pemanah, Kerosakan Kemahiran Pemanah, Kelajuan Pemanah, Fizikal Pemanah, Intelek Pemanah',
});
