import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/guild';

export const guild: typeof english.guild = {
  badge: {
    description: 'I-tap ang badge para baguhin.',
    dialog: 'Pumili ng Guild Badge',
  },
  boss: {
    battleGain: 'Mga Reward sa Laban',
    challenge: 'Hamunin',
    challengeTimes: 'Attempts sa Challenge',
    claimTips: [
      'Gumastos ng Diamante para kunin ang mga boss reward na nakuha bago ka sumali.',
      'Libre mo itong makukuha kapag lampas sa 20,000 ang kontribusyon mo.',
    ],
    damages: 'Ranking ng Pinsala',
    helpTips: [
      'Magdulot ng damage sa guild boss para makakuha ng reward ayon sa rank mo.',
      'Limitado ang challenge attempts bawat araw.',
      'Maaaring kailangan ng Diamante para sa mga reward mula bago ka sumali, maliban kung sapat ang kontribusyon mo.',
    ],
    label: 'Guild Boss',
    notParticipated: 'Hindi Sumali',
    skipBattle: 'Laktawan ang Laban',
  },
  buff: {
    helpTips: [
      'Para lang sa sarili mong mga bayani ang epekto ng guild skill.',
      'Nananatili ang mga guild skill kapag umalis ka at sumali sa bagong guild.',
    ],
    label: 'Guild skill',
    resetTips: 'Ibabalik ng pag-reset ng skill ang lahat ng nagastos na Ginto at materyales.',
    upgrade1: 'Upgrade +1',
    upgrade5: 'Upgrade +5',
  },
  changeName: 'Baguhin ang Pangalan ng Guild',
  configTitle: 'Settings ng Guild',
  create: 'Gumawa',
  demote: {
    label: 'I-demote',
    tips: createTemplate(
      'Sigurado ka bang gusto mong i-demote si [player:{1}] bilang [enum:guildPosition.member]?',
    ),
  },
  donate: 'Mag-donate',
  election: {
    helpTips: [
      'Kung walang Guild Leader, o higit sa 3 araw nang offline ito, maaaring tumakbo ang mga miyembro bilang Guild Leader.',
      'Tumatagal ng 3 araw ang eleksyon, at ang kandidatong may pinakamataas na kontribusyon ang magiging bagong Guild Leader.',
    ],
    label: 'Tumakbo bilang Leader',
    tips: 'Sigurado ka bang sasali sa eleksyon ng Guild Leader?',
  },
  helpTips: [
    'Mag-donate para makakuha ng kontribusyon at guild coin.',
    'Sumali sa mga gawain tulad ng Guild Boss at Guild Skill para sabay-sabay na lumakas.',
  ],
  kickOut: {
    label: 'Sipain',
    tips: createTemplate('Sigurado ka bang gusto mong sipain si [player:{1}] mula sa guild?'),
  },
  list: {
    empty: 'Walang nahanap na guild',
    label: 'Listahan ng Guild',
  },
  log: {
    empty: 'Walang log ng guild',
    label: 'Mga Log ng Guild',
  },
  member: {
    badge: 'Guild',
    count: 'Mga Miyembro',
    empty: 'Walang miyembro',
    label: 'Mga Miyembro ng Guild',
  },
  minCp: {
    description: 'Minimum na Combat Power para sumali',
    label: 'Min. Combat Power',
    max: createTemplate('Ang maximum na limitasyon ng CP ay {1}'),
    min: createTemplate('Ang minimum na limitasyon ng CP ay {1}'),
  },
  minLevel: {
    description: 'Minimum na level para sumali',
    label: 'Kailangang Level',
    max: createTemplate('Ang maximum na limitasyon ng level ay {1}'),
    min: createTemplate('Ang minimum na limitasyon ng level ay {1}'),
  },
  name: {
    invalid: 'Bawal ang espesyal na character sa pangalan ng guild; pwede ang isang espasyo sa gitna.',
    label: 'Pangalan ng Guild',
    maxWidth: createTemplate('Hindi maaaring lumampas sa {1} characters ang pangalan ng guild.'),
    minWidth: createTemplate('Dapat hindi bababa sa {1} characters ang pangalan ng guild.'),
  },
  notice: {
    description: 'Anunsyo ng guild, makikita ng lahat ng miyembro',
    empty: 'Walang anunsyo',
    label: 'Anunsyo',
    max: createTemplate('Ang announcement ay maaaring hanggang {1} characters.'),
  },
  notJoined: 'Wala sa guild',
  promote: {
    label: 'I-promote',
    tips: createTemplate(
      'Sigurado ka bang gusto mong i-promote si [player:{1}] bilang [enum:guildPosition.officer]?',
    ),
  },
  quit: {
    label: 'Umalis',
    tips: 'Makakasali ka lang sa ibang guild kinabukasan pagkatapos umalis.',
  },
  settings: {
    badge: 'Palitan ang Badge',
    config: 'I-edit ang Settings',
    name: 'Palitan ang Pangalan',
  },
  transfer: {
    label: 'Ilipat',
    tips: createTemplate('Sigurado ka bang gusto mong ilipat ang guild kay [player:{1}]?'),
  },
};
