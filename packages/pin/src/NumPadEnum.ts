export const NumPadEnum = {
  FACE_ID: 'faceId',
  BACKSPACE: '<',
  /** What an iPhone may recognise its owner by. */
  FACE_ID_IOS: 'FaceID',
  TOUCH_ID_IOS: 'TouchID',
} as const;

const { FACE_ID, BACKSPACE } = NumPadEnum;

/** The keys, three in a row. */
export const numPad = ['1', '2', '3', '4', '5', '6', '7', '8', '9', FACE_ID, '0', BACKSPACE] as const;
