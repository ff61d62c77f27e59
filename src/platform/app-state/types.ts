export type AppStateName = 'active' | 'inactive' | 'background';

export interface AppState {
  readonly current: AppStateName;
  /** Calls back with each new state; gives the function that ends it. */
  listen(onChange: (state: AppStateName) => void): () => void;
}
