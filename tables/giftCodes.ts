interface Gift {
  gold: number;
  diamonds: number;
}

/** Codes that the settings box takes, each once a player. Written in capitals; players may type them as they like. */
export const giftCodes: Record<string, Gift> = {
  WELCOME: { gold: 200, diamonds: 20 },
  NEWHOME: { gold: 300, diamonds: 10 },
  SPARKLE: { gold: 100, diamonds: 30 },
  MEOW: { gold: 66, diamonds: 6 },
};
