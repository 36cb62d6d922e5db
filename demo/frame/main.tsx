/*
 * Renders the frame into the page's element with the id `frame`.
 */
import { createRoot } from 'react-dom/client';
import { Frame } from './Frame';

createRoot(document.getElementById('frame') as HTMLElement).render(<Frame />);
