import { defineStore } from '../../../services/stores/store';
import { fieldsOf } from '../../../services/stores/storedJson';

export interface EduGamesScore {
  /** The best round of each game, 0 to 8. */
  best: Readonly<Record<string, number>>;
  /** All right answers of all rounds that were played to their end. */
  stars: number;
}

const countOf = (json: unknown) => (Number.isFinite(json) ? Math.max(0, Math.floor(json as number)) : 0);

export const eduGames = defineStore<EduGamesScore>({
  key: 'kirot-edugames-v1',
  read(json) {
    const { best, stars } = fieldsOf(json);
    const scores = Object.entries(fieldsOf(best ?? undefined));
    return { best: Object.fromEntries(scores.map(([game, score]) => [game, countOf(score)])), stars: countOf(stars) };
  },
});

export const withRound = ({ best, stars }: EduGamesScore, game: string, score: number): EduGamesScore => ({
  best: { ...best, [game]: Math.max(best[game] ?? 0, score) },
  stars: stars + score,
});
