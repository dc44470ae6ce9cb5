/** What the game uses of Facebook's calls for games that run in its pages. */
interface InstantGames {
  shareAsync(message: { intent: 'SHARE'; image: string; text: string; data: object }): Promise<void>;
}

export const instantGames = () => (globalThis as { FBInstant?: InstantGames }).FBInstant;
