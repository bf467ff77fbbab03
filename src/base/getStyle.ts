/** @public The extra style lies over the base. */
export const getStyle = <Base extends object, Extra extends object>(base: Base, extra?: Extra | null) =>
  extra ? { ...base, ...extra } : base;
