/*
 * Drives the checker manager on a fake stage, without an engine. `onStage` joins the two and gives
 * helpers that look nodes up by their text; the tests then touch or type into those nodes and read
 * what the stage shows. `init` has to run before a panel is shown, while dialogs may be asked for
 * earlier and appear once the fake clock has moved on.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { KXModuleCheckerManager } from '../../../lib/kxsdk/ui/checker';
import { button, inputBox } from '../../../lib/kxsdk/ui/items';
import { testSdk } from './sdk';
import { fakeStage } from './stage';

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

function onStage() {
  const { stage, drawing } = fakeStage();
  const sdk = testSdk({
    world: { secondEngine: { drawing } },
    parts: { moduleCheckerManager: (its) => new KXModuleCheckerManager(its) },
  });
  const checker = sdk.moduleCheckerManager;
  // Parents are skipped, because a node without text of its own answers with that of a child, and
  // the same text would be listed twice.
  const texts = () => [...stage.walk()].flatMap((node) => (node.nodes.length ? [] : node.text || []));
  // The last match wins, so a node drawn later is preferred to an earlier one with the same text.
  const find = (text: string) => [...stage.walk()].findLast((node) => !node.nodes.length && node.text === text)!;
  return { stage, checker, texts, find };
}

const start = { x: 300, y: 500 };

it('opens the panel by its code; buttons have one size, and a drag is no click', () => {
  const { stage, checker, texts, find } = onStage();
  checker.init();
  for (let i = 0; i < 8; i++) stage.touch({ x: 540, y: 200 });
  expect(texts()).toContain('小游戏模块调试器');
  const click = vi.fn();
  checker.showPanel([{ ...button('wide', click), width: 300 }]);
  const wide = find('wide').parent!;
  expect([wide.width, wide.height]).toEqual([150, 40]);
  // The fake engine sends a click after a drag too. A move of 25 has to be ignored, and one of 10
  // still counts.
  wide.touch(start, { x: 325, y: 500 });
  expect(click).not.toHaveBeenCalled();
  wide.touch(start, { x: 310, y: 500 });
  expect(click).toHaveBeenCalledOnce();
});

it('lets the content of the panel be pulled up, and never below its beginning', () => {
  const { checker, find } = onStage();
  checker.init();
  checker.showPanel([]);
  const container = find('关闭').parent!.parent!;
  // Pulling down by 100 leaves the content at 0. Pulling up by 80 moves it to -80, as places count
  // downwards.
  container.touch(start, { x: 300, y: 600 });
  expect(container.y).toBe(0);
  container.touch(start, { x: 300, y: 420 });
  expect(container.y).toBe(-80);
});

it('tells what was typed, or else the text of the record', () => {
  const { stage, checker } = onStage();
  checker.init();
  checker.showPanel([inputBox('a', 'given')]);
  expect(checker.getItemText('a')).toBe('given');
  // Typing into every node saves looking for the input: nodes without one have no `onChange` to
  // call.
  for (const node of stage.walk()) node.type('typed');
  expect(checker.getItemText('a')).toBe('typed');
});

it('lets dialogs wait for its root, and closes them by their buttons', () => {
  const { checker, texts, find } = onStage();
  // The empty title and text are replaced by the default words that are expected below.
  checker.alertPrompt('', '', 'ok');
  checker.alertPrivacy('温馨提示', [{ name: 'rules' }], ['back'], [() => true]);
  checker.init();
  vi.advanceTimersByTime(110);
  expect(texts()).toEqual(expect.arrayContaining(['标题', '正文', 'ok', '温馨提示', '《rules》', 'back']));
  find('ok').touch(start);
  find('back').touch(start);
  expect(texts()).not.toContain('ok');
  // The privacy dialog stays, as its callback returned true.
  expect(texts()).toContain('back');
});

it('draws adverts with texts and names of its own', () => {
  const { checker, texts, find } = onStage();
  const [onClick, onError] = [vi.fn(), vi.fn()];
  checker.init();
  checker.showNationInter({ onClick });
  expect(texts()).toEqual(['desc', '点击查看']);
  find('点击查看').touch(start);
  expect(onClick).toHaveBeenCalledOnce();
  checker.showNationEmbedded();
  checker.showNationEmbedded({ onError });
  expect(onError).toHaveBeenCalledWith('已经有 embed 正在展示中');
});
