import { component, EditBox, Label, type Node } from '../../engine';
import { HOSTS, InputPageUI } from '../../game/UI/InputPageUI';
import { blocker, dim, panel, picture, pictureButton, surface, text, textButton } from '../kit';

/** Asks for the heroine's name. */
export function InputPage(): Node {
  const name = text('name', '', { size: 46, weight: 900, width: 330, height: 70 });
  const nameLabel = name.getComponent(Label)!;
  const field = surface('field', 'input', { width: 360, height: 96, x: -45, y: 20 }, name);
  field.attach(component(EditBox, { label: nameLabel, maxLength: 6 }));
  const box = panel(
    'box',
    { width: 580, height: 440, tone: 'coral', title: '你的名字' },
    field,
    pictureButton('randomBtn', 'round_turn', { x: 195, y: 20, scale: 1.2 }, () => page.RandomBtnClick()),
    textButton('confirmBtn', '确定', { tone: 'mint', y: -120, width: 280 }, () => page.ConfirmBtnClick()),
  );
  const [kevin, mia] = HOSTS.map((figure, i) =>
    picture('figure', figure, { x: i ? -90 : 95, y: 165, anchorY: 0, scale: 0.74 }),
  );
  const root = blocker('InputPage', dim(), kevin, mia, box);
  const page = root.addComponent(InputPageUI, { nameLabel });
  return root;
}
