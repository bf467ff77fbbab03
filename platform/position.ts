/*
 * Asks for the permission to know the phone's position, then gives the position once or follows
 * it. Everything that leaves here passes through `toCoordinates`, which keeps only latitude and
 * longitude. `explain` and `fail` turn an alert's button and a timer into promises that the
 * methods can wait for.
 */
import {
  Accuracy,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  getLastKnownPositionAsync,
  requestForegroundPermissionsAsync,
  watchPositionAsync,
  type LocationObject,
} from 'expo-location';

import { alert } from './alert';
import type { PermissionReason, Position } from './position.types';

const toCoordinates = ({ coords: { latitude, longitude } }: LocationObject) => ({ latitude, longitude });

const explain = (reason: PermissionReason) =>
  new Promise<void>((goOn) => alert.show({ ...reason, buttons: [{ text: 'OK', onPress: goOn }] }));

/**
 * Never resolves, so in a race it can only set the limit.
 */
const fail = (milliseconds: number) =>
  new Promise<never>((_, reject) => setTimeout(reject, milliseconds, new Error('The position is late.')));

/** Android would offer to switch the position on, over whatever the customer is doing. */
const quietly = { mayShowUserSettingsDialog: false };

export const position: Position = {
  async requestPermission(reason) {
    const { granted, status, canAskAgain } = await getForegroundPermissionsAsync();
    if (granted) return true; // an approximate position will do, but Android would ask for the precise one each time
    if (reason && status === 'denied' && canAskAgain) await explain(reason);
    return (await requestForegroundPermissionsAsync()).granted;
  },
  async getCurrent({ enableHighAccuracy = false, timeout = 10_000, maximumAge = 0 } = {}) {
    // With a `maximumAge` of 0 the remembered position isn't even asked for.
    const known = maximumAge ? await getLastKnownPositionAsync({ maxAge: maximumAge }) : null;
    const accuracy = enableHighAccuracy ? Accuracy.High : Accuracy.Balanced;
    // A remembered position skips the race. When the position wins, the timer still runs out
    // later, but its rejection changes nothing.
    return toCoordinates(
      known ?? (await Promise.race([getCurrentPositionAsync({ ...quietly, accuracy }), fail(timeout)])),
    );
  },
  watch(onMove) {
    const watching = watchPositionAsync({ ...quietly, accuracy: Accuracy.Balanced }, (location) =>
      onMove(toCoordinates(location)),
    );
    // A watch that cannot start would otherwise leave an unhandled rejection.
    watching.catch(() => undefined);
    // The caller may stop before the subscription exists, so the removal waits for it.
    return () => void watching.then((subscription) => subscription.remove()).catch(() => undefined);
  },
};
