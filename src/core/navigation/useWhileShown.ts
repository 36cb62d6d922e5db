import { useRef } from 'react';
import { useNavigationSource } from './useNavigation';

/** A value that other screens change too: once one of those is shown, this one keeps what it had. */
export function useWhileShown<T>(value: T): T {
  const { isShown } = useNavigationSource();
  const kept = useRef(value);
  if (isShown?.() ?? true) kept.current = value;
  return kept.current;
}
