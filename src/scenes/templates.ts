import { type Node, templates } from '../engine';
import { energyBox } from './pages/energyBox';
import { message } from './pages/message';
import { advertButton } from './pages/nativeAdverts';

type Makers = Record<string, () => Node>;

/** The pages, boxes and effects of each bundle, by the names under which the game opens them. */
const makers: Record<string, Makers> = {
  common: {
    'prefab/common/message': message,
    energyBox,
    OppoADBtn: advertButton,
  },
};

export function registerTemplates() {
  for (const [bundle, list] of Object.entries(makers))
    for (const [name, make] of Object.entries(list)) templates.register(bundle, name, make);
}
