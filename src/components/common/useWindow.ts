import { useCallback, useState } from 'react';

/** The cells that are drawn: a screen of them stands ready on both sides of the one with the focus. */
export function useWindow(count: number, perScreen: number) {
  const [page, setPage] = useState(0);
  const show = useCallback((index: number) => setPage(Math.floor(index / perScreen)), [perScreen]);
  const range = [Math.max(0, (page - 1) * perScreen), Math.min(count, (page + 3) * perScreen)] as const;
  return { range, show, isAtStart: page === 0 };
}
