import {
  type ComponentType,
  createContext,
  type ReactNode,
  useEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { deepLinkingLogger } from '../../core/navigation/deepLinks';
import { isWeb } from '../../core/utils/platform';
import { host } from '../../host/host';

interface URLSchemeContextValue {
  /** The deep link being handled. */
  readonly url: string | null;
  /** Ends the handling of this link. It does nothing if a later link has replaced this one. */
  readonly done: () => void;
  /** Returns false if a later link has replaced this one. */
  readonly isLatest: () => boolean;
  /** The number of this link. Each number gets a new handler. */
  readonly arrival: number;
}

export const URLSchemeContext = createContext<URLSchemeContextValue>({
  url: null,
  done: () => undefined,
  isLatest: () => false,
  arrival: 0,
});

/** Receives the link that launched the app, and links while the app runs. Only the latest link is handled. */
function URLSchemeContextProvider({ children }: { children: ReactNode }) {
  const [{ url, arrival }, setPending] = useState<{ url: string | null; arrival: number }>({
    url: null,
    arrival: 0,
  });
  const latest = useRef(0);

  useEffect(() => {
    const take = (next: string) => {
      latest.current += 1;
      setPending({ url: next, arrival: latest.current });
    };
    if (!isWeb()) void takeLaunchUrl(take);
    return host.events.addListener<{ url?: string }>('handleOpenUrl', (event) => {
      if (event.url) void takeRunningUrl(event.url, take);
    });
  }, []);

  const value = useMemo(() => {
    const done = () => setPending((last) => (last.arrival === arrival ? { ...last, url: null } : last));
    return { url, arrival, done, isLatest: () => latest.current === arrival };
  }, [url, arrival]);

  return (
    <URLSchemeContext value={value}>
      <View style={styles.fill}>{children}</View>
    </URLSchemeContext>
  );
}

export function withURLSchemeContextProvider<P extends object>(
  Component: ComponentType<P>,
): ComponentType<P> {
  return (props) => (
    <URLSchemeContextProvider>
      <Component {...props} />
    </URLSchemeContextProvider>
  );
}

type Take = (url: string) => void;

const takeLaunchUrl = (take: Take) =>
  host.linking.getInitialURL().then((url) => url && take(url), logFailure);

const takeRunningUrl = (url: string, take: Take) =>
  host.linking
    .canOpenURL(url)
    .then((canOpen) => {
      if (!canOpen) throw new Error(`cannot open url: ${url}`);
      take(url);
    })
    .catch(logFailure);

const logFailure = (error: Error) => deepLinkingLogger.error({ message: error.message, error });

const styles = StyleSheet.create({ fill: { flex: 1 } });
