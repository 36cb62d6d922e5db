import { isEqual } from 'es-toolkit';
import { memo, useCallback, useEffect } from 'react';
import { pluginsLogger } from '../../core/utils/logger';
import type { UIComponentProps } from '../../screens/river/types';
import { useCellResolver } from '../../screens/river/useCellResolver';
import { useComponentResolver } from '../../screens/river/useComponentResolver';

const logger = pluginsLogger.addSubsystem('group-lm');

type GroupItemProps = Omit<UIComponentProps, 'CellRenderer' | 'onLoadFinished'> & {
  readonly onChildFinished: (index: number) => void;
};

/** One child of a group; it is drawn again only when its own entries or settings change. */
export const GroupItem = memo(function GroupItem({ onChildFinished, ...props }: GroupItemProps) {
  const { component, componentIndex } = props;
  const { component_type } = component;
  const Component = useComponentResolver({ componentType: component_type }, [component_type]);
  const CellRenderer = useCellResolver({ component });
  const onLoadFinished = useCallback(
    () => onChildFinished(componentIndex),
    [onChildFinished, componentIndex],
  );
  const isMissing = !Component;

  useEffect(onLoadFinished, [onLoadFinished]);
  useEffect(() => {
    if (isMissing) logger.warning(`Component ${component_type} is null - skipping rendering`);
  }, [isMissing, component_type]);

  return Component ? (
    <Component {...props} CellRenderer={CellRenderer} onLoadFinished={onLoadFinished} />
  ) : null;
}, isEqual);
