import { isGoodAnswer } from '@/api/isGoodAnswer';
import { checkIsWin } from '@/api/newYearGame';

import { actionTypes } from '../actionTypes';
import { createAppAsyncThunk } from '../createAppAsyncThunk';

/** Only an answer that came can make the customer a winner. */
export const getUserIsWinNewYearGame = createAppAsyncThunk(actionTypes.SET_IS_WIN_NEW_YEAR_GAME, async () => {
  const answer = await checkIsWin();
  return isGoodAnswer(answer) && Boolean(answer);
});
