import { toNameDescTable } from '@/i18n-shared/text-tables';
import type * as english from '@/i18n/en-US/cfg/event';

export const event: typeof english.event = toNameDescTable({
  1001: [
    'Pang-araw-araw na Pag-check-in',
    'Mag-check-in para makakuha ng mga reward, nagre-refresh tuwing 30 araw.',
  ],
  1002: ['Buwanang Card', 'Bumili nang isang beses para makakuha ng 30 reward, isang beses bawat araw.'],
  1003: ['Summon ng Bayani para sa Baguhan', ''],
  1004: [
    'Reward sa Pagiging Online',
    'Manatiling online sa loob ng itinakdang oras para makakuha ng mga reward.',
  ],
  1005: [
    'Pitong Araw na Quest',
    'Mga quest para sa mga baguhan sa loob ng pitong araw upang matulungan ang iyong pag-unlad.',
  ],
  1006: ['7-Araw na Value Pack', 'Pinagsama-sama ang mga purchase amount sa loob ng pitong araw.'],
  1007: [
    'Limitadong Oras na Pag-level up',
    'Abutin ang itinakdang level sa loob ng pitong araw para makakuha ng mga mararangyang reward.',
  ],
  1008: ['Limitadong Oras na Exchange', ''],
  1009: ['Limitadong Oras na Exchange', ''],
  1010: ['Limitadong Oras na Exchange', ''],
  1011: ['Limitadong Oras na Exchange', ''],
  1012: ['Mga Araw ng Pagbili', 'Nagre-reset ang event pagkatapos makuha ang lahat ng reward.'],
  1013: [
    'Pinagsama-samang Pagbili',
    'Nagre-reset ang event pagkatapos makuha ang lahat ng reward. Nananatili ang sobrang amount pagkatapos mag-reset.',
  ],
  1014: [
    'Level Fund',
    'Mag-level up para makakuha ng mga reward. Pagkatapos i-activate: +30% player EXP hanggang sa loob ng 10 level mula sa pinakamataas.',
  ],
  1015: ['Timed na Pinagsama-samang Pagbili', ''],
  1016: [
    'Pang-araw-araw na Pinagsama-samang Pagbili',
    'Abutin ang halaga ng pagbili para kunin ang mga reward. Nagre-refresh araw-araw.',
  ],
  1017: ['Pang-araw-araw na Gift Pack', 'Kumuha ng bonus pack, nagre-refresh araw-araw.'],
  1018: [
    'Refund ng Summon Scroll',
    'Ibabalik ang 20% ng kabuuang bilang ng advanced summon na ginamit sa oras ng pag-claim, isang beses lang ibabalik.',
  ],
  1019: ['Social Gift Pack', 'Anyayahan ang mga kaibigan na mag-link at kunin ang mga reward.'],
  1020: ['Libreng Buwanang Card', ''],
});
