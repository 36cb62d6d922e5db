import { useCallback, useState, useSyncExternalStore } from 'react';
import { countNetworkReturns, onNetworkReturn } from '../networkReturn';
import type { PictureProps } from './Picture.types';

/** The picture's address, or its placeholder's once it has failed; none once both have. Each return of the network tries anew. */
export function useShownAddress({ uri, placeholder }: Pick<PictureProps, 'uri' | 'placeholder'>) {
  const returns = useSyncExternalStore(onNetworkReturn, countNetworkReturns);
  const [failures, setFailures] = useState({ returns, addresses: NONE });
  const failed = failures.returns === returns ? failures.addresses : NONE;
  // feeds and settings may hold anything in an address's place
  const address = [uri, placeholder].find((one) => one && typeof one === 'string' && !failed.includes(one));

  // devices fetch a drawing anew for each new function
  const onError = useCallback(
    () => address && setFailures({ returns, addresses: [...failed, address] }),
    [address, failed, returns],
  );

  return { address, onError, isAskedAgain: failures.addresses.length > failed.length };
}

const NONE: readonly string[] = [];
