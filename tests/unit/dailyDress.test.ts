import { beforeEach, expect, test, vi } from 'vitest';
import { bundle } from '../../art/letterDress';
import { friendSkeleton } from '../../art/letterDress/skeletons';
import type { Node } from '../../src/engine';
import { optionLook, smile, startLook } from '../../src/game/letterdress/looks';
import { Device, newRun } from '../newRun';

const FRIENDS = [1, 2, 3, 4, 5, 6, 7, 8];
const STEPS = [1, 2, 3, 4];
const OPTIONS = [1, 2, 3];

let device: Device;

beforeEach(() => {
  device = new Device();
  for (const method of ['debug', 'warn'] as const) vi.spyOn(console, method).mockImplementation(() => {});
});

test.each(FRIENDS)('friend %i wears every picture that is drawn, in slots that the figure has', (friend) => {
  const options = STEPS.flatMap((step) => OPTIONS.map((option) => optionLook(friend, step, option)));
  const looks = [startLook(friend), smile(friend), ...options];
  const drawn = new Set(bundle.pictures.map(({ name }) => name).filter((name) => name.startsWith(`s${friend}_`)));
  const slots = friendSkeleton(friend).slots.map(({ name }) => name);
  expect(slots).toEqual(expect.arrayContaining(looks.flatMap(Object.keys)));
  // Second layers may be missing, the first ones not.
  for (const look of options) expect(drawn).toContain(Object.values(look)[0]);
  for (const picture of looks.flatMap((look) => Object.values(look))) drawn.delete(picture);
  expect([...drawn]).toEqual([`s${friend}_friend`, `s${friend}_friend_happy`]);
});

test.each(FRIENDS)('friend %i bends as a whole, with her feet on the ground and her face unbent', (friend) => {
  const bent = friendSkeleton(friend).slots.flatMap(({ bends }) => bends ?? []);
  for (const bends of bent) {
    for (let x = -320; x <= 320; x += 40)
      for (let y = -150; y <= 1090; y += 40)
        expect(
          Object.values(bends(x, y)).reduce((sum, share) => sum + share),
          `${x}, ${y}`,
        ).toBeCloseTo(1);
    expect(bends(30, 1030).root).toBe(1);
  }
  for (const x of [-100, 0, 100]) expect(bent[0](x, 200).head).toBe(1);
});

test.each([
  [2, 1, 3, { s2_change1: 's2_change1_3', s2_change1_3: 's2_change1_3_1' }],
  [5, 2, 1, { s5_change2: 's5_change2_1', s5_change2_3: 's5_change2_1_1' }],
  [7, 2, 1, { s2_change2: 's7_change2_2' }],
  [7, 1, 1, { s2_change1: 's7_change1_2_1', s2_change1_3: 's7_change1_2_2' }],
  [8, 3, 3, { s2_change3: 's8_change3_4_1', s8_change3_4_2: 's8_change3_4_2' }],
])('friend %i, step %i, option %i', (friend, step, option, look) => {
  expect(optionLook(friend, step, option)).toEqual(look);
});

/** A player opens the photo booth. Videos are answered by the test. */
async function openBooth(friend: number, stored: Record<string, string> = {}, patience = 0.5) {
  for (const [key, text] of Object.entries(stored)) device.texts.set(key, text);
  const { bundles, director, Toggle } = await newRun(device);
  bundles.useLoader((name, done) => done(undefined, { manifest: { name, pages: [], sprites: {} }, pages: [] }));
  bundles.load('common');
  const { AdsManager } = await import('../../src/common/AdsManager');
  const { GoldData } = await import('../../src/game/DataMgr/GoldData');
  const { GamePersonData } = await import('../../src/game/DataMgr/GamePersonData');
  const { PageMgr } = await import('../../src/game/UI/PageMgr');
  const { TopInfo } = await import('../../src/game/UI/TopInfo');
  const { registerTemplates } = await import('../../src/scenes/templates');
  const { canvasScene } = await import('../../src/scenes/canvas');
  const { currencyBar } = await import('../../src/scenes/parts/currencyBar');
  const { tap } = await import('../press');
  const videos: { placement: string; onSeen: () => void }[] = [];
  const playAd = (placement: string, onSeen: () => void) => void videos.push({ placement, onSeen });
  AdsManager.Instance = { playAd } as unknown as InstanceType<typeof AdsManager>;
  registerTemplates();
  director.run(canvasScene('scene', [], [currencyBar()]));
  PageMgr.Instance.ShowChangePage(friend);
  const page = () => director.find('Canvas/UI/changePage');
  const find = (name: string) => [...page()!.walk()].find((node) => node.name === name)!;
  const step = (seconds: number) => {
    for (let frame = 0; frame < seconds * 30; frame++) director.step(1 / 30);
  };
  const press = (node: Node) => {
    tap(node);
    step(0.5);
  };
  step(patience);
  const card = (ofStep: number, option: number) => find('Rect').find(`${ofStep}/${option}`)!;
  return {
    money: GoldData.Instance,
    profile: GamePersonData.Instance,
    shownDiamonds: () => TopInfo.Instance!.diamondCount.text,
    videos,
    page,
    find,
    step,
    press: (name: string) => press(find(name)),
    choose: (ofStep: number, option: number) => press(card(ofStep, option)),
    isWorn: (ofStep: number, option: number) => card(ofStep, option).getComponent(Toggle)!.isOn,
    isOpen: (name: string) => !!director.find(`Canvas/UI/${name}`),
  };
}

test("friend 1's makeover ends with the shoes and pays once, at the moment of the photo", async () => {
  const { choose, find, money, page, press, profile, step } = await openBooth(1, { DiamondNum: '7' });
  for (const chosen of [1, 2, 4]) {
    choose(chosen, 1);
    press('rightBtn');
  }
  expect([find('confirmBtn').active, find('rightBtn').active]).toEqual([false, false]);
  choose(3, 1);
  press('confirmBtn');
  expect([money.GetDiamondNum(), device.texts.get('DiamondNum')]).toEqual([37, '37']);
  step(3);
  press('close');
  step(3);
  expect([page(), money.GetDiamondNum(), profile.GetChangePersonReward()]).toEqual([undefined, 37, [1]]);
});

test('the second half of a double tap that opens the booth buys nothing', async () => {
  const { find, money, step } = await openBooth(1, { GoldNum: '500' }, 0);
  const { tap } = await import('../press');
  const card = [1, 2, 3].map((option) => find('Rect').find(`1/${option}`)!).find((each) => each.find('gold')!.active)!;
  tap(card);
  expect(money.GetGoldNum()).toBe(500);
  step(0.5);
  tap(card);
  expect(money.GetGoldNum()).toBe(400);
});

test('a double tap on an arrow turns one page', async () => {
  const { find, press, step } = await openBooth(1);
  const { tap } = await import('../press');
  const { ChangePageUI } = await import('../../src/game/letterdress/ChangePageUI');
  const page = find('changePage').getComponent(ChangePageUI)!;
  const pages = ['rightBtn', 'rightBtn', 'leftBtn'].map((arrow) => {
    tap(find(arrow));
    step(0.1);
    press(arrow);
    return page.cStep;
  });
  expect(pages).toEqual([2, 3, 2]);
});

test('a friend who has been dressed before brings no diamonds', async () => {
  const { choose, find, money, page, press, step } = await openBooth(5, {
    DiamondNum: '7',
    ChangeLetterPerson: '[5]',
  });
  for (let i = 0; i < 3; i++) press('rightBtn');
  choose(4, 1);
  press('confirmBtn');
  expect(find('diamond').active).toBe(false);
  step(3);
  press('close');
  expect([page(), money.GetDiamondNum()]).toEqual([undefined, 7]);
});

test('frames that were left empty call the player back, and the photo shows a happy friend all the same', async () => {
  const { choose, find, press, shownDiamonds, step } = await openBooth(3, { DiamondNum: '7' });
  const waiting = () => find('film').children.flatMap(({ name, active }) => (name === 'light' ? [active] : []));
  for (let i = 0; i < 3; i++) press('rightBtn');
  choose(4, 3);
  expect([waiting(), find('finger').active]).toEqual([[true, true, true, false], true]);
  press('frame2');
  choose(2, 2);
  expect(waiting()).toEqual([true, false, true, false]);
  press('confirmBtn');
  step(4);
  expect(shownDiamonds()).toBe('7');
  press('close');
  step(3);
  expect(shownDiamonds()).toBe('37');
});

test.each([
  { dressed: '[3]', photo: 'data:image/jpeg,', shown: 'photo' },
  { dressed: '[3]', photo: 'data:broken', shown: 's3_friend_happy' },
  { dressed: '[3]', shown: 's3_friend_happy' },
  // taken for a player before
  { dressed: '[4]', photo: 'data:image/jpeg,', shown: 's3_friend' },
])('with $dressed dressed and the photo $photo, friend 3 sends $shown', async ({ dressed, photo, shown }) => {
  class FakeImage {
    src = '';
    width = 310;
    height = 597;
    async decode() {
      if (this.src.includes('broken')) throw new Error('broken');
    }
  }
  vi.stubGlobal('Image', FakeImage);
  const { step } = await openBooth(1, { ChangeLetterPerson: dressed, ...(photo && { PictureFriend3: photo }) });
  const { PageMgr } = await import('../../src/game/UI/PageMgr');
  const { FriendPicture } = await import('../../src/game/letterdress/FriendPicture');
  const { sprite, mount } = PageMgr.Instance.ShowFirstLetter(3)!.findComponent(FriendPicture)!;
  await new Promise((resolve) => setTimeout(resolve));
  step(0.1);
  expect([mount.isLive && 'photo', sprite.node.isLive && sprite.picture].filter(Boolean)).toEqual([shown]);
  vi.unstubAllGlobals();
});

test('an option that could not be paid is not worn and can be tapped again', async () => {
  const { choose, isOpen, isWorn, money, find } = await openBooth(1, { GoldNum: '99' });
  choose(1, 1);
  choose(1, 2);
  expect([isWorn(1, 1), isWorn(1, 2), isOpen('ADGoldPage')]).toEqual([true, false, true]);
  find('Rect');
  money.SetGoldNum(61);
  const { director } = await import('../../src/engine');
  director.find('Canvas/UI/ADGoldPage')!.destroy();
  choose(1, 2);
  expect([isWorn(1, 1), isWorn(1, 2), money.GetGoldNum()]).toEqual([false, true, 60]);
  choose(1, 1);
  choose(1, 2);
  expect(money.GetGoldNum()).toBe(60);
});

test('a video opens its option when it has been seen, and harms nobody after the page has gone', async () => {
  const { choose, isWorn, page, press, step, videos } = await openBooth(1);
  choose(1, 3);
  choose(1, 3);
  expect([videos.map(({ placement }) => placement), isWorn(1, 3)]).toEqual([['50075', '50075'], false]);
  videos[0].onSeen();
  expect(isWorn(1, 3)).toBe(true);
  press('rightBtn');
  choose(2, 2);
  page()!.destroy();
  for (const { onSeen } of videos) onSeen();
  step(1);
  expect(device.texts.get('LockStrArray')).toBe('["friend1_1_3","friend1_2_2"]');
});

test('a makeover outlives a reload, as it is paid and as it is worn, and ends with the photo', async () => {
  const stored = { GoldNum: '300', ChangeLetterPerson: '[3]', GetLetterPerson: '[3]', LockStrArray: '["1_16_3"]' };
  const letters = async () => {
    const { PageMgr } = await import('../../src/game/UI/PageMgr');
    const { DressUpBtn } = await import('../../src/game/letterdress/DressUpBtn');
    return [PageMgr.Instance.ShowLetterPage()!, PageMgr.Instance.ShowFirstLetter(3)!].map(
      (letter) => letter.findComponent(DressUpBtn)!,
    );
  };
  const before = await openBooth(4, stored);
  const [, ownLetter] = await letters();
  expect(ownLetter.ad.active).toBe(true);
  ownLetter.open(3, true);
  before.videos[0].onSeen();

  const bought = await openBooth(3);
  bought.choose(1, 2);
  bought.choose(1, 1);
  bought.videos[0].onSeen();
  expect(bought.money.GetGoldNum()).toBe(200);
  for (let i = 0; i < 3; i++) bought.press('rightBtn');
  for (const free of [2, 3, 2]) bought.choose(4, free);

  const again = await openBooth(3);
  expect([again.isWorn(1, 1), again.isWorn(4, 2), again.find('confirmBtn').active]).toEqual([true, true, true]);
  again.choose(1, 2);
  again.choose(1, 1);
  expect([again.isWorn(1, 1), again.videos, again.money.GetGoldNum()]).toEqual([true, [], 200]);
  const [letter, own] = await letters();
  expect([letter.ad.active, own.ad.active]).toEqual([false, false]);
  const { ChangePageUI } = await import('../../src/game/letterdress/ChangePageUI');
  again.find('changePage').getComponent(ChangePageUI)!.ConfirmBtnClick();
  expect([letter.ad.active, device.texts.get('LockStrArray')]).toEqual([true, '["1_16_3"]']);
  const next = await openBooth(3);
  expect([next.isWorn(1, 1), next.isWorn(4, 2)]).toEqual([false, false]);
});
