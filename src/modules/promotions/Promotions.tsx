import { isGoodAnswer } from '@/api/isGoodAnswer';
import { getIsNewDriverRequest } from '@/api/newYearGame';
import type { NewYearGameCurrentStatus } from '@/api/newYearGame';
import type { VehicleId } from '@/api/VehicleId';
import { loadWhenDrawn } from '@/base/loadWhenDrawn';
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

/** The promotions that a rented car takes part in. Costs nothing while the customer's list names no game. */
export function Promotions({ sessionParams }: PromotionsProps) {
  const ident = useKept(useAppSelector(({ profile }) => profile.promotionNewYearGame?.ident));
  return ident ? (
    <GamePromotions key={sessionParams.vehicleId} ident={ident} sessionParams={sessionParams} />
  ) : null;
}

function GamePromotions({ ident, sessionParams }: PromotionsProps & { ident: string }) {
  const { vehicleId } = sessionParams;
  const dispatch = useAppDispatch();
  const {
    answer: game,
    isPending,
    reload,
  } = useAnswer(() => askAboutGame(vehicleId, dispatch), [vehicleId, dispatch]);
  useOnReturn(reload);
  return (game || isPending) && <PromotionCards ident={ident} game={game} sessionParams={sessionParams} />;
}

const PromotionCards = loadWhenDrawn(
  async () => (await import('./newYearGame/PromotionCards')).PromotionCards,
  AwaitedCard,
);

/** The car's state, and whether its driver is new to the game: only both together say what a press will do. */
async function askAboutGame(vehicleId: VehicleId, dispatch: AppDispatch) {
  const [{ payload }, flow] = await Promise.all([
    dispatch(getNewYearStatusAction(vehicleId)),
    getIsNewDriverRequest(vehicleId),
  ]);
  const game = payload as NewYearGameCurrentStatus | undefined;
  if (!isGoodAnswer(game)) return undefined;
  return { status: game.status, isNew: isGoodAnswer(flow) && Boolean(flow.newUser) };
}
