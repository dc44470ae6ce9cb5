/**
 * The drawing kit. Every function returns SVG text; y grows downwards, light falls from the upper left.
 *
 * A bundle is `art/<bundle>/index.ts` with `export const bundle: PictureBundle`, listed in `art/bundles.ts`.
 * `npm run art:sheet -- <bundle> [start of a picture's name]` draws a contact sheet to look at.
 * Draw freely, also beyond the view: the build crops, trims and packs. The same input must give the same text,
 * so take chance from `random(seed)`.
 *
 * picture      Picture, PictureBundle, Box; DENSITY: how finely each kind of picture is rendered
 * clay         clay(d, colour, { depth, inside, dark, light, line, edge, paint, flat }): the look of the house.
 *              `line: 0.5` gives furniture its rich edge. chip(d, colour): the quick form for small shapes
 * colour       mix, pale, deep, lift, ramp (a colour's six steps: hi light base dark deep ink), dye, rgb, hex
 * palette      TONES (interface), C (plain colours), SKIN, HAIR, IRIS, LIPS, THEMES (rooms by role), INK, WHITE
 * shapes       curve, sym, flip, lerp, sample, limb, limbSides, part, taper; oval, box, poly, puff, heart, star, arch,
 *              scallop; bounds (a path's box), extent (a whole drawing's), num. Types Point [x, y, corner?] and Joint [x, y, radius]
 * paint        paints: lin, rad (shares of the shape's box), linAt, radAt (places in the drawing); a stop is a colour or
 *              [colour, opacity, offset]
 *              marks: fill(d, paint, opacity), line(d, paint, width, opacity), brush(points, width, paint, opacity, taper),
 *              glow, soft (blurred fill), shadow, inner
 *              groups: at(x, y, markup, scale, turn), mirror, fade, pair, clip(d, markup), blur(markup, size, opacity)
 *              cloth: tile, dots, stripes, cane, knit, folds, grain, crease
 *              tinted(markup, colour): multiplied with a colour, as the game tints its pictures
 * details      leaf, bloom, bow, knob, glint, onWall; wear: crack, web, dust, stain, patch, fluff
 * perspective  eye(x, foot): scale, back, far, top, block, ground for furniture; scaleAt, VANISH, WALL
 * card         card(name, part, draw, look): the picture of an option, its own drawing on a card
 * emoji        emoji(name, size, { tone, dusty }) centred on 0,0; stand(name, x, y, size, turn, look) on its foot
 * text         text(x, y, words, { size, weight, colour, outline })
 * svg          define(markup with id="@") for definitions of your own, svg (a whole document)
 *
 * `plush.ts` is for stuffed and baked things and is imported by itself, because scenes have clouds and rods of their own.
 * There is no need for ids: definitions are stored once, named by their content.
 */

export * from './card';
export * from './clay';
export * from './colour';
export * from './density';
export * from './details';
export * from './emoji';
export * from './extent';
export * from './paint';
export * from './palette';
export * from './perspective';
export * from './picture';
export * from './random';
export * from './shapes';
export * from './svg';
export * from './text';
