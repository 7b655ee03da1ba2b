import { resolve } from '@/core/container';
import { registerTreasureBosses } from '@/social/mail/mail-data';
import { TreasureBossConfig } from './treasure/tables/treasure-bosses';

// Apart from the stores, since the stand-in server registers the same.
registerTreasureBosses((bossId) => resolve(TreasureBossConfig).tryCfg(bossId));
