import { getGameStatus, getNewYearGameParams } from '@/store/newYearGame/newYearGameActions';
import type { NewYearGameState } from '@/store/newYearGame/newYearGameSlice';
import type { AppDispatch } from '@/store/RootState';

/** Asks for the player's name, which further calls need, and gives how they stand. */
export async function loadGame(dispatch: AppDispatch) {
  const [, { payload }] = await Promise.all([dispatch(getNewYearGameParams()), dispatch(getGameStatus())]);
  const game = payload as NewYearGameState['status'] | undefined;
  return game?.statusGame ? game : undefined;
}
