/*
 * Holds the state of all chat channels: messages, open view, draft, read marks and cooldown. A
 * notice or a reconnect only flags channels as having new messages; a notice for the open channel
 * also schedules a reload. Loaded, added and deleted messages go through `setChats`, which sorts
 * them, carries translations over and updates the read marks. Messages count as read only while
 * the chat is visible, so `markRead` also runs when the view or the visibility changes.
 * `attention` combines the marks with notices and loader flags.
 */
import { reaction, runInAction } from 'mobx';
import { CmdAddChatResultPb, type CmdResultPb } from '@/alias/cmd-results';
import { Cooldown } from '@/core/cooldown';
import { eventBus, onConnected } from '@/core/event-bus';
import { FeatureModule } from '@/core/feature-module';
import { logger } from '@/core/logger';
import { makeFieldsObservable } from '@/core/observable-fields';
import { ensureModulesInitialized, registerStore } from '@/core/store-tiers';
import { guildStore } from '@/guild/guild-store';
import { playerStore } from '@/player/player-store';
import { ChatChannel, type NoticeChannel } from '@/proto-enums';
import { evictStore } from '../evict-store';
import { ChannelMessages } from './chat-history';
import { ChatReadMarks, type ReadMarksKey } from './chat-read-marks';
import { ChatRecord } from './chat-record';
import { CHAT_CHANNELS, ChatRules } from './chat-rules';
import { translate } from './translate';

/** Notices about new messages often arrive in a row. Wait for the last one before reloading. */
const RELOAD_DELAY_MS = 1000;
const MAX_RELOAD_DELAY_MS = 2000;
const MAX_AUTO_TRANSLATIONS = 20;

/** The open channel or, with `playerId`, the open private conversation. */
export interface ChatView {
  channel: ChatChannel;
  playerId?: string;
}
const FIRST_VIEW: ChatView = { channel: ChatChannel.PUBLIC };

/** An unsent message. It's the same on the social page and in the side pane of wide screens. */
interface ChatDraft {
  text: string;
  caret: number;
  /** Ids of the mentioned players. */
  mentioned: readonly string[];
}
const NO_DRAFT: ChatDraft = { text: '', caret: 0, mentioned: [] };

const idsOf = (chats: readonly ChatRecord[]) => chats.map(({ id }) => id);

export class ChatStore extends FeatureModule {
  view = FIRST_VIEW;
  draft = NO_DRAFT;
  /** Whether the chat is visible. */
  viewing = false;
  private readonly channels = {
    [ChatChannel.PUBLIC]: this.createChannel(ChatChannel.PUBLIC),
    [ChatChannel.GUILD]: this.createChannel(ChatChannel.GUILD),
    [ChatChannel.PRIVATE]: this.createChannel(ChatChannel.PRIVATE),
  };
  private readonly readMarks = new ChatReadMarks();
  /** Time of the player's last message in any channel. */
  private chatAt = 0;
  /**
   * The last value from the server, kept to recognize repeats.
   */
  private enableAt = 0;
  private readonly cooldown = new Cooldown();
  private reloadTimer?: ReturnType<typeof setTimeout>;
  private reloadUntil = 0;

  constructor() {
    super({ eager: false });
    makeFieldsObservable(this, 'view', 'draft', 'viewing');
  }

  private createChannel(channel: ChatChannel) {
    // The callback runs only when a response arrives, so the channels can be created before the
    // `cooldown` field has its value.
    return new ChannelMessages(channel, (enableAt) => this.startCooldown(channel, enableAt));
  }

  protected override onInitialize() {
    return [
      this.onResults((results) => this.applyResults(results)),
      eventBus.on('evict', (notice) => this.onNotice(notice)),
      onConnected(() => this.markOutdated()),
      reaction(
        () => guildStore.guildId,
        (guildId) => this.resetGuildChannel(guildId !== ''),
      ),
    ];
  }

  /** Removes the messages of the previous guild. */
  private resetGuildChannel(joined: boolean) {
    runInAction(() => this.channels[ChatChannel.GUILD].dispose());
    // Without a guild, no reload follows that would reset the notice, so it's reset here.
    if (!joined) evictStore.reset(ChatRules.channelToNotice(ChatChannel.GUILD));
    else if (this.view.channel === ChatChannel.GUILD) this.reloadSoon();
  }

  protected override async onFetchData() {
    // The open channel comes first. Private messages load in any case because `conversations` and
    // `attention` are derived from them. Errors go to the caller here, unlike in `loadNew`, and a
    // failure of the first load skips the second.
    await this.loadChannel(this.view.channel);
    if (this.view.channel !== ChatChannel.PRIVATE) await this.loadChannel(ChatChannel.PRIVATE);
  }

  /** Does nothing: the server announces new messages, except those that were sent while the client was offline. */
  override async forceSyncData() {}

  /** Shows the red dot for new messages. They load when the chat opens. */
  private markOutdated() {
    for (const list of Object.values(this.channels)) {
      // After a reconnect, messages can be missing between the held ones and the newest. The flag
      // makes the next load replace the list instead of adding to it.
      list.outdated = true;
      list.loader.setHasNew(true);
    }
  }

  protected override onDispose() {
    clearTimeout(this.reloadTimer);
    this.cooldown.start();
    for (const list of Object.values(this.channels)) list.dispose();
    this.readMarks.dispose();
    this.view = FIRST_VIEW;
    this.draft = NO_DRAFT;
    this.viewing = false;
    this.chatAt = this.enableAt = this.reloadUntil = 0;
  }

  private applyResults(results: readonly CmdResultPb[]) {
    for (const result of results)
      if (result instanceof CmdAddChatResultPb && result.chat) this.addPrivate(new ChatRecord(result.chat));
  }

  private onNotice(notice: NoticeChannel) {
    const channel = ChatRules.noticeToChannel(notice);
    if (channel === null) return;
    // Channels that aren't open keep this flag until `selectView` finds it and loads them.
    this.channels[channel].loader.setHasNew(true);
    if (channel === this.view.channel) this.reloadSoon();
  }

  /** Reloads the open channel once for several notices in a row. */
  reloadSoon() {
    const now = Date.now();
    // The first notice of a row sets the latest time for the reload, and later ones can't move it.
    // Notices at 0, 900 and 1800 ms reload at 2000 ms, not at 2800 ms.
    if (this.reloadUntil <= now) this.reloadUntil = now + MAX_RELOAD_DELAY_MS;
    clearTimeout(this.reloadTimer);
    const delay = Math.min(RELOAD_DELAY_MS, this.reloadUntil - now);
    this.reloadTimer = setTimeout(() => {
      // Lets the next notice start a new row. The channel is read only now, so after a switch the
      // newly opened one reloads.
      this.reloadUntil = 0;
      void this.loadNew(this.view.channel);
    }, delay);
  }

  get chats(): readonly ChatRecord[] {
    const { channel, playerId } = this.view;
    const { chats } = this.channels[channel];
    // Without a `playerId`, no partner matches and the list is empty.
    return channel === ChatChannel.PRIVATE
      ? chats.filter((chat) => this.partnerOf(chat) === playerId)
      : chats;
  }

  get hasNew() {
    return this.channels[this.view.channel].loader.hasNew;
  }

  get currentChannel(): Pick<ChannelMessages, 'loaded' | 'failed'> {
    return this.channels[this.view.channel];
  }

  get privateLoader() {
    return this.channels[ChatChannel.PRIVATE].loader;
  }

  get conversations() {
    return ChatRules.conversations(this.channels[ChatChannel.PRIVATE].chats, playerStore.id);
  }

  private partnerOf(chat: ChatRecord) {
    return ChatRules.partnerId(chat, playerStore.id);
  }

  private async loadChannel(channel: ChatChannel) {
    this.setChats(channel, await this.channels[channel].loadNew());
  }

  /** Keeps the current messages if the request fails. */
  async loadNew(channel: ChatChannel) {
    if (!(await ensureModulesInitialized())) return;
    try {
      await this.loadChannel(channel);
    } catch (error) {
      logger.warn('Messages could not be loaded', error);
    }
  }

  /** Loads the player's new message, and all that others have sent before it. */
  async reloadAfterSend(channel: ChatChannel) {
    this.channels[channel].outdated = true;
    this.channels[channel].loader.setHasNew(true);
    await this.loadNew(channel);
  }

  private setChats(channel: ChatChannel, chats: readonly ChatRecord[]) {
    const list = this.channels[channel];
    const previous = new Map(list.chats.map((chat) => [chat.id, chat]));
    for (const chat of chats) {
      const before = previous.get(chat.id);
      // A reload creates new records without translations. Copying them by id keeps the translated
      // text on screen and saves another request, since a translated record is no longer
      // `translatable`.
      if (before && before !== chat) chat.setTranslation(before.translatedMessage, before.sourceLocale);
    }
    // Sorts a copy, by id as text. Other code relies on the newest message being last, so later
    // messages need ids that sort higher.
    runInAction(() => (list.chats = [...chats].sort((a, b) => (a.id < b.id ? -1 : 1))));
    // Must come before the marks are changed: it sets the player under whose key they are stored.
    // For the same player it does nothing.
    this.readMarks.load(playerStore.id);
    // Keep the read marks until the newest messages have loaded: a mark can belong to one of them.
    if (!list.loader.hasNew) this.removeOldMarks(channel);
    if (channel === this.view.channel) this.markRead();
    if (channel !== ChatChannel.PRIVATE) void this.translateNewest(list);
  }

  private removeOldMarks(channel: ChatChannel) {
    if (channel !== ChatChannel.PRIVATE)
      return this.readMarks.keepOnly(this.readMarksKeyOf(channel), idsOf(this.channels[channel].chats));
    // `partners` returns a new array, so `keepOnly` can remove emptied conversations from the map
    // during the loop.
    for (const partner of this.readMarks.partners)
      this.readMarks.keepOnly(partner, idsOf(this.exchangedWith(partner)));
  }

  private exchangedWith(playerId: string) {
    return this.channels[ChatChannel.PRIVATE].chats.filter((chat) => this.partnerOf(chat) === playerId);
  }

  private async translateNewest({ chats }: ChannelMessages) {
    // Skips the player's own messages, shared content, blank texts and those already translated.
    // Of 25 that remain, the newest 20 are sent; the other 5 have to wait for a later update of
    // the list.
    const foreign = chats.filter((chat) => chat.fromId !== playerStore.id && chat.translatable);
    await this.translate(foreign.slice(-MAX_AUTO_TRANSLATIONS));
  }

  async translate(chats: readonly ChatRecord[]) {
    const { translations, locales } = await translate(chats);
    // A reload during the request replaces the messages, so search for them again.
    for (const list of Object.values(this.channels))
      for (const chat of list.chats) chat.setTranslation(translations[chat.id], locales[chat.id]);
  }

  addPrivate(chat: ChatRecord) {
    const { chats } = this.channels[ChatChannel.PRIVATE];
    // The same message can arrive twice, for example in a response and in a reload. The id
    // decides, and the record already held stays.
    if (!chats.some(({ id }) => id === chat.id)) this.setChats(ChatChannel.PRIVATE, [...chats, chat]);
  }

  remove(channel: ChatChannel, isGone: (chat: ChatRecord) => boolean) {
    const { chats } = this.channels[channel];
    this.setChats(
      channel,
      chats.filter((chat) => !isGone(chat)),
    );
  }

  removeConversation(playerId: string) {
    this.remove(ChatChannel.PRIVATE, (chat) => this.partnerOf(chat) === playerId);
    if (this.view.playerId === playerId) this.selectView(FIRST_VIEW);
  }

  selectView(view: ChatView) {
    // Kept for the comparison below, because the next line replaces the view. A switch between two
    // private conversations leaves the countdown, caret and mentions alone; a switch of channel
    // resets the last two but keeps the text.
    const { channel } = this.view;
    runInAction(() => (this.view = view));
    this.markRead();
    if (channel !== view.channel) {
      this.applyCooldown();
      // The mentioned players might not be members of the new channel.
      this.updateDraft({ mentioned: [], caret: 0 });
    }
    // `chats` and `hasNew` already refer to the new view here. An empty list loads even if nothing
    // was announced.
    if (!this.chats.length || this.hasNew) void this.loadNew(view.channel);
  }

  updateDraft(part: Partial<ChatDraft>) {
    runInAction(() => (this.draft = { ...this.draft, ...part }));
  }

  setViewing(viewing: boolean) {
    runInAction(() => (this.viewing = viewing));
    this.markRead();
  }

  private readMarksKeyOf(channel: ChatChannel, playerId = ''): ReadMarksKey {
    if (channel === ChatChannel.PRIVATE) return playerId;
    return channel === ChatChannel.GUILD ? 'guild' : 'public';
  }

  private markRead() {
    const { channel, playerId } = this.view;
    const key = this.readMarksKeyOf(channel, playerId);
    // The key is empty if the private channel is open without a conversation. Then no messages are
    // shown that could be marked.
    if (!this.viewing || !key) return;
    this.readMarks.load(playerStore.id);
    this.readMarks.add(key, idsOf(this.chats));
  }

  private isShown(channel: ChatChannel, playerId?: string) {
    return this.viewing && this.view.channel === channel && this.view.playerId === playerId;
  }

  conversationAttention(playerId: string) {
    // A conversation without loaded messages counts as read.
    const unread = !this.readMarks.hasAll(playerId, idsOf(this.exchangedWith(playerId)));
    return unread && !this.isShown(ChatChannel.PRIVATE, playerId);
  }

  channelAttention(channel: ChatChannel.PUBLIC | ChatChannel.GUILD) {
    if (this.isShown(channel)) return false;
    const { chats, loader } = this.channels[channel];
    if (!this.readMarks.hasAll(this.readMarksKeyOf(channel), idsOf(chats))) return true;
    const announced = evictStore.isEvicted(ChatRules.channelToNotice(channel));
    // A reconnect sets `hasNew` without any notice. That is enough for a channel with messages,
    // but an empty one also needs a notice, or it would ask for attention with nothing to show.
    return chats.length ? announced || loader.hasNew : announced && loader.hasNew;
  }

  get attention() {
    // Private chat counts only loaded messages, while the other channels also react to announced
    // ones.
    return CHAT_CHANNELS.some((channel) =>
      channel === ChatChannel.PRIVATE
        ? this.conversations.some(({ playerId }) => this.conversationAttention(playerId))
        : this.channelAttention(channel),
    );
  }

  startCooldown(channel: ChatChannel, enableAt?: number | null) {
    // Each response contains `enableAt`. Restart the countdown only if the value has changed.
    if (!enableAt || enableAt === this.enableAt) return;
    this.enableAt = enableAt;
    // `enableAt` includes the delay of the channel it came from. Subtracting that gives the time
    // of the message, to which `applyCooldown` adds the delay of the open channel. For a public
    // message at second 100, `enableAt` is 110, but a private one can follow at 101.
    this.chatAt = enableAt - ChatRules.delayMs(channel);
    this.applyCooldown();
  }

  private applyCooldown() {
    this.cooldown.start(this.chatAt + ChatRules.delayMs(this.view.channel));
  }

  /** Seconds until the player can send the next message. */
  get disable() {
    return this.cooldown.seconds;
  }
}

export const chatStore: ChatStore = registerStore('chatStore', new ChatStore());
