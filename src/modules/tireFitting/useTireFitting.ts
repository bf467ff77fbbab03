import { useEffect } from 'react';

import type { Driving } from '@/api/driving';
import { loadTireFitting } from '@/store/tireFitting/loadTireFitting';
import { setTireRent } from '@/store/tireFitting/tireFittingSlice';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';

/**
 * Asks what the tile shows, afresh with every new record of the rent. True once that is known: the drive screen waits
 * for it a moment, so that the tile comes with all the rest.
 */
export function useTireFitting(rent: Driving): boolean {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(setTireRent(rent._id));
    void dispatch(loadTireFitting(rent._id));
  }, [rent, dispatch]);
  return useAppSelector(({ tireFittingReducer: { loaded, rentId } }) => loaded && rentId === rent._id);
}
