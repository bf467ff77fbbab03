/** Milliseconds that a screen takes to come in. Work that would make it jerk waits as long. */
export const TRANSITION_TIME = 350;
