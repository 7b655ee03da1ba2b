/*
 * Russian texts for the settings: account and sign-in methods, adventure, animation, sound, theme
 * and system. The nesting groups texts by section, and many labels are a single verb that makes
 * sense only beside the heading of its section, such as the one for changing a password.
 */
import type * as english from '@/i18n/en-US/ui/settings';

/**
 * The account texts state rules that must stay true to the game: a deleted account cannot be
 * restored, and the linking reward needs both a linked sign-in method and a verified email.
 * unlinkTip ends with a question, so it has to be shown with a way to answer. A text identical to
 * the English one, as brand names and "VIP" may be, counts as untranslated in tables.test.ts
 * unless the check of the language permits it.
 */
export const settings: typeof english.settings = {
  account: {
    createAccount: 'Создать аккаунт',
    deleteAccount: 'Удалить аккаунт',
    deleteAccountTips:
      'Удалённый аккаунт не восстановить. После новой регистрации придётся создать нового персонажа.',
    deleteCheckbox: 'Я всё понимаю и подтверждаю удаление',
    guestWarning:
      'Вы вошли как гость. Гостевой аккаунт легко потерять, и его не восстановить. Создайте аккаунт или привяжите почту.',
    label: 'Аккаунт',
    link: {
      apple: 'Привязать Apple',
      changeEmail: 'Сменить почту',
      email: 'Привязать почту',
      google: 'Привязать Google',
      rewardDesc: 'Привяжите почту, Google или Apple и подтвердите почту, чтобы получить награды',
      rewardEmailVerifyTip: 'Чтобы получить награды, подтвердите почту',
      rewardTitle: 'Награда за привязку',
      unlink: 'Отвязать',
      unlinkTip: 'После отвязки войти этим способом в аккаунт будет нельзя. Продолжить?',
      unverified: 'Не подтверждено',
      verify: 'Подтвердить',
      verifyTip: 'Код подтверждения придёт на вашу текущую почту',
    },
    password: {
      byCurrent: 'По текущему паролю',
      byEmail: 'По коду из письма',
      change: 'Сменить',
      create: 'Создать',
      emailTip: 'Код подтверждения придёт на привязанную почту',
      new: 'Новый пароль',
    },
  },
  adventure: {
    ignoreAutoWalkAcceptableQuest: 'Не останавливать автоход ради новых заданий',
  },
  animation: {
    battleScene: 'Эффекты боя',
    page: {
      auto: 'Авто',
      fadeUp: 'Всплытие',
      label: 'Смена страниц',
      off: 'Выкл.',
      slideSideways: 'Сдвиг вбок',
    },
    ui: 'Анимация интерфейса',
  },
  appUpdate: {
    label: 'Обновить',
  },
  audio: {
    bgmBattle: 'Музыка боя',
    bgmGame: 'Музыка игры',
    effectBattle: 'Звуки боя',
    effectGame: 'Звуки игры',
    label: 'Звук',
  },
  avatar: {
    dialog: 'Выбор аватара',
    empty: 'Аватаров нет',
  },
  copied: 'Скопировано',
  darkMode: 'Тёмная тема',
  homeBrightness: 'Яркость главной',
  player: {
    label: 'Игрок',
  },
  system: {
    label: 'Система',
    language: 'Язык',
    reloadApp: 'Перезапустить',
    resetToDefault: 'Сбросить настройки',
    sections: {
      game: 'Игра',
      interface: 'Интерфейс',
      theme: 'Оформление',
    },
  },
  uiScale: 'Масштаб',
  update: {
    label: 'Обновить',
  },
  vip: {
    label: 'VIP',
    title: 'Мой уровень VIP',
  },
};
