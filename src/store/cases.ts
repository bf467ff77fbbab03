/** A reducer's case that stores the payload in one field. */
export function storeIn<const Field extends string>(field: Field) {
  return <Payload>(state: { [Name in Field]: Payload }, action: { payload: Payload }) => {
    state[field] = action.payload;
  };
}

/** A reducer's case that gives some fields fixed values. */
export function become<State extends object>(fields: Partial<NoInfer<State>>) {
  return (state: State) => {
    Object.assign(state, fields);
  };
}
