import {
  Accuracy,
  getCurrentPositionAsync,
  getLastKnownPositionAsync,
  requestForegroundPermissionsAsync,
  watchPositionAsync,
  type LocationObject,
} from 'expo-location';
import { PermissionsAndroid, Platform } from 'react-native';

import type { Position } from './position.types';

const { PERMISSIONS, RESULTS } = PermissionsAndroid;

const toCoordinates = ({ coords: { latitude, longitude } }: LocationObject) => ({ latitude, longitude });

const askOnIos = async () => Platform.OS === 'ios' && requestForegroundPermissionsAsync();

const fail = (milliseconds: number) =>
  new Promise<never>((_, reject) => setTimeout(reject, milliseconds, new Error('The position is late.')));

export const position: Position = {
  async requestPermission(reason) {
    if (Platform.OS === 'ios') return true;
    const rationale = reason && { ...reason, buttonPositive: 'OK' };
    const answer = await PermissionsAndroid.request(PERMISSIONS.ACCESS_FINE_LOCATION, rationale);
    return answer === RESULTS.GRANTED;
  },
  async getCurrent({ enableHighAccuracy = false, timeout = 10_000, maximumAge = 0 } = {}) {
    await askOnIos();
    const known = maximumAge ? await getLastKnownPositionAsync({ maxAge: maximumAge }) : null;
    const accuracy = enableHighAccuracy ? Accuracy.High : Accuracy.Balanced;
    return toCoordinates(
      known ?? (await Promise.race([getCurrentPositionAsync({ accuracy }), fail(timeout)])),
    );
  },
  watch(onMove) {
    const watching = askOnIos().then(() =>
      watchPositionAsync({ accuracy: Accuracy.Balanced }, (location) => onMove(toCoordinates(location))),
    );
    watching.catch(() => undefined);
    return () => void watching.then((subscription) => subscription.remove()).catch(() => undefined);
  },
};
