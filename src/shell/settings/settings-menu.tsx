import { Settings } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import { CircleButton } from '@/kit/circle-button';
import { navigateTo } from '../navigation';
import { ROUTES } from '../routes';

export const SettingsMenu = observer(function SettingsMenu() {
  const { t } = useTranslation();
  return (
    <CircleButton
      size="sm"
      aria-label={t.ui.word.settings}
      vectorIcon={Settings}
      onClick={() => navigateTo(ROUTES.TABS_SETTINGS)}
    />
  );
});
