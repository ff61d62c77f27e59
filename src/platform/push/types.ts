/** Push messages from the broker to this phone. Without `start`, the service is never contacted. */
export interface Push {
  start(appId: string): void;
  /**
   * Shows the system's dialog, unless the user has allowed the messages or refused them for good. With
   * `fallbackToSettings`, a user who has refused for good is sent to the system's settings.
   */
  requestPermission(fallbackToSettings: boolean): Promise<boolean>;
  /** The service's id for this installation. */
  subscriptionId(): Promise<string | null>;
  /** The service's id for the user of this installation. */
  userId(): Promise<string | null>;
  /** From now on, messages for our user with this id reach this phone. Removes the messages of another user. */
  login(externalId: string): void;
  /** Also removes the messages that are still shown, so that the next user cannot read them. */
  logout(): void;
  addTag(name: string, value: string): void;
  /** Sets the language of the messages, by its code. */
  setLanguage(code: string): void;
  /** Calls `handler` with the URL of each pressed message that has one. Returns the function that unsubscribes. */
  onClick(handler: (url: string) => void): () => void;
  onPermissionChange(handler: (granted: boolean) => void): () => void;
}
