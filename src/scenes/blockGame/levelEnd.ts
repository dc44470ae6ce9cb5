/*
 * Builds what covers the board when a level ends and ties it to one LevelEnd component. The
 * component is made first so that the button callbacks can reach it, and assign then hands it the
 * finished nodes. The caller gets the component along with its layers in order: loss overlay,
 * revive box, win page. A reward panel is built ahead for each entry of levelRewards.
 */
import { assign, component, type Node } from '../../engine';
import type { BlockGame } from '../../game/blockGame/BlockGame';
import { levelRewards } from '../../game/blockGame/levelRewards';
import { LevelEnd } from '../../game/blockGame/ui/LevelEnd';
import { GiveupBtn } from '../../game/UI/GiveupBtn';
import { BoxModel } from '../../tools/BoxModel';
import { card, closeButton, panel, picture, SOFT_INK, TONE_INK, text, textButton, videoButton } from '../kit';
import { lossOverlay, winPage } from '../parts/roundEnd';
import { sceneBox } from '../parts/sceneBox';

const CARD = { width: 190, height: 210 };

/** What follows a level: its reward, or the offer to go on after a loss. */
export function levelEnd(game: BlockGame) {
  const end = new LevelEnd();
  const failBox = component(BoxModel);
  // Levels count from 1 and the array from 0, so panels[0] belongs to level 1.
  const panels = levelRewards.map((_, index) => rewardPanel(index + 1));
  const succBlock = textButton('succBlock', '下一关', { tone: 'coral', width: 320, y: -330 }, () =>
    end.onClick_succBlock(),
  );
  // Takes the same place as succBlock, so the two overlap unless one of them is hidden.
  const returnBtn = textButton('returnBtn', '返 回', { tone: 'mint', width: 320, y: -330 }, () =>
    end.onClick_succReturn(),
  );
  const failBlock = lossOverlay('托盘满了');
  const succPage = winPage('挑战成功', 'coral', ...panels, succBlock, returnBtn);
  assign(end, { game, failBlock, failBox, succPage, panels, succBlock, returnBtn });
  return { component: end, layers: [failBlock, sceneBox('failBox', failBox, reviveBox(end)), succPage] };
}

function rewardPanel(level: number): Node {
  // The cards are centred as a group 220 apart: two rewards stand at x -110 and 110, three at
  // -220, 0 and 220.
  const rewards = levelRewards[level - 1];
  // Stars up to this level are lit, so level 2 lights the first two. The offset 1.5 centres
  // exactly four stars, at -144, -48, 48 and 144; another number of levels needs another offset.
  const steps = levelRewards.map((_, index) =>
    picture('step', index < level ? 'star_lit' : 'star_unlit', { x: (index - 1.5) * 96, y: 150, scale: 0.72 }),
  );
  return panel(
    String(level),
    { width: 600, height: 530, y: 20, tone: 'gold', title: '恭喜获得' },
    ...steps,
    ...rewards.map(({ kind, amount }, index) =>
      card(
        kind,
        { ...CARD, x: (index - (rewards.length - 1) / 2) * 220, y: -30 },
        picture('light', 'light', { y: 20, scale: 0.45, colour: 0xffe3a8 }),
        picture('icon', `icon_${kind}`, { y: 22, scale: 1.15 }),
        text('amount', `×${amount}`, { y: -66, size: 44, weight: 900, outlined: TONE_INK.gold }),
      ),
    ),
    text('progress', level < levelRewards.length ? `今日已通过${level}关` : '今日挑战全部完成', {
      y: -185,
      size: 28,
      colour: SOFT_INK,
    }),
  );
}

function reviveBox(end: LevelEnd): Node {
  const watch = videoButton('restartBtn', '免费复活', { width: 330, y: -170 }, () => end.onClick_restart());
  const giveUp = textButton('giveUpBtn', '放弃', { tone: 'cream', width: 200, y: -330 }, () => end.onClick_closeFail());
  giveUp.addComponent(GiveupBtn);
  return panel(
    'box',
    { width: 600, height: 560, tone: 'lavender', title: '马上复活' },
    picture('light', 'light', { y: 85, scale: 0.95, colour: 0xdcc9ff }),
    picture('sign', 'tile_out', { y: 85, scale: 2 }),
    text('text', '并移除3个方块？', { y: -60, size: 38, weight: 900 }),
    watch,
    giveUp,
    closeButton({ x: 288, y: 266 }, () => end.onClick_closeFail()),
  );
}
