/*
 * Looks up dealerships for the chosen car and carries the pressed one on to the options page,
 * along with the earlier route parameters and the plan 'FULL'.
 */
import type { ScreenProps } from '@/base/ScreenProps';
import { DealershipChoice } from '@/shared/map/DealershipChoice';
import { findDealerships } from '@/shared/map/findDealerships';
import { useAnswer } from '@/shared/useAnswer';

/** Where a company takes over its car. */
export function OrgRentMap({ navigation, route }: ScreenProps<'OrgRentMap'>) {
  const { model, engine, color, fleet } = route.params;

  // A choice that is absent is sent as null. The dependencies name everything from the route that
  // the request is built of, so a changed choice asks again.
  const { answer: found, ...loading } = useAnswer(
    () =>
      findDealerships(({ longitude, latitude }) => ({
        model: model?.model ?? null,
        engine: engine?.enum ?? null,
        color: color?.hex ?? null,
        fleet,
        lon: longitude,
        lat: latitude,
      })),
    [model, engine, color, fleet],
  );

  return (
    <DealershipChoice
      isWholeCity
      found={found}
      loading={loading}
      onPressPark={(park) => navigation.navigate('OrgRentOptions', { ...route.params, park, plan: 'FULL' })}
    />
  );
}
