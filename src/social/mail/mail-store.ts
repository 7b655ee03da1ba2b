import { runInAction } from 'mobx';
import { Cooldown } from '@/core/cooldown';
import { eventBus } from '@/core/event-bus';
import { FeatureModule } from '@/core/feature-module';
import { makeFieldsObservable } from '@/core/observable-fields';
import { registerStore } from '@/core/store-tiers';
import { playerStore } from '@/player/player-store';
import { MailStatus, NoticeChannel } from '@/proto-enums';
import { translate } from '../chat/translate';
import { evictStore } from '../evict-store';
import { TwoWayCursorLoader } from '../two-way-cursor-loader';
import { MailReadMarks } from './mail-read-marks';
import { MailRecord } from './mail-record';
import { MailService } from './mail-service';

/** The loaded mails of the player, newest first. */
export class MailStore extends FeatureModule {
  mails: readonly MailRecord[] = [];
  readonly loader = new TwoWayCursorLoader<MailRecord>(true, (...args) => this.loadPage(...args));
  private readonly readMarks = new MailReadMarks();
  private readonly getMails = () => this.mails;
  private readonly cooldown = new Cooldown();
  private enableAt = 0;

  constructor() {
    super({ eager: true });
    makeFieldsObservable(this, 'mails');
  }

  protected override onInitialize() {
    return [
      eventBus.on('evict', (type) => {
        if (type === NoticeChannel.mail) this.loader.setHasNew(true);
      }),
    ];
  }

  protected override async onFetchData(force: boolean) {
    const first = !this.mails.length && this.loader.hasOld;
    await this.loadOld();
    // `force` is true after a lost connection. There might be new mails, and other devices might have claimed or
    // deleted some of the loaded ones.
    if (force && !first) this.setMails(await this.loader.refresh(this.getMails));
  }

  protected override onDispose() {
    this.cooldown.start();
    this.loader.dispose();
    this.readMarks.dispose();
    this.mails = [];
    this.enableAt = 0;
  }

  private async loadPage(cursor: MailRecord | null, old: boolean, isStale: () => boolean) {
    const response = await MailService.list(cursor, old);
    if (!response || isStale()) return null;
    this.startCooldown(response.enableAt);
    this.readMarks.load(playerStore.id);
    const records = (response.mails ?? []).map((mail) => MailRecord.fromPb(mail, this.readMarks.has));
    return { more: !!response.more, records };
  }

  async loadOld() {
    this.setMails(await this.loader.loadOld(this.getMails));
  }
  async loadNew() {
    this.setMails(await this.loader.loadNew(this.getMails));
  }

  private setMails(mails: readonly MailRecord[]) {
    for (const mail of mails) {
      const previous = this.find(mail.id);
      if (previous && previous !== mail)
        mail.setTranslation(previous.translatedContent, previous.sourceLocale);
    }
    runInAction(() => (this.mails = mails));
    // All mails have loaded: remove the read marks of deleted ones.
    if (!this.loader.hasOld) this.readMarks.keepOnly(mails.map(({ id }) => id));
  }

  find(id: string) {
    return this.mails.find((mail) => mail.id === id) ?? null;
  }

  /** Only changes unread mails. Mails with unclaimed rewards have another status, which they keep. */
  markRead(mail: MailRecord) {
    if (mail.status !== MailStatus.unread) return;
    mail.setStatus(MailStatus.read);
    this.readMarks.load(playerStore.id);
    this.readMarks.add(mail.id);
  }

  remove(id: string) {
    runInAction(() => (this.mails = this.mails.filter((mail) => mail.id !== id)));
    this.readMarks.delete([id]);
    // If no mails are left, the last notice was probably about the deleted one. Don't show a red dot for it.
    if (!this.mails.length) evictStore.reset(NoticeChannel.mail);
  }

  startCooldown(enableAt?: number | null) {
    if (!enableAt || enableAt <= this.enableAt) return;
    this.enableAt = enableAt;
    this.cooldown.start(enableAt);
  }

  /** Seconds until the player can send the next mail. */
  get disable() {
    return this.cooldown.seconds;
  }

  /** Returns whether a new translation has been added. */
  async translateMail(id: string) {
    const mail = this.find(id);
    if (!mail?.canTranslate(playerStore.id) || mail.translatedContent) return false;
    const { translations, locales } = await translate([{ id, message: mail.userSentContent! }]);
    // A reload during the request replaces the mails, so search for the mail again.
    this.find(id)?.setTranslation(translations[id], locales[id]);
    return !!translations[id];
  }

  get attention() {
    const changed = evictStore.isEvicted(NoticeChannel.mail);
    return (
      this.mails.some((mail) => mail.attention) || (changed && (this.mails.length > 0 || this.loader.hasNew))
    );
  }
}

export const mailStore = registerStore('mailStore', new MailStore());
