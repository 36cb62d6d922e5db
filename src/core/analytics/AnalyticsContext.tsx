/*
 * Hands views their analytics functions through a React context that holds a factory, not finished
 * functions. `useAnalytics` calls the factory with the properties of the view, and the two
 * wrappers supply the context or the resulting functions to a component.
 */
import { type ComponentType, createContext, type ReactNode, useContext, useMemo } from 'react';
import { type AnalyticsFunctions, getAnalyticsFunctions, type ReportingProps } from './functions';

type MakeFunctions = (props: ReportingProps) => AnalyticsFunctions;

/**
 * The default is the same factory that the provider gives, so `useAnalytics` also works outside a
 * provider.
 */
const AnalyticsContext = createContext<MakeFunctions>(getAnalyticsFunctions);

function AnalyticsProvider({ children }: { children: ReactNode }) {
  return <AnalyticsContext value={getAnalyticsFunctions}>{children}</AnalyticsContext>;
}

export function withAnalyticsProvider<P extends object>(Component: ComponentType<P>): ComponentType<P> {
  return (props) => (
    <AnalyticsProvider>
      <Component {...props} />
    </AnalyticsProvider>
  );
}

/** The analytics functions for a view. They change only when a property that they report changes. */
export function useAnalytics(props: ReportingProps = {}): AnalyticsFunctions {
  const make = useContext(AnalyticsContext);
  // Taken apart because the props object may be new on each render and would defeat the memo.
  const { component, vettoPipesData, item, selected, assets } = props;
  return useMemo(
    () => make({ component, vettoPipesData, item, selected, assets }),
    [make, component, vettoPipesData, item, selected, assets],
  );
}

/** Passes the analytics functions to the component as props. @public */
export function withAnalyticsFunctions<P extends object>(
  Component: ComponentType<P & AnalyticsFunctions>,
): ComponentType<P> {
  // The analytics functions are spread last, so they replace props of the same name.
  return (props) => <Component {...props} {...useAnalytics(props)} />;
}
