/*
 * Draws a cluster as the number of dealerships in it, inside the same badge that single markers
 * wear, and passes presses on to ClusterMarker.
 */
import type { ComponentProps } from 'react';

import { ClusterMarker } from '@/shared/map/ClusterMarker';

import { MarkerBadge } from './MarkerBadge';

type RentCountryMapMarkerClusterProps = Pick<ComponentProps<typeof ClusterMarker>, 'cluster' | 'onPress'>;

/** Several dealerships that would cover each other. */
export const RentCountryMapMarkerCluster = (props: RentCountryMapMarkerClusterProps) => (
  <ClusterMarker {...props}>
    <MarkerBadge>{props.cluster.pointCount}</MarkerBadge>
  </ClusterMarker>
);
