/*
 * Places the player creation form in the frame used for signing in, with the quick settings bar
 * outside that frame.
 */
import { AppQuickSettingsBar } from '../../settings/app-quick-settings-bar';
import { AuthBackgroundFrame, AuthPanel } from './auth-frame';
import { PlayerCreateForm } from './player-create-form';

export const PlayerCreatePage = () => (
  <>
    <AuthBackgroundFrame>
      <div className="flex-1" />
      <AuthPanel className="max-w-88">
        <PlayerCreateForm />
      </AuthPanel>
    </AuthBackgroundFrame>
    <AppQuickSettingsBar />
  </>
);
