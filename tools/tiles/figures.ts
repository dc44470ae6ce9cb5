/**
 * The figures that the layers of a level show from above: the left half, as x and y in tenths of a cell, from a line each.
 * The middle is at x 30, y grows upward.
 */
export const figures: Record<string, string> = {
  bow: `
    30,50 20,55 20,45 10,60 10,50 10,40 0,65 0,55 0,45 0,35
    30,40 20,30 16,20 6,20 10,10 0,10`,
  butterfly: `
    24,61
    30,50 30,40 30,30 30,20 30,10
    0,60 0,50 0,40
    10,55 10,45 10,35
    20,45 20,35
    10,22 10,12
    20,25 20,15`,
  crown: `
    30,60 30,50 2,50
    0,40 10,40 25,40
    0,30 10,30 20,30 30,30
    5,20 15,20 25,20
    5,10 15,10 25,10`,
};
