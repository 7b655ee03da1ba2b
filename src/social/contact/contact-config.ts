/*
 * Supplies fixed contact limits: 50 pending, 50 friends, 30 blocked and unlimited approvable
 * contacts.
 */
import { SingleConfig } from '@/core/config-table';
import { ContactType } from '@/proto-enums';

export class ContactConfig extends SingleConfig<{
  /** Maximum length of each list. 0 = unlimited. */
  limit: Readonly<Record<ContactType, number>>;
  friendshipReceiveDailyLimit: number;
}> {
  /**
   * Every `ContactType` needs an entry in `limit`, because its record type has no optional keys.
   */
  protected createConfig() {
    return {
      limit: {
        [ContactType.PENDING]: 50,
        [ContactType.FRIEND]: 50,
        [ContactType.BLOCKED]: 30,
        [ContactType.APPROVABLE]: 0,
      },
      friendshipReceiveDailyLimit: 50,
    };
  }
}
