import { useRef } from 'react';
import { useNavigationSource } from './useNavigation';

/** For a value that other screens change too. This screen keeps its last value when another one is shown. */
export function useWhileShown<T>(value: T): T {
  const { isShown } = useNavigationSource();
  const kept = useRef(value);
  if (isShown?.() ?? true) kept.current = value;
  return kept.current;
}
