/*
 * Answers the digital key and takes in reports of damage. A command finds the rent by the car's
 * `simId` among those the customer has in hand and passes on a change of telemetry. `lastEvents`
 * reads the state back through `reportOf`, so the effect of a command is learnt by asking again.
 * Damage is filed with the rent of a `vehicle_id`, and its photos go to the world's uploads.
 */
import { randomUUID } from 'node:crypto';

import { SECOND } from '../world/dates.ts';
import type { Telemetry } from '../world/Rent.ts';
import { ownRent, rentsInHand } from '../world/rents.ts';
import { command, litresIn, reportOf } from '../world/telemetry.ts';
import { done, type CallRequest, type Calls } from './Call.ts';

/**
 * Searches the asker's rents and not the whole fleet, so a `simId` outside them gives undefined,
 * which both users of this function handle.
 */
const rentBySim = ({ world, account }: CallRequest, simId: string) =>
  rentsInHand(world, account).find(({ car }) => car.simId === simId);

/** The car answers that it heard; what it did shows in the events that follow. */
const sends = (change?: Partial<Telemetry>) => (request: CallRequest<{ simId: string }>) => {
  const rent = rentBySim(request, request.params.simId);
  // An ordinary body and no thrown refusal: the status stays 200, and the `error` field is what
  // tells the failure.
  if (!rent) return { error: 'Command send response timeout or not found deviceId' };
  // The emergency address gives no change, so it is acknowledged and leaves the telemetry as it
  // was.
  if (change) command(request.world, rent, change);
  return {};
};

/** The digital key: commands to the car and its telemetry, neither of them wrapped. */
export const carCalls: Calls = {
  'GET api/pmobile/mta/manage/door/open/:simId': sends({ isLocked: false }),
  'GET api/pmobile/mta/manage/door/close/:simId': sends({ isLocked: true, isTrunkOpen: false }),
  'GET api/pmobile/mta/manage/openBag/:simId': sends({ isTrunkOpen: true }),
  'GET api/pmobile/mta/manage/engStart/:simId': sends({ isEngineOn: true }),
  'GET api/pmobile/mta/manage/engStop/:simId': sends({ isEngineOn: false }),
  'GET api/pmobile/mta/manage/emergency/:simId': sends(),

  'POST api/pmobile/mta/car/lastEvents': (request: CallRequest<{ sim_id: string[] }>) => {
    // The first id of the list decides; further ones are not looked at.
    const rent = rentBySim(request, request.params.sim_id[0]);
    if (!rent) return [];
    const report = reportOf(request.world, rent);
    // Flags go out as 1 and 0, and times are cut down to whole seconds: 1999 milliseconds give 1.
    return [
      {
        event: {
          mileage: report.mileage,
          level_fuel_acp1: litresIn(report.fuel),
          voltage_onboart: report.isEngineOn ? 141 : 126,
          ssc_carClosed_factory_control_panel: Number(report.isLocked),
          ss_trunk_door_status: Number(report.isTrunkOpen),
          speed_engine: report.isEngineOn ? 820 : 0,
          lastMessageTimestamp: Math.floor(report.reportedAt / SECOND),
          unixtime: Math.floor(report.reportedAt / SECOND),
        },
      },
    ];
  },

  'damage/put': ({
    world,
    account,
    params,
  }: CallRequest<{
    vehicle_id: number;
    damageClass: string;
    damagePart: string;
    damagePhotos: string[];
  }>) => {
    // Photos arrive as base64 and are kept as bytes. The random name keeps two equal photos apart.
    const photo = params.damagePhotos.map((base64) => {
      const name = `${randomUUID()}.jpg`;
      world.uploads.set(`/damages/${name}`, {
        type: 'image/jpeg',
        bytes: new Uint8Array(Buffer.from(base64, 'base64')),
      });
      return name;
    });
    // The rent keeps bare file names. The '/damages/' in front is part of the key in `uploads`, so
    // whoever looks a photo up there has to add it.
    ownRent(account, params.vehicle_id).damages.push({
      part: params.damagePart,
      class: params.damageClass,
      photo,
    });
    return done;
  },
};
