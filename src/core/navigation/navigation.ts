import { routes, type RouteName } from '@/core/config/routes';
import type { WithInput } from './screens';
import { createStack, type ScreenParams, type Stack } from './stack';

type Params<Name extends RouteName> = Omit<ScreenParams, 'data'> & WithInput<Name>;

type Arguments<Name extends RouteName> =
  Record<never, never> extends Params<Name> ? [params?: Params<Name>] : [params: Params<Name>];

/** A screen of a whole new stack. */
export type Target = {
  [Name in RouteName]: Record<never, never> extends Params<Name>
    ? { name: Name; params?: Params<Name> }
    : { name: Name; params: Params<Name> };
}[RouteName];

/** What opens a screen wants the input that the screen asks for. */
type Openers = {
  navigate<Name extends RouteName>(name: Name, ...params: Arguments<Name>): void;
  push<Name extends RouteName>(name: Name, ...params: Arguments<Name>): void;
  replace<Name extends RouteName>(name: Name, ...params: Arguments<Name>): void;
  preload<Name extends RouteName>(name: Name, ...params: Arguments<Name>): () => void;
  reset(targets: readonly [Target, ...Target[]]): void;
};

export type Navigation = Omit<Stack, keyof Openers> & Openers;

const stack = createStack(routes.splash);

export const navigation: Navigation = stack;

/**
 * The same stack, for input that no type vouches for: what links and notifications name (`openTarget`),
 * and what a player wanted before signing in (`openAfterSignIn`). Also for functions whose own arguments
 * are typed by route, and for tests, which begin on any screen.
 */
export const uncheckedNavigation = stack;
