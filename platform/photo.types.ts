/** A picture file, as it is shown (`uri`), read (`path`) and uploaded (`name`, `size` in bytes). */
export type PhotoFile = { uri: string; path: string; name: string; size: number };
