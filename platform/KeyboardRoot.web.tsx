/*
 * Returns the children as they are, with no provider around them.
 */
import type { ReactNode } from 'react';

export const KeyboardRoot = ({ children }: { children: ReactNode }) => children;
