/** "askable": the customer has not been asked yet. */
export type TrackingPermission = 'granted' | 'askable' | 'refused';

/** The consent that iOS wants before an application follows its customer. Android asks for none. */
export type Tracking = {
  getPermission(): Promise<TrackingPermission>;
  requestPermission(): Promise<TrackingPermission>;
};
