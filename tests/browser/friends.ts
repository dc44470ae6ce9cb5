import { bundles, director, type Node, screen } from '../../src/engine';
import { ChangePageUI } from '../../src/game/letterdress/ChangePageUI';
import { FriendPicture } from '../../src/game/letterdress/FriendPicture';
import { PageMgr } from '../../src/game/UI/PageMgr';
import { tap } from '../press';
import { pass, passUntil } from './pages';

export { draw, enter, pass } from './pages';

/*
 * Runs in the browser, beside the game: dresses the letter friends by the player's own taps.
 */

let page: ChangePageUI;

const press = (node: Node) => {
  tap(node);
  pass(0.5);
};

async function loadPictures() {
  for (const name of ['daily', 'letterDress']) bundles.load(name);
  await passUntil(() => ['daily', 'letterDress'].every(bundles.isLoaded));
}

/** Opens the photo booth for a friend. */
export async function open(friend: number) {
  await loadPictures();
  page?.node.destroy();
  PageMgr.Instance.ShowChangePage(friend);
  page = director.scene!.findComponent(ChangePageUI)!;
  pass(0.5);
}

/** Chooses an option on each page, by step; 0 leaves what the friend has come in. */
export function choose(options: number[]) {
  while (page.leftBtn.active) press(page.leftBtn);
  for (const step of page.ChangeOrder[page.personNum - 1]) {
    const option = options[step - 1];
    if (option) press(page.chooseParent.find(`${step}/${option}`)!);
    if (page.rightBtn.active) press(page.rightBtn);
  }
  pass(1);
}

/** Takes the photo and waits until it is developed. */
export function confirm() {
  press(page.confirmBtn);
  pass(5);
}

/** The seats of the lucky audience, where those who have been dressed show their photos. */
export function sit() {
  page.node.destroy();
  PageMgr.Instance.ShowChooseFriend();
  pass(1);
}

/** A friend's own letter. Tells whether it shows a photo. */
export async function write(friend: number) {
  await loadPictures();
  const picture = PageMgr.Instance.ShowFirstLetter(friend)!.findComponent(FriendPicture)!;
  // A photo from the storage is unpacked first.
  await passUntil(() => picture.mount.active || picture.sprite.node.active);
  pass(2);
  return picture.mount.isLive;
}

/** The two photos on the browser's page. */
export function photos() {
  const { x, y } = screen.toPage({ x: -375, y: 500 });
  const end = screen.toPage({ x: 375, y: -380 });
  return { x, y, width: end.x - x, height: end.y - y };
}
