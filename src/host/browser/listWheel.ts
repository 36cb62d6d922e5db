import { VirtualizedList } from 'react-native';

/**
 * The toolkit's lists turn the wheel round where they are drawn upside down, which none here is. One that stands in
 * another list never finds its own scroll view to do so: it looks again every 50 ms for good, and keeps its closed
 * screen in memory.
 */
Object.assign(VirtualizedList.prototype, { setupWebWheelHandler: () => undefined });
