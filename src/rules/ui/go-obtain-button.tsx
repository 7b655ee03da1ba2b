import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton, type AsyncButtonProps } from '@/kit/async-button';
import type { ItemSource } from '../obtain/item-sources';
import { ObtainNavigator } from '../obtain/obtain-navigator';
import { type ItemCfg, ObtainRules } from '../obtain/obtain-rules';

interface GoObtainButtonProps extends Pick<AsyncButtonProps, 'className' | 'size' | 'variant'> {
  cfg: ItemCfg;
  /** Closes the surrounding dialog when the player leaves to get the item. */
  dismiss?: () => void;
  source?: ItemSource | null;
}

/** Leads to the page where the player can get an item, or to an NPC that offers it. Hidden if neither exists. */
export const GoObtainButton = observer(function GoObtainButton({
  cfg,
  dismiss,
  source,
  variant = 'bounce',
  ...props
}: GoObtainButtonProps) {
  const { t } = useTranslation();
  if (!ObtainRules.canObtain(cfg, source)) return null;
  return (
    <AsyncButton
      variant={variant}
      onClick={() =>
        source ? ObtainNavigator.goObtainSource(source, dismiss) : ObtainNavigator.goObtain(cfg, { dismiss })
      }
      {...props}
    >
      {t.ui.word.goto}
    </AsyncButton>
  );
});
