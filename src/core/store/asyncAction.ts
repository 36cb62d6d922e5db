import type { Dispatch, UnknownAction } from 'redux';

/**
 * Makes an asynchronous action. It dispatches `type/pending`, and then `type/fulfilled` or `type/rejected`.
 * The promise resolves with the last of these actions.
 */
export function asyncAction<Given extends readonly unknown[], Answer>(
  type: string,
  run: (...given: Given) => Promise<Answer>,
) {
  const fulfilled = `${type}/fulfilled`;
  const create =
    (...given: Given) =>
    async (dispatch: Dispatch): Promise<UnknownAction> => {
      dispatch({ type: `${type}/pending` });
      let last: UnknownAction;
      try {
        last = { type: fulfilled, payload: await run(...given) };
      } catch (error) {
        last = { type: `${type}/rejected`, error };
      }
      return dispatch(last);
    };
  return Object.assign(create, { fulfilled });
}
