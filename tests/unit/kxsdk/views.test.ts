import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { button, inputBox, label, newLine, type PanelItem } from '../../../lib/kxsdk/ui/items';
import { bannerParts, flow, markCells, pickerHeight, webViewSize } from '../../../lib/kxsdk/ui/layout';
import { addPanelSection } from '../../../lib/kxsdk/ui/section';
import { director } from '../../../src/engine';
import { runScene, views } from './views';

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

describe('codes in the upper corners', () => {
  /** Letters are corners, "." is the middle of the screen, a number waits for so many milliseconds. */
  it.each([
    ['rrrrrrrr', 'panel'],
    ['llllll', 'mark'],
    ['rrrr 1999 rrrr', 'panel'],
    ['rrrr 2000 rrrr', ''],
    ['rrrr 2000 rrrrrrrr', 'panel'],
    ['rrrr.rrrr', ''],
    ['lrrrrrrrr', ''],
    ['lrrrrrrrr.rrrrrrrr', 'panel'],
  ])('%s: %s', (code, opened) => {
    const { touch, texts, canvas, nodes } = views({ config: { s_sdk_common_copyright_str: 'QEAK' } });
    const { width, height } = canvas();
    const y = height / 2 - 200;
    const places = { l: { x: 100 - width / 2, y }, r: { x: width / 2 - 100, y }, '.': { x: 0, y } };
    for (const step of code.match(/\d+|[lr.]/g)!) {
      if (step in places) touch(places[step as 'l']);
      else vi.advanceTimersByTime(Number(step));
    }
    const isPanel = texts().includes('小游戏模块调试器');
    expect(isPanel ? 'panel' : nodes().length > 1 ? 'mark' : '').toBe(opened);
  });

  it('work over a dialog and in the next scene, and the panel opens anew with new sections', () => {
    const { sdk, touch, texts, canvas, checker } = views();
    let count = 0;
    addPanelSection(sdk.bus, 1, () => [label(`opened ${++count}`)]);
    const enter = () => {
      for (let i = 0; i < 8; i++) touch({ x: canvas().width / 2 - 5, y: canvas().height / 2 - 5 });
    };
    checker.alertPrompt('a dialog', '', '');
    enter();
    enter();
    expect(texts().filter((text) => text.startsWith('opened'))).toEqual(['opened 2']);
    runScene();
    director.step(0);
    expect(texts()).toEqual([]);
    enter();
    expect(texts()).toContain('opened 3');
  });
});

describe('the developer panel', () => {
  const size = (width: number, height = 40) => ({ width, height });

  it.each([
    ['a line break first', 640, [size(620, 20)], [[320, 24]], 44],
    [
      'as many buttons as fit',
      640,
      [150, 150, 150, 150].map((w) => size(w)),
      [
        [85, 30],
        [239, 30],
        [393, 30],
        [85, 74],
      ],
      104,
    ],
    [
      'items of one row share its middle',
      640,
      [size(50, 20), size(50, 60)],
      [
        [35, 40],
        [89, 40],
      ],
      80,
    ],
  ])('lays out %s', (_, width, items, centres, height) => {
    expect(flow(items, width)).toEqual({ centres: centres.map(([x, y]) => ({ x, y })), height });
  });

  function panel(...items: PanelItem[]) {
    const all = views();
    all.checker.showPanel(items);
    director.step(0);
    return all;
  }

  it.each([
    ['a release near by', 20, 1],
    ['a release further away', 21, 0],
  ])('clicks on %s', (_, way, clicks) => {
    const click = vi.fn();
    const { touch, middleOf, find } = panel(button('here', click));
    const { x, y } = middleOf(find('here')!);
    touch({ x, y }, { x: x + way, y });
    expect(click).toHaveBeenCalledTimes(clicks);
  });

  it('scrolls a long content, and what was scrolled is not clicked', () => {
    const click = vi.fn();
    const buttons = Array.from({ length: 90 }, (_, i) => button(`b${i}`, click));
    const { touch, middleOf, find } = panel(...buttons);
    const { x, y } = middleOf(find('b9')!);
    touch({ x, y }, { x, y: y + 40 }, { x, y: y + 90 });
    expect(middleOf(find('b9')!).y).toBeGreaterThan(y + 40);
    expect(click).not.toHaveBeenCalled();
  });

  it('clicks also when the list has begun to follow the finger', () => {
    const click = vi.fn();
    const { touch, middleOf, find } = panel(...Array.from({ length: 90 }, (_, i) => button(`b${i}`, click)));
    const { x, y } = middleOf(find('b9')!);
    touch({ x, y }, { x, y: y + 15 }, { x, y: y + 18 });
    expect(click).toHaveBeenCalledOnce();
  });

  it('gives and takes the text of the first item of a name, and makes room for it', () => {
    const onTextChanged = vi.fn();
    const { checker, find, box } = panel(
      { ...label('short', 'a'), onTextChanged },
      label('next'),
      label('second', 'a'),
    );
    const before = box(find('next')!);
    checker.setItemText('a', 'a longer text');
    expect(checker.getItemText('a')).toBe('a longer text');
    expect(onTextChanged).toHaveBeenCalledWith('a longer text');
    expect(box(find('next')!).x).toBeGreaterThan(before.x);
    expect(find('second')).toBeDefined();
    checker.setItemText('unknown', 'x');
    expect(checker.getItemText('unknown')).toBe('');
  });

  it('keeps the text of an input field until something else is typed', () => {
    const { checker, inputs } = panel(newLine, inputBox('host', '10.0.0.1'));
    expect([checker.getItemText('host'), inputs()[0].text]).toEqual(['10.0.0.1', '']);
    inputs()[0].enter('10.0.0.2');
    expect(checker.getItemText('host')).toBe('10.0.0.2');
  });
});

describe('dialogs', () => {
  it.each([
    [3, 430],
    [9, 452],
    [13, 628],
    [30, 826],
  ])('a picker of %d rows is %d high', (rows, height) => expect(pickerHeight(rows)).toBeCloseTo(height));

  it.each([
    [
      { width: 1280, height: 720 },
      { width: 800, height: 500 },
    ],
    [
      { width: 720, height: 1280 },
      { width: 500, height: 800 },
    ],
  ])('a document on a canvas of %j takes %j', (canvas, size) => expect(webViewSize(canvas)).toEqual(size));

  it.each([false, true])('a picker gives the row that was pressed; it stays open: %s', (staysOpen) => {
    const pick = vi.fn();
    const { checker, press, texts } = views();
    const rows = ['one', 'two'].map((text) => ({ text, value: { text } }));
    checker.showPickerDialog('title', rows, pick, staysOpen);
    press('two');
    expect(pick.mock.calls).toEqual([[{ text: 'two' }]]);
    expect(texts().length > 0).toBe(staysOpen);
  });

  it('a long text is offered in pieces', () => {
    const { checker, texts, press } = views();
    checker.showBigTextWithPickerDialog('title', 'x'.repeat(95), 40);
    expect(texts().map((text) => text.length)).toEqual([5, 40, 40, 15]);
    press('x'.repeat(15));
    expect(texts()).toContain('完整内容');
  });

  it('a prompt has a text for everything and closes unless its callback wants it to stay', () => {
    const { checker, texts, press, box, find } = views();
    checker.alertPrompt2(
      '',
      '',
      '',
      '',
      () => true,
      () => {
        throw new Error('a fault of the caller');
      },
    );
    expect(texts()).toEqual(['标题', '内容', '按钮1', '按钮2']);
    expect([box(find('按钮1')!).x, box(find('按钮2')!).x].map(Math.round)).toEqual([-95, 95]);
    press('按钮1');
    expect(texts()).toHaveLength(4);
    press('按钮2');
    vi.advanceTimersByTime(1000);
    expect(texts()).toEqual([]);
  });

  it('prompts and the one privacy dialog wait for a canvas and survive a change of the scene; pickers do not', () => {
    const { checker, texts, press, find } = views();
    const pick = vi.fn();
    const show = () => checker.alertPrivacy('', [{ name: '<b>rules</b>' }, null], ['no', 'yes'], []);
    const open = () =>
      texts()
        .filter((text) => ['隐私政策', 'prompt', 'picker'].includes(text))
        .sort();
    runScene('bare', 'other');
    checker.alertPrompt('prompt', '', 'ok');
    show();
    vi.advanceTimersByTime(300);
    runScene();
    vi.advanceTimersByTime(110);
    checker.showPickerDialog('picker', [], pick);
    show();
    expect(open()).toEqual(['picker', 'prompt', '隐私政策']);
    expect(find('隐私政策')!.parent!.parent!.isValid).toBe(true);
    for (const part of ['《<b>rules</b>》', '请联系我们。客服邮箱：service@example.com'])
      expect(texts().some((text) => text.includes(part))).toBe(true);
    runScene();
    vi.advanceTimersByTime(110);
    expect(open()).toEqual(['prompt', '隐私政策']);
    press('ok');
    press('yes');
    vi.advanceTimersByTime(1000);
    expect(texts()).toEqual([]);
    expect(pick).not.toHaveBeenCalled();
  });
});

describe('marks', () => {
  it('boxes stand where they are told, come back in the next scene, and go when they are hidden', async () => {
    const { checker, canvas, find, box, texts } = views();
    const { width, height } = canvas();
    const place = (key: string) => box(find(key)!.parent!);
    checker.showReferenceRect('middle', 0.5, 0.5, 80, 40);
    checker.showReferenceRectFromScale('corner', 0, 0, 0.5, 0.1, 0, 0);
    checker.showReferenceRect('never', 0, 0, 1, 1);
    checker.hideReferenceRect('never');
    await vi.advanceTimersByTimeAsync(0);
    expect(texts()).toEqual(['middle', 'corner']);
    expect(place('middle')).toEqual({ x: 0, y: 0, width: 80, height: 40 });
    const corner = place('corner');
    expect([corner.x - corner.width / 2, corner.y - corner.height / 2]).toEqual([-width / 2, -height / 2]);
    runScene();
    await vi.advanceTimersByTimeAsync(110);
    expect(texts()).toEqual(['middle', 'corner']);
    checker.hideAllReferenceRects();
    await vi.advanceTimersByTimeAsync(1000);
    expect(texts()).toEqual([]);
  });

  it('draws a text as cells', () => {
    const cells = markCells('@0 x\r\n@@@@');
    expect(cells.slice(0, 4).map(({ colour }) => colour)).toEqual(['#000000ff', '#404040ff', '#ffffffff', '#808080ff']);
    expect(markCells('abcd\nabcd').map(({ x, y }) => [x, y])).toEqual(
      [3, 0].flatMap((y) => [-4, -2, 0, 2].map((x) => [x, y])),
    );
  });

  it('shows debug lines in the order of their keys until the last has gone', () => {
    const { checker, texts } = views();
    for (const [key, text] of Object.entries({ a: '1', b: '2' })) checker.addDebugInfo(key, text);
    checker.addDebugInfo('a', '3');
    expect(texts()).toEqual(['3\n2']);
    runScene();
    expect(texts()).toEqual(['3\n2']);
    checker.removeDebugInfo('a');
    checker.removeDebugInfo('b');
    expect(texts()).toEqual([]);
  });
});

describe('native adverts', () => {
  it('a banner has its parts in proportion', () => {
    const { root, picture } = bannerParts({ width: 720, height: 1280 }, { x: 0.5, y: 0, width: 1 });
    expect([root.x, root.width, Math.round(root.height * 10)]).toEqual([0, 720, 2057]);
    expect(root.y - root.height / 2).toBeCloseTo(-640);
    expect(picture.width).toBeCloseTo((720 / 3.5) * (16 / 9));
  });

  it.each([
    [
      { x: 2, y: -1 },
      { x: 0, y: 'bottom', width: 540 },
    ],
    [
      { width: 0.5, x: 0, y: 'abc' },
      { x: -135, y: 'bottom', width: 270 },
    ],
  ])('a style of %j is trimmed', (style, { x, width }) => {
    const { checker, nodes, box, canvas } = views();
    checker.showNationBanner({}, style);
    const banner = box(nodes()[1]);
    expect([banner.x, banner.width].map(Math.round)).toEqual([x, width]);
    expect(banner.y - banner.height / 2).toBeCloseTo(-canvas().height / 2);
  });

  it.each([
    ['Banner', 'banner'],
    ['Inter', 'inter'],
    ['Embedded', 'embedded'],
  ] as const)('%s: one at a time, until the player or the game closes it', (kind, name) => {
    const { checker, nodes, touch, box } = views();
    const advert = () => ({ onShow: vi.fn(), onError: vi.fn(), onClick: vi.fn(), onClose: vi.fn() });
    const [first, second, third] = [advert(), advert(), advert()];
    checker[`showNation${kind}`](first);
    checker[`showNation${kind}`](second);
    expect(first.onShow).toHaveBeenCalledOnce();
    expect(second.onError.mock.calls).toEqual([[`已经有 ${name} 正在展示中`]]);

    // The cross is in the upper right corner of what can be clicked.
    const cross = nodes().findLast((made) => made.width === made.height && made.width <= 34 && made.width > 20)!;
    const place = box(cross);
    touch({ x: place.x - 60, y: place.y });
    expect(first.onClick).toHaveBeenCalledOnce();
    touch(place);
    expect(first.onClose.mock.calls).toEqual([[true]]);

    checker[`showNation${kind}`](third);
    runScene();
    checker[`closeNation${kind}`]();
    checker[`closeNation${kind}`]();
    expect(third.onClose.mock.calls).toEqual([[false]]);

    // One that has gone with its scene is in nobody's way.
    const [fourth, fifth] = [advert(), advert()];
    checker[`showNation${kind}`](fourth);
    runScene();
    checker[`showNation${kind}`](fifth);
    expect([fourth.onClose.mock.calls, fifth.onShow.mock.calls.length]).toEqual([[[false]], 1]);
  });
});
