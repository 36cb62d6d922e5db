/** How a list that scrolls sideways draws its scroll view: as it would by itself. */
export const renderRowScroller = undefined;
