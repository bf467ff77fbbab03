import type { MapStyleRule } from '@platform/MapView.types';

/** A quiet map: pale points of interest without names, light parks, roads and water. */
export const APP_MAP_STYLE: MapStyleRule[] = [
  {
    featureType: 'landscape.man_made',
    elementType: 'geometry.stroke',
    stylers: [{ color: '#ffffff' }, { weight: 2 }],
  },
  { elementType: 'labels.text', stylers: [{ visibility: 'on' }] },
  { elementType: 'labels.text.fill', stylers: [{ visibility: 'on' }] },
  { elementType: 'labels.text.stroke', stylers: [{ visibility: 'on' }] },
  { featureType: 'administrative', stylers: [{ visibility: 'on' }] },
  { featureType: 'poi', stylers: [{ saturation: -45 }, { lightness: 55 }, { weight: 1 }] },
  { featureType: 'poi', elementType: 'labels.icon', stylers: [{ visibility: 'off' }] },
  { featureType: 'poi', elementType: 'labels.text', stylers: [{ color: '#d7d7d7' }, { visibility: 'off' }] },
  { featureType: 'poi.business', stylers: [{ saturation: -50 }] },
  { featureType: 'poi.park', elementType: 'geometry.fill', stylers: [{ color: '#cde9b5' }] },
  { featureType: 'road.arterial', elementType: 'geometry.fill', stylers: [{ color: '#ffffff' }] },
  { featureType: 'road.arterial', elementType: 'labels', stylers: [{ visibility: 'on' }] },
  { featureType: 'road.highway', elementType: 'geometry.fill', stylers: [{ color: '#ffedd5' }] },
  { featureType: 'road.highway', elementType: 'geometry.stroke', stylers: [{ color: '#ffd9a8' }] },
  { featureType: 'road.highway', elementType: 'labels', stylers: [{ visibility: 'on' }] },
  { featureType: 'road.local', elementType: 'geometry.fill', stylers: [{ color: '#ffffff' }] },
  { featureType: 'road.local', elementType: 'labels', stylers: [{ visibility: 'on' }] },
  {
    featureType: 'transit.station.bus',
    elementType: 'labels',
    stylers: [{ saturation: -45 }, { lightness: 55 }],
  },
  {
    featureType: 'transit.station.rail',
    elementType: 'labels',
    stylers: [{ saturation: -45 }, { lightness: 55 }],
  },
  { featureType: 'water', elementType: 'geometry.fill', stylers: [{ color: '#d5f2ff' }] },
  { featureType: 'water', elementType: 'labels.text', stylers: [{ color: '#9bcef1' }] },
];
