import { readFileSync } from 'node:fs';
import { TextureSource } from 'pixi.js';
import { beforeEach, expect, test, vi } from 'vitest';
import type { Node, Size } from '../../src/engine';
import type { BundleManifest } from '../../src/engine/manifest';
import { CHAPTERS } from '../../tables/chapterNumbers';
import { Device } from '../newRun';
import { openPages } from '../openPages';

let device: Device;

beforeEach(() => {
  device = new Device();
  for (const method of ['debug', 'warn'] as const) vi.spyOn(console, method).mockImplementation(() => {});
});

const openScene = (stored?: Record<string, string>) => openPages(device, stored);

test.each([
  ['', '奥莉'],
  ['  ', '奥莉'],
  ['<b>$&x', '<b>$&x'],
])('the name "%s" greets the player as it was typed, or as the first preset', async (typed, name) => {
  const { events, find, pages, press, step, textOf, EditBox } = await openScene();
  const log: string[] = [];
  for (const event of ['ShowPerson', 'onShowTopUI', 'onRefreshIcon', 'onShowTaskBtn', 'onShowTip'] as const)
    events.on(event, (value?: unknown) => log.push(`${event} ${value}`));
  pages.ShowInputPage();
  step(0.1);
  for (let i = 0; i < 16; i++) press('InputPage randomBtn');
  expect(textOf('InputPage name')).toBe('奥莉');
  find('InputPage')!.findComponent(EditBox)!.enter(typed);
  press('InputPage confirmBtn');
  expect([find('InputPage'), device.texts.get('PersonName')]).toEqual([undefined, name]);
  step(3);
  expect(textOf('talkPage Txtlabel')).toBe(`${name}，这就是你们的改造对象吗？啧啧啧，我只能祝你好运了。`);
  press('talkPage clickNode');
  expect(log).toEqual(['ShowPerson true', 'onShowTopUI false']);
  step(1);
  expect(log.slice(2)).toEqual(['onShowTopUI true', 'onRefreshIcon undefined', 'onShowTaskBtn true', 'onShowTip 1']);
});

test('a dialogue takes one tap a line, and a new one takes its place without the old callback', async () => {
  const { pages, press, step, textOf, isShown, TalkInfo, TalkScale } = await openScene();
  const lines = ['一一一一', '二二二二'].map((text, i) => new TalkInfo(text, 'npc1_emo1', '', '米雅', i + 1));
  const log: string[] = [];
  pages.ShowTalkPage(lines, TalkScale.House, () => log.push('old'));
  step(0.5);
  // The line has only just come.
  press('talkPage boxNode');
  step(0.6);
  expect([textOf('talkPage Txtlabel'), isShown('talkPage leftName')]).toEqual(['一一一一', true]);
  press('talkPage clickNode');
  step(0.6);
  expect([textOf('talkPage Txtlabel'), isShown('talkPage leftName')]).toEqual(['二二二二', false]);
  pages.ShowTalkPage(lines.slice(0, 1), TalkScale.House, () => log.push('new'));
  step(1);
  press('talkPage clickNode');
  press('talkPage clickNode');
  step(1);
  expect([log, isShown('talkPage boxNode')]).toEqual([['new'], false]);
});

test('a tap that comes too early for a new dialogue does not keep the next one from going on', async () => {
  const { pages, press, step, textOf, TalkInfo, TalkScale } = await openScene();
  const lines = ['一', '二'].map((text) => new TalkInfo(text, 'npc1_emo1', '', '米雅', 1));
  pages.ShowTalkPage(lines, TalkScale.House);
  step(0.6);
  press('talkPage clickNode');
  step(0.3);
  press('talkPage clickNode');
  expect(textOf('talkPage Txtlabel')).toBe('二');
});

/** Half of a head, with short hair. */
const HALF_HEAD = 100;

test.each([1, 2])('whoever speaks to the team on side %s hides nobody, and no edge cuts a head', async (side) => {
  const { find, pages, step, TalkInfo, TalkScale } = await openScene();
  const line = new TalkInfo('一', 'npc3_emo1', 'union1', '苏珊', side);
  for (const layout of [TalkScale.Normal, TalkScale.MakeUp, TalkScale.DressUp, TalkScale.House]) {
    pages.ShowTalkPage([line], layout);
    step(2);
    const figures = find('talkPage/figures')!.children;
    expect(figures.map(({ name }) => name).at(-1)).toBe(side === 1 ? 'rightNode' : 'leftNode');
    const faces = [...find('talkPage/figures')!.walk()].filter(({ name }) => name === 'face');
    const edges = faces.flatMap((face) => [-HALF_HEAD, HALF_HEAD].map((x) => Math.abs(face.toWorld({ x, y: 0 }).x)));
    expect(Math.max(...edges)).toBeLessThanOrEqual(375);
  }
});

test('a dialogue can be read after one that closed in a single long frame', async () => {
  const { pages, press, step, textOf, opacityOf, director, TalkInfo, TalkScale } = await openScene();
  const say = (text: string) => pages.ShowTalkPage([new TalkInfo(text, 'npc1_emo1', '', '米雅', 1)], TalkScale.House);
  say('一');
  step(2);
  press('talkPage clickNode');
  director.step(2);
  say('二');
  step(2);
  expect([textOf('talkPage Txtlabel'), opacityOf('talkPage Txtlabel')]).toEqual(['二', 255]);
});

test.each([
  [1, 'getBtn', 15, 5],
  [1, 'ADBtn', 30, 10],
  [2, 'getBtn', 30, 15],
  [2, 'ADBtn', 60, 30],
])('a gift of kind %i pays once by its %s: %i gold and %i diamonds', async (kind, button, gold, diamonds) => {
  const { find, pages, press, step, component, director, node, AdsManager, GoldData } = await openScene();
  const adverts = component(AdsManager);
  director.scene!.add(node('adverts', {}, adverts));
  const answers: (() => void)[] = [];
  adverts.playAd = (_, seen) => void answers.push(seen!);
  pages.ShowGiftPage(kind);
  step(5);
  press('giftPage ADBtn');
  if (button === 'ADBtn') answers[0]();
  else press('giftPage getBtn');
  // The video may still answer, and more than once.
  answers[0]();
  const balances = () => [GoldData.Instance.GetGoldNum(), GoldData.Instance.GetDiamondNum()];
  expect(balances()).toEqual([10 + gold, 3 + diamonds]);
  step(3);
  expect(balances()).toEqual([10 + gold, 3 + diamonds]);
  expect([!!find('giftPage'), !!find('heartPage')]).toEqual([false, kind === 2]);
});

test.each([
  ['ADGoldPage', 'box', 'ADBtn', 'GoldNum'],
  ['energyBox', 'diamondBtn', 'diamondBtn', 'DiamondNum'],
  ['Lottery', 'oneBtn', 'oneBtn', 'DiamondNum'],
  ['Lottery', 'tenBtn', 'tenBtn', 'DiamondNum'],
  ['letterPage', 'getBtn', 'getBtn', 'DiamondNum'],
])('the number in the %s on its %s is what its %s moves', async (page, place, button, balance) => {
  const { find, pages, press, step, component, director, node, AdsManager, ConfigManager, Label } = await openScene({
    DiamondNum: '500',
    GetLetterPerson: '[1]',
  });
  // The prizes would mix with the price.
  ConfigManager.Instance.getLotteryConfs = () => [
    { id: 1, type: 1, count: 1, property: 1, items: Array.from({ length: 10 }, (_, i) => `drop1_lv${i + 1}`) },
  ];
  director.scene!.add(node('adverts', {}, component(AdsManager, { playAd: (_, onSeen) => onSeen?.() })));
  const open: Record<string, () => void> = {
    ADGoldPage: pages.ShowADGoldPage,
    energyBox: pages.ShowEnergyBox,
    Lottery: pages.showLotteryBox,
    letterPage: pages.ShowLetterPage,
  };
  open[page].call(pages);
  step(2);
  const named = (name: string, top: Node) => [...top.walk()].find((each) => each.name === name)!;
  const shown = named('amount', named(place, find(page)!)).getComponent(Label)!.text;
  const before = Number(device.texts.get(balance) ?? 10);
  press(`${page} ${button}`);
  expect(Math.abs(Number(device.texts.get(balance)) - before)).toBe(Math.abs(Number(shown)));
});

test('gold that comes while a task hides the currency bar is told of', async () => {
  const { find, pages, press, step, component, director, node, AdsManager } = await openScene();
  const { Tools } = await import('../../src/tools/Tools');
  const message = vi.spyOn(Tools, 'showMessage').mockReturnValue();
  director.scene!.add(node('adverts', {}, component(AdsManager, { playAd: (_, onSeen) => onSeen?.() })));
  const toldAt = (opacity: number) => {
    find('TopInfo')!.opacity = opacity;
    pages.ShowADGoldPage();
    step(2);
    press('ADGoldPage ADBtn');
    return message.mock.calls.length;
  };
  expect([toldAt(255), toldAt(0)]).toEqual([0, 1]);
});

test.each([
  [2, 40, 39, 'story2'],
  [7, 35, 34, 'story7'],
  [8, 34, 1, undefined],
])('before chapter %i the player climbs from rank %i to %i', async (...row) => {
  const [chapter, from, to, nextScene] = row;
  const { find, pages, step, ResourceManager } = await openScene({
    StoryID: String(chapter),
    PersonName: '小棠',
  });
  const { RankPageUI } = await import('../../src/game/UI/RankPageUI');
  const load = vi.spyOn(ResourceManager.Instance, 'loadScene').mockImplementation(() => {});
  pages.ShowRankPage();
  const { rows } = find('rankPage')!.getComponent(RankPageUI)!;
  const ranksOfPlayer = () => rows.flatMap((row, i) => (row.nameLabel.text === '小棠' ? [i + 1] : []));
  expect([rows.length, ranksOfPlayer()]).toEqual([40, [from]]);
  step(3.5);
  expect(ranksOfPlayer()).toEqual([to]);
  expect(rows[to - 1].likes).toBeGreaterThan(rows[to].likes);
  expect(rows.map((row) => row.num.text)).toEqual(rows.map((_, i) => (i < 3 ? '' : String(i + 1))));
  step(2);
  expect([load.mock.calls[0]?.[0], !!find('rankPage')]).toEqual([nextScene, !!nextScene]);
});

test('the ranking waits for a page that lies above it', async () => {
  const { pages, step, ResourceManager } = await openScene({ StoryID: '2' });
  const load = vi.spyOn(ResourceManager.Instance, 'loadScene').mockImplementation(() => {});
  pages.ShowRankPage();
  step(1);
  pages.ShowEnergyBox();
  step(20);
  expect(load).not.toHaveBeenCalled();
  pages.topPage!.destroy();
  step(3);
  expect(load).toHaveBeenCalledOnce();
});

test('the ranking stays open for those who touch it, until they go on', async () => {
  const { node, pages, press, step, ResourceManager } = await openScene({ StoryID: '2' });
  const load = vi.spyOn(ResourceManager.Instance, 'loadScene').mockImplementation(() => {});
  ResourceManager.Instance.registerScenes({ story7: () => node('story') });
  pages.ShowRankPage();
  step(1);
  press('rankPage Rect');
  step(20);
  expect(load).not.toHaveBeenCalled();
  press('rankPage nextBtn');
  expect(load.mock.calls).toEqual([['story2']]);
});

const tasks = (count: number) => JSON.stringify(Array.from({ length: count }, (_, i) => i + 1));

test('the handbook pays each reward once, when its task is finished, and can be left when none is left', async () => {
  const { find, pages, TaskData } = await openScene({ FinishStoryTask1: tasks(53) });
  const { HandbookPageUI } = await import('../../src/game/UI/HandbookPageUI');
  pages.ShowHandBookPage(true);
  const page = find('handbookPage')!.getComponent(HandbookPageUI)!;
  const taken = () => device.texts.get('StoryReward1');
  expect(page.changeClose.active).toBe(false);
  for (const reward of [1, 2, 1, 3]) page.GetBtnClick(reward);
  // The last task of the four is still to come.
  expect(taken()).toBe('[1,2]');
  TaskData.Instance.SetTaskFinish(54);
  page.GetBtnClick(4);
  expect([taken(), page.changeClose.active]).toEqual(['[1,2,4]', false]);
  page.GetBtnClick(3);
  expect([taken(), page.changeClose.active]).toEqual(['[1,2,4,3]', true]);
  pages.ShowHandBookPage(true);
  const again = find('handbookPage')!.getComponent(HandbookPageUI)!;
  expect([again.changePage.active, again.changeClose.active]).toEqual([true, true]);
});

test('the handbook keeps the new look to itself until the makeover is over', async () => {
  const { find, pages } = await openScene({ FinishStoryTask1: tasks(55), FinishStoryTask2: tasks(62) });
  const { HandbookPageUI } = await import('../../src/game/UI/HandbookPageUI');
  pages.ShowHandBookPage(false);
  const [finished, current] = find('handbookPage')!.getComponent(HandbookPageUI)!.entries;
  const portraits = [finished, current].map(({ before, after }) => [before.isLive, after.node.isLive]);
  expect(portraits).toEqual([
    [false, true],
    [true, false],
  ]);
});

test("a portrait hangs in the handbook as long as it shows the player's own choices", async () => {
  vi.stubGlobal(
    'Image',
    class {
      width = 276;
      height = 276;
      decode = async () => {};
    },
  );
  const { find, pages, Sprite } = await openScene({ FinishStoryTask1: tasks(55) });
  const { HandbookPageUI } = await import('../../src/game/UI/HandbookPageUI');
  const { storeChoices, storedChoices } = await import('../../src/game/chapter/choices');
  const choices = storedChoices(1, 'Dress');
  device.texts.set('PicturePerson1', JSON.stringify({ choices: JSON.stringify(choices), picture: 'data:image/webp,' }));
  const widthShown = async () => {
    pages.ShowHandBookPage(false);
    const page = find('handbookPage')!.getComponent(HandbookPageUI)!;
    await new Promise((resolve) => setTimeout(resolve));
    const { frame } = page.entries[0].after.node.getComponent(Sprite)!;
    page.CloseBtnClick();
    return frame?.width;
  };
  expect(await widthShown()).toBe(276);
  const [task] = Object.keys(choices).map(Number);
  storeChoices(1, 'Dress', { ...choices, [task]: choices[task] + 1 });
  expect(await widthShown()).toBeUndefined();
  vi.unstubAllGlobals();
});

test.each([
  ['the chapter', true],
  ['the list', false],
])('a comparison that %s has opened leads back there', async (_, isByChapter) => {
  const { find, pages, press } = await openScene({ FinishStoryTask1: tasks(54), StoryReward1: '[1,2,3,4]' });
  pages.ShowHandBookPage(isByChapter);
  if (!isByChapter) press('handbookPage changeBtn');
  press('handbookPage changeClose');
  expect(!find('handbookPage')).toBe(isByChapter);
});

test("the comparison's buttons lie below its pictures", async () => {
  const { find, pages } = await openScene({ FinishStoryTask1: tasks(54) });
  pages.ShowHandBookPage(true);
  const { HandbookPageUI } = await import('../../src/game/UI/HandbookPageUI');
  const { BLEED } = await import('../../src/scenes/kit');
  for (const { node, getBtn } of find('handbookPage')!.getComponent(HandbookPageUI)!.previews) {
    const view = node.find('view')!;
    const top = getBtn.y + (getBtn.height / 2 - BLEED) * getBtn.scale;
    expect(top).toBeLessThanOrEqual(view.y - view.height / 2);
  }
});

test("pictures of all old rooms fill the handbook's frames; a tap beside a large one closes it", async () => {
  const { bundles, find, pages, press, findFrame, Sprite } = await openScene({ FinishStoryTask1: tasks(54) });
  const { drag } = await import('../press');
  const manifest: BundleManifest = JSON.parse(readFileSync('generated/art/oldHomes/manifest.json', 'utf8'));
  bundles.useLoader((_, done) =>
    done(undefined, { manifest, pages: manifest.pages.map(() => new TextureSource({ width: 2048, height: 2048 })) }),
  );
  bundles.load('oldHomes');
  pages.ShowHandBookPage(false);
  const { HandbookPageUI } = await import('../../src/game/UI/HandbookPageUI');
  const page = find('handbookPage')!.getComponent(HandbookPageUI)!;
  const preview = page.previews[1];
  const gaps = (frame: Node, view: Size, chapter: number) => {
    const { x, y, scale } = frame.children[0];
    const { width, height, origin } = findFrame(`room${chapter}_before`)!;
    const [left, top] = [x - origin.x * scale, y + origin.y * scale];
    const edges = [left + view.width / 2, view.height / 2 - top];
    edges.push(view.width / 2 - left - width * scale, top - height * scale + view.height / 2);
    return edges.filter((gap) => gap > 0.01);
  };
  const standsOn = (set: Node) => [...set.walk()].map((each) => each.getComponent(Sprite)?.picture);
  for (const chapter of CHAPTERS) {
    page.ChangeBtnClick(chapter);
    const ground = `show${chapter}_ground`;
    expect(standsOn(page.previews[0].set)).toContain(ground);
    page.ShowBtnClick(1);
    expect(standsOn(page.set)).toContain(ground);
    page.ShowPageCloseBtnClick();
    expect(standsOn(page.set)).not.toContain(ground);
    expect(gaps(preview.frame, page.previewSize, chapter), `chapter ${chapter}`).toEqual([]);
    page.ShowBtnClick(2);
    const { width, height } = page.photo;
    const shown = { width: width / page.main.scale, height: height / page.main.scale };
    expect(gaps(page.main, shown, chapter), `chapter ${chapter}, large`).toEqual([]);
    press('handbookPage photo');
    expect(page.showPage.active).toBe(true);
    const beside = page.photo.toWorld({ x: 0, y: height / 2 + 60 });
    drag(beside);
    expect(page.showPage.active).toBe(false);
  }
});

test.each([
  ['was seen', 0, 20],
  ['failed', 1, 10],
])("the handbook's energy comes once when the box was closed before its video %s", async (_, answer, gain) => {
  const { find, pages, press, step, AdsManager } = await openScene();
  const { CombieGameData } = await import('../../src/game/combieGame/CombieGameData');
  let answers: (() => void)[] = [];
  AdsManager.Instance = {
    playAd: (_: string, ...callbacks: (() => void)[]) => {
      answers = callbacks;
    },
  } as never;
  const before = CombieGameData.Instance.getEnergy();
  pages.ShowGetEnergy();
  step(0.1);
  press('getenergy ADBtn');
  press('getenergy closeBtn');
  expect(find('getenergy')).toBeUndefined();
  answers[answer]();
  answers[answer]();
  expect(CombieGameData.Instance.getEnergy()).toBe(before + gain);
});

test.each([
  ["the handbook's energy", 'getenergy', 10],
  ["the merge board's extra energy", 'getBox', 7],
])('%s is paid, whichever button closes its box', async (_, box, amount) => {
  const { find, pages, press, step } = await openScene();
  const { CombieGameData } = await import('../../src/game/combieGame/CombieGameData');
  for (const button of ['getBtn', 'closeBtn']) {
    const before = CombieGameData.Instance.getEnergy();
    if (box === 'getBox') pages.ShowGetBox('drop8', amount);
    else pages.ShowGetEnergy();
    step(1);
    press(`${box} ${button}`);
    step(2);
    expect([find(box), CombieGameData.Instance.getEnergy() - before], button).toEqual([undefined, amount]);
  }
});

test.each([
  ['signBox', 'awardBtn', 'videoBtn'],
  ['getenergy', 'getBtn', 'ADBtn'],
  ['giftPage', 'getBtn', 'ADBtn'],
])('of two fingers in the %s the first one takes the reward or starts its video', async (page, take, watch) => {
  for (const names of [
    [take, watch],
    [watch, take],
  ]) {
    device = new Device();
    const { AdsManager, GoldData, component, director, find, node, pages, step, touches } = await openScene();
    const { PlatForms, PlatformTool } = await import('../../src/common/PlatformTool');
    const { CombieGameData } = await import('../../src/game/combieGame/CombieGameData');
    (await import('../../src/game/DataMgr/DataManager')).DataManager.Instance.init();
    const platform = component(PlatformTool, { platform: PlatForms.Wechat });
    director.scene!.add(node('services', {}, platform, component(AdsManager)));
    const balance = () => CombieGameData.Instance.getEnergy() + GoldData.Instance.GetGoldNum();
    const before = balance();
    if (page === 'signBox') pages.ShowSignBox();
    else if (page === 'getenergy') pages.ShowGetEnergy();
    else pages.ShowGiftPage(1);
    step(6);
    const buttons = names.map((name) => [...find(page)!.walk()].find((each) => each.name === name)!);
    const fingers = buttons.map((button, id) => [{ id, ...button.toWorld() }]);
    for (const finger of fingers) touches.start(finger);
    for (const finger of fingers) touches.end(finger);
    const isPaid = balance() > before;
    const isAsked = device.sent.some(({ cmd }) => cmd === '/c/openAdv');
    expect([isPaid, isAsked], names[0]).toEqual([names[0] === take, names[0] === watch]);
  }
});

test('the tip about the missions does not stay without them', async () => {
  const { find, pages, step } = await openScene();
  pages.ShowDiamondTipPage();
  step(0.6);
  expect(find('diamondTip')).toBeUndefined();
});

test('a page whose pictures are still loading opens when they have come, unless the player gives up', async () => {
  const { bundles, find, Node, pages, press, step, templates } = await openScene();
  for (const page of ['dailyPage', 'signBox']) templates.register('common', page, () => new Node(page));
  const arrive: (() => void)[] = [];
  bundles.useLoader((name, done) => {
    arrive.push(() => done(undefined, { manifest: { name, pages: [], sprites: {} }, pages: [] }));
  });
  const isOpen = (page: string) => !!find(page);
  pages.ShowDailyPage();
  step(1);
  press('waitingPage closeBtn');
  pages.ShowSignBox();
  step(1);
  expect(['signBox', 'waitingPage'].map(isOpen)).toEqual([false, true]);
  for (const come of arrive) come();
  step(1);
  expect(['signBox', 'dailyPage', 'waitingPage'].map(isOpen)).toEqual([true, false, false]);
});

test('no page keeps the scene in memory in which it was opened', async () => {
  const { pages, director, node, Node } = await openPages(device, { CombieGame_data: '{"level":18}' });
  const { openers } = await import('../openers');
  for (const open of Object.values(openers)) open();
  director.run(node('next'));
  pages.DestroyAllObj();
  const ended = Object.entries(pages).filter(([, held]) => held instanceof Node && !held.isValid);
  expect(ended.map(([name]) => name)).toEqual([]);
});
