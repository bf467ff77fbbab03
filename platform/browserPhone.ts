import type { EventValues } from './appMetrica.types';
import type { BiometryKind } from './biometry.types';
import type { CameraDevice, CameraPosition } from './Camera.types';
import { createSignal } from './createSignal';
import type { ForegroundState } from './foreground.types';
import type { Coordinates } from './position.types';
import type { PushMessage } from './push.types';
import type { StatusBarStyle } from './statusBar.types';

/** What the phone is like. It outlives a reload, as a phone outlives the restart of an application. */
const traits = {
  isOnline: true,
  biometry: null as { kind: BiometryKind; succeeds: boolean } | null,
  /** `null`: refused. */
  position: { latitude: 55.7558, longitude: 37.6176 } as Coordinates | null,
  allowsNotifications: true,
  allowsCamera: true,
  /** A position without a record has no camera. */
  cameras: {
    back: { supportsFocus: true, hasFlash: true, hasTorch: true },
    front: { supportsFocus: false, hasFlash: false, hasTorch: false },
  } as Partial<Record<CameraPosition, CameraDevice>>,
  remoteConfig: {} as Record<string, string>,
  storeVersion: null as string | null,
  startedBy: null as PushMessage | null,
};

const TRAITS_KEY = 'phone';

function change(changes: Partial<typeof traits>) {
  Object.assign(traits, changes);
  sessionStorage.setItem(TRAITS_KEY, JSON.stringify(traits));
}

/** The phone that the browser forms of this folder play. */
export const browserPhone = {
  traits,
  change,
  foreground: createSignal<ForegroundState>(),
  message: createSignal<PushMessage>(),
  openedMessage: createSignal<PushMessage>(),
  moved: createSignal<Coordinates>(),
  /** What the application asked of the phone, for tests to look at. */
  opened: [] as string[],
  events: [] as { name: string; values: EventValues }[],
  topics: new Set<string>(),
  statusBar: 'default' as StatusBarStyle,
};

type Notice = { title?: string; body?: string; action?: string };

const toMessage = ({ title, body, action }: Notice): PushMessage => ({
  notification: title || body ? { title, body } : undefined,
  data: { action },
});

function createControls() {
  return {
    push: {
      /** A message arrives while the application is open. */
      deliver: (notice: Notice) => browserPhone.message.send(toMessage(notice)),
      /** The customer presses a notification while the application is in the background. */
      open: (notice: Notice) => browserPhone.openedMessage.send(toMessage(notice)),
      /** The notification by which the customer starts the application. */
      startedBy: (notice: Notice) => change({ startedBy: toMessage(notice) }),
      allow: (allowsNotifications: boolean) => change({ allowsNotifications }),
      topics: browserPhone.topics,
    },
    network: {
      offline: () => change({ isOnline: false }),
      online: () => change({ isOnline: true }),
    },
    biometry: {
      answer: (kind: BiometryKind, succeeds: boolean) => change({ biometry: { kind, succeeds } }),
      remove: () => change({ biometry: null }),
    },
    position: {
      move(position: Coordinates) {
        change({ position });
        browserPhone.moved.send(position);
      },
      refuse: () => change({ position: null }),
    },
    camera: {
      allow: (allowsCamera: boolean) => change({ allowsCamera }),
      /** Gives the phone a camera with these abilities, or takes it away. */
      set: (position: CameraPosition, camera?: CameraDevice) =>
        change({ cameras: { ...traits.cameras, [position]: camera } }),
    },
    foreground: {
      leave: () => browserPhone.foreground.send('background'),
      comeBack: () => browserPhone.foreground.send('active'),
    },
    remoteConfig: {
      set: (key: string, value: unknown) =>
        change({ remoteConfig: { ...traits.remoteConfig, [key]: JSON.stringify(value) } }),
    },
    store: {
      publish: (storeVersion: string) => change({ storeVersion }),
    },
    /** Opens a screen by the name of its route. The shell puts its own function here. */
    show: (_route: string, _params?: object): void => undefined,
    opened: browserPhone.opened,
    analytics: browserPhone.events,
    getStatusBar: () => browserPhone.statusBar,
  };
}

declare global {
  // `var` is how a global is declared.
  var phone: ReturnType<typeof createControls>;
}

// Both names are replaced when the application is built, so that a production build loses all of this.
if (__DEV__ || process.env.EXPO_PUBLIC_PHONE_CONTROL === '1') {
  Object.assign(traits, JSON.parse(sessionStorage.getItem(TRAITS_KEY) ?? '{}'));
  globalThis.phone = createControls();
}
