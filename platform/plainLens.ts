/** The lens that shows things as the eye does. A phone's joined lenses would start with the widest. */
export const plainLens = { physicalDevices: ['wide-angle' as const] };
