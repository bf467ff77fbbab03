import { isGoodAnswer } from '@/api/isGoodAnswer';
import { getIsNewDriverRequest, getNewYearGameStatusRequest } from '@/api/newYearGame';
import type { NewYearGameCurrentStatus } from '@/api/newYearGame';
import type { VehicleId } from '@/api/VehicleId';
import { loadWhenDrawn } from '@/base/loadWhenDrawn';
import { NEW_YEAR_GAME_SESSION_STATUSES, NEW_YEAR_GAME_STATUSES_2021 } from '@/base/promotions';
import { useAnswer } from '@/shared/useAnswer';
import { useKept } from '@/shared/useKept';
import { useOnReturn } from '@/shared/useOnReturn';
import { getNewYearStatusAction } from '@/store/newYearGame/newYearGameActions';
import type { AppDispatch } from '@/store/RootState';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';

import { AwaitedCard } from './newYearGame/AwaitedCard';

type PromotionsProps = {
  /** The rented car: `sim_id` and `last_id` of the rent's vehicle. */
  sessionParams: { simId: string; vehicleId: number };
};

/** The promotions that a rented car takes part in. The customer's list may be empty or late: the car's state decides. */
export function Promotions({ sessionParams }: PromotionsProps) {
  const { vehicleId } = sessionParams;
  const dispatch = useAppDispatch();
  const ident = useKept(useAppSelector(({ profile }) => profile.promotionNewYearGame?.ident));
  const {
    answer: game,
    isPending,
    reload,
  } = useAnswer(() => askAboutGame(vehicleId, dispatch), [vehicleId, dispatch]);
  useOnReturn(reload);
  const lastStatus = useAppSelector(({ newYearGame }) => newYearGame.current_status?.status);
  const isExpected = isPending && Boolean(ident || lastStatus);
  return (
    (game || isExpected) && <PromotionCards ident={ident ?? ''} game={game} sessionParams={sessionParams} />
  );
}

const PromotionCards = loadWhenDrawn(
  async () => (await import('./newYearGame/PromotionCards')).PromotionCards,
  AwaitedCard,
);

const { Created } = NEW_YEAR_GAME_STATUSES_2021;
const { AWAIT } = NEW_YEAR_GAME_SESSION_STATUSES;

/** The car's state, and whether its driver is new to the game: only both together say what a press will do. */
async function askAboutGame(vehicleId: VehicleId, dispatch: AppDispatch) {
  const [{ payload }, flow] = await Promise.all([
    dispatch(getNewYearStatusAction(vehicleId)),
    getIsNewDriverRequest(vehicleId),
  ]);
  const { status } = (payload ?? {}) as NewYearGameCurrentStatus;
  if (!isGoodAnswer(payload) || !status) return undefined;

  const isNew = isGoodAnswer(flow) && Boolean(flow.newUser);
  // A new driver joins for a gift. Whoever left before the claim finds the way back to it, until the game begins.
  const joined = isNew && status === Created ? await getNewYearGameStatusRequest() : undefined;
  return { status, isNew, hasGiftToClaim: isGoodAnswer(joined) && joined.statusGame === AWAIT };
}
