import type { ComponentType } from 'react';
import type { RouteName } from '@/core/config/routes';

/**
 * How a folder names its screens: each is read when it is first opened. Those that every start needs
 * come with the app's own code, and are drawn at once.
 */
export type ScreenEntry = (
  { load: () => Promise<ComponentType> } | { get: () => ComponentType }
) & {
  /** Shows the phone's own header with the route's name and a back control. */
  headerShown?: boolean;
  /**
   * While it is played, a finger that moves sideways answers: only one from the very edge goes back. A forced
   * update waits for its end.
   */
  isGame?: boolean;
};

export type Screens = Partial<Record<RouteName, ScreenEntry>>;

/**
 * What each screen is opened with: the `screens.ts` of every folder adds its own. A screen that is not
 * named there takes nothing.
 */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type
export interface ScreenInputs {}

type Inputs = {
  [Name in RouteName]: Name extends keyof ScreenInputs ? ScreenInputs[Name] : Record<string, never>;
};

export type InputOf<Name extends RouteName> = Inputs[Name];

type Nothing = Record<never, never>;

/** What fits each of the screens, where it is not settled yet which of them opens. */
type Fitting<Name extends RouteName> = {
  [One in Name]: (input: Inputs[One]) => void;
}[Name] extends (input: infer Input extends object) => void
  ? Input
  : never;

/** The input as a field, which may be left out where the screen can do without. */
export type WithInput<Name extends RouteName> =
  Nothing extends Fitting<Name> ? { data?: Fitting<Name> } : { data: Fitting<Name> };

/** The input as the last argument of a function that opens a screen. */
export type InputArgument<Name extends RouteName> =
  Nothing extends Fitting<Name> ? [data?: Fitting<Name>] : [data: Fitting<Name>];

/** Screens that can do without an input. */
export type PlainRoute = {
  [Name in RouteName]: Nothing extends Inputs[Name] ? Name : never;
}[RouteName];

/** A screen with its input, for tables of targets. */
export type Opening = { [Name in RouteName]: { screen: Name } & WithInput<Name> }[RouteName];
