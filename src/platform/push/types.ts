/** Messages from our makers to this phone. Until it was started, the service knows nothing and tells nothing. */
export interface Push {
  start(appId: string): void;
  /** Whether a request would still show the system's question. */
  canAskPermission(): Promise<boolean>;
  /** With `fallbackToSettings` a person who refused for good is sent to the system's settings. */
  requestPermission(fallbackToSettings: boolean): Promise<boolean>;
  /** Names this installation at the service. */
  subscriptionId(): Promise<string | null>;
  /** Names the person who owns the installation at the service. */
  userId(): Promise<string | null>;
  /** From now on messages for our user of this id reach this phone. */
  login(externalId: string): void;
  logout(): void;
  addTag(name: string, value: string): void;
  /** The language in which messages come, by its code. */
  setLanguage(code: string): void;
  /** Calls back with the address of each pressed message that has one; gives the function that ends it. */
  onClick(handler: (url: string) => void): () => void;
  onPermissionChange(handler: (granted: boolean) => void): () => void;
}
