let signOuts = 0; // tokens tell no customers apart: they change while somebody is signed in

export const countSignOut = () => void (signOuts += 1);

/**
 * Gives a question worth asking after every answer: whether the customer has signed out since. `logout` has led home
 * then, and the next customer may be there already.
 */
export function watchSignOut() {
  const signOutsBefore = signOuts;
  return () => signOuts !== signOutsBefore;
}
