export type AppMetricaSettings = {
  apiKey: string;
  appVersion: string;
  firstActivationAsUpdate: boolean;
  sessionTimeout: number;
  locationTracking: boolean;
  logs: boolean;
  sessionsAutoTracking: boolean;
  crashReporting: boolean;
  nativeCrashReporting: boolean;
  statisticsSending: boolean;
};

export type EventValues = Record<string, unknown>;

/** Failures are silent. */
export type AppMetrica = {
  activate(settings: AppMetricaSettings): void;
  reportEvent(name: string, values: EventValues): void;
  /** An event that is not reported. Only developers see it, in the browser. */
  withholdEvent(name: string, values: EventValues): void;
  setUserProfileID(id: string | null): void;
};
