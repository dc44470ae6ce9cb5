import { type Node, templates } from '../engine';

type Makers = Record<string, () => Node>;

/** The pages, boxes and effects of each bundle, by the names under which the game opens them. */
const makers: Record<string, Makers> = {
  common: {},
};

export function registerTemplates() {
  for (const [bundle, list] of Object.entries(makers))
    for (const [name, make] of Object.entries(list)) templates.register(bundle, name, make);
}
