/*
 * Draws one of two nodes, going by whether a value of whatever type is truthy; a node left out
 * draws nothing.
 */
import type { ReactNode } from 'react';

type Props = { condition: unknown; ifTrue?: ReactNode; ifFalse?: ReactNode };

export const ConditionalRenderer = ({ condition, ifTrue = null, ifFalse = null }: Props) =>
  condition ? ifTrue : ifFalse;
