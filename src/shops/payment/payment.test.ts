/*
 * Tests the products with their texts, the cache of local prices and the start of a purchase. The
 * platform comes from a mocked module that reads `device`, so a test can switch between browser
 * and phone. The device's store and the server client are replaced through `provide`, while the
 * product configuration is the real one. Each test starts in a browser in the environment `prod`,
 * and the tests that need something else change it. Some tests hold back an answer to check what
 * happens in the meantime.
 */
import { beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { provide } from '@/core/container';
import { deferred } from '@/core/deferred';
import { EnvConfig } from '@/core/env-config';
import { locationStore } from '@/core/location-store';
import { ROUTES } from '@/core/routes';
import { registerStoreStarter } from '@/core/store-tiers';
import { currentTranslation, setTranslation } from '@/i18n-shared';
import { I18N_EN_US } from '@/i18n/en-US';
import { RsocketClient } from '@/net/rsocket-client';
import { AuthProvider, PaymentProvider } from '@/proto-enums';
import { identityStore } from '@/shell/account/identity-store';
import { splitBonusDesc } from './bonus-desc';
import { PaymentProductType, paymentIds } from './catalogue';
import { NativePurchases } from './native-purchases';
import { PaymentConfig } from './payment-config';
import { PaymentHelper } from './payment-helper';
import { PaymentPriceService } from './payment-price-service';
import { openGuestLinkRequiredDialog, openWebPurchaseDialog } from './screens/pay-dialogs';

/**
 * Vitest moves `vi.mock` above the imports, so an object that its factory uses has to be created
 * in `vi.hoisted`.
 */
const device = vi.hoisted(() => ({ platformName: 'web' }));
vi.mock('@/platform/native', () => ({
  isNative: false,
  // A getter, so that code which reads the platform again sees the value of the current test. A
  // plain property would keep the first one.
  get platformName() {
    return device.platformName;
  },
}));
// Replaces the functions that open dialogs with mocks, so that their calls can be counted without
// rendering anything.
vi.mock('./screens/pay-dialogs');

const { google, apple, paypal } = PaymentProvider;
const config = new PaymentConfig();
/**
 * Only for ids that exist: the `!` hides a missing product from the type checker.
 */
const product = (id: number) => config.cfg(id, google)!;

// The expected names and descriptions are English, so this translation has to be set before any
// test reads them.
beforeAll(() => setTranslation(I18N_EN_US));
beforeEach(() => {
  device.platformName = 'web';
  EnvConfig.env = 'prod';
  // Removes the recorded calls, but keeps answers that were set with `mockResolvedValue`.
  vi.clearAllMocks();
});

describe('products', () => {
  it.each([
    [100099, 100, 1, false, '100 Diamonds', ''],
    [102999, 3660, 30, false, '3,660 Diamonds', 'Extra 22%'],
    [109999, 13000, 100, false, '13,000 Diamonds', 'Extra 30%'],
    [200101, 500, 5, true, null, ''],
    [200303, 600, 6, true, 'Daily Value Pack', ''],
    [200402, 3000, 30, true, 'Premium Battle Pass', ''],
  ])('product %i gives %i diamonds and %i VIP experience', (id, diamonds, vipExp, marked, name, desc) => {
    const { t } = currentTranslation;
    const cfg = product(id);
    expect([PaymentHelper.sumDiamond(cfg), PaymentHelper.sumVipExp(cfg)]).toEqual([diamonds, vipExp]);
    // The marker contains the product's own id, for example `38/200101:`. A marker with the id of
    // another product doesn't count.
    expect(cfg.gain.some(({ valueId }) => valueId === `38/${id}:`)).toBe(marked);
    // A null in the table means that the name isn't checked.
    if (name) expect(PaymentHelper.getName(t, cfg)).toBe(name);
    expect(PaymentHelper.desc(t, cfg)).toBe(desc);
  });

  it('all products have the same ids in both stores', () => {
    expect(paymentIds).toHaveLength(17);
    // The lists are compared by position, so both stores must also keep the order of `paymentIds`.
    for (const provider of [google, apple])
      expect(config.cfgs(provider).map(({ productId }) => productId)).toEqual(
        paymentIds.map((id) => `quarnveil_${id}`),
      );
    expect(config.cfgs(google).filter(({ cfgType }) => cfgType === PaymentProductType.store)).toHaveLength(9);
    // A provider that was dropped throws instead of giving an empty list.
    expect(() => config.cfgs(paypal)).toThrow('no longer supported');
  });

  // Nothing can be bought in a browser, so `tryCfg` finds nothing there, but `displayCfg` still
  // shows the products of Google. An unknown id such as 123 gives null on all three platforms.
  it.each([
    ['web', null, google],
    ['android', google, google],
    ['ios', apple, apple],
  ])('on %s, players buy from provider %s and see the products of provider %s', (platform, bought, shown) => {
    device.platformName = platform;
    expect(config.tryCfg(200402)?.provider ?? null).toBe(bought);
    expect(config.displayCfg(200402)?.provider).toBe(shown);
    expect(config.displayCfg(123)).toBeNull();
  });

  // Amounts are in millionths, so 4990000 is 4.99. If the currency is empty or invalid, or the
  // amount is empty, the reference amount of product 200301 appears: $1.99.
  it.each([
    ['EUR', '4990000', /4[.,]99/],
    ['', '4990000', '$1.99'],
    ['EUR', '', '$1.99'],
    ['no money', '4990000', '$1.99'],
  ])('formats a payment of %s %s as %s', (currency, micros, text) => {
    const paid = PaymentHelper.formatPaidAmount(currentTranslation.t, product(200301), currency, micros);
    expect(paid).toMatch(text);
  });
});

// The percentage can have decimals or start with the sign, and the spaces around it are removed.
// Without a percentage, the whole text is the label and the other parts are undefined, not empty.
it.each([
  ['Extra 15%', 'Extra', '15%', ''],
  ['Bonus 12.5% more', 'Bonus', '12.5%', 'more'],
  ['15% extra', '', '15%', 'extra'],
  ['Ekstra %15', 'Ekstra', '%15', ''],
  ['More', 'More', undefined, undefined],
])('splits "%s" at the percentage', (text, label, percent, rest) => {
  expect(splitBonusDesc(text)).toEqual({ label, percent, rest });
});

describe('prices', () => {
  const requests: { knownVersion?: string | null }[] = [];
  let response: object | null;
  let territory: string;
  let service: PaymentPriceService;
  // A new service for each test, so that no prices or versions carry over. The replacements read
  // `territory` and `response` when they are called, so a test can change both between two loads.
  beforeEach(() => {
    requests.length = 0;
    territory = 'JP';
    service = new PaymentPriceService();
    provide(NativePurchases, { territory: async () => territory, purchase: vi.fn() });
    provide(RsocketClient, {
      request: async (request: object) => {
        requests.push(request);
        return response;
      },
    } as unknown as RsocketClient);
  });
  const load = (next: object | null) => {
    response = next;
    return service.ensureLoaded();
  };
  const yen = [{ cfgId: 100099, currency: 'JPY', amountMicros: '160000000' }];

  it.each([
    ['web', 'prod'],
    ['android', 'dev'],
    ['ios', 'local'],
  ])("prices aren't requested on %s in the environment %s", async (platform, env) => {
    device.platformName = platform;
    EnvConfig.env = env;
    // The answer would contain a price, so the null below shows that the service didn't even ask.
    await load({ prices: yen });
    expect([requests.length, service.loading, service.formatPrice(product(100099))]).toEqual([
      0,
      false,
      null,
    ]);
  });

  it('prices are cached by version and country', async () => {
    device.platformName = 'android';
    const first = service.ensureLoaded();
    // `loading` is already true, because the service sets it before it waits for anything.
    expect([service.ensureLoaded() === first, service.loading]).toEqual([true, true]);
    // Early enough: the service first waits for the territory, and the answer is read after that.
    response = { prices: yen, version: '7' };
    await first;
    // 160000000 millionths are 160 yen. Product 100199 isn't in the answer and has no price.
    expect(service.formatPrice(product(100099))).toMatch(/160$/);
    expect(service.formatPrice(product(100199))).toBeNull();
    await load({ notModified: true });
    expect(service.formatPrice(product(100099))).toMatch(/160$/);
    // The cached version is for another country: it must not be sent.
    territory = 'DE';
    await load(null);
    // The failed load before this one kept version 7 and the territory JP, so this request for DE
    // has no version either.
    await load({ prices: [], version: '8' });
    expect(service.formatPrice(product(100099))).toBeNull();
    expect(requests.map(({ knownVersion }) => knownVersion ?? null)).toEqual([null, '7', null, null]);
  });
});

describe('a purchase', () => {
  const { guest, google: linked } = AuthProvider;
  const purchase = vi.fn();
  const request = vi.fn();
  const account = (provider: AuthProvider) => ({ identities: [{ id: '1', provider }] });
  const open = (pathname: string) => locationStore.update({ pathname, search: '', hash: '', key: '' });
  // A disposed identity store has to load the account again, so the answer of `request` decides
  // who the player is.
  beforeEach(() => {
    device.platformName = 'android';
    provide(NativePurchases, { territory: async () => '', purchase });
    provide(RsocketClient, { request } as unknown as RsocketClient);
    registerStoreStarter(async () => true);
    identityStore.dispose();
    open(ROUTES.TABS_DIAMOND_STORE);
  });

  it.each([
    ['asks a guest only once to link the account', guest, 'android', 'link'],
    ['opens only one download dialog in a browser', linked, 'web', 'download'],
    ['starts only once on a phone', linked, 'android', 'store'],
    ['does nothing if the account failed to load', null, 'android', undefined],
  ])('after a double tap %s', async (_, provider, platform, expected) => {
    device.platformName = platform;
    request.mockResolvedValue(provider === null ? null : account(provider));
    // The second tap comes before the account has loaded for the first, so both are under way at
    // the same time.
    await Promise.all([PaymentHelper.pay(product(100099)), PaymentHelper.pay(product(100099))]);
    const opened = {
      link: openGuestLinkRequiredDialog,
      download: openWebPurchaseDialog,
      store: purchase,
    };
    // Gives one name for each call. If both taps opened the dialog, this would be `link` twice and
    // the comparison would fail.
    const called = Object.entries(opened).flatMap(([name, dialog]) =>
      vi.mocked(dialog).mock.calls.map(() => name),
    );
    expect(called).toEqual(expected ? [expected] : []);
  });

  it("doesn't start if the stores failed to start, because the player could be a guest", async () => {
    registerStoreStarter(async () => false);
    await PaymentHelper.pay(product(100099));
    expect(purchase).not.toHaveBeenCalled();
  });

  it.each([
    ['is for the product tapped last', ROUTES.TABS_DIAMOND_STORE, [[product(100099)]]],
    ["doesn't start if the player has left the shop", ROUTES.TAB_HOME, []],
  ])('on a slow connection %s', async (_, page, purchases) => {
    const load = deferred<object>();
    request.mockReturnValue(load.promise);
    // Both taps wait for the account. Once it arrives, only the later one, for product 100099, may
    // go on.
    const taps = [109999, 100099].map((id) => PaymentHelper.pay(product(id)));
    // The page changes before the answer arrives. In the first case it is still the shop, in the
    // second the player is elsewhere and the purchase is dropped.
    open(page);
    load.resolve(account(linked));
    await Promise.all(taps);
    expect(purchase.mock.calls).toEqual(purchases);
  });
});
