/** `inactive` while Android replaces the activity: the screens disappear and return. */
export type AppStateName = 'active' | 'inactive' | 'background';

export interface AppState {
  readonly current: AppStateName;
  /** Calls `onChange` with each new state. Returns the function that unsubscribes. */
  listen(onChange: (state: AppStateName) => void): () => void;
}
