/** Draws the navigator's modal record. */
export function ModalProvider() {
  return null;
}
