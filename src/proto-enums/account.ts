export enum AuthProvider {
  username = 0,
  email = 1,
  google = 2,
  apple = 3,
  guest = 4,
}

export enum PaymentProvider {
  paypal = 0,
  google = 1,
  apple = 2,
}

export enum PaymentStatus {
  /** The payment is still being processed. */
  approved = 0,
  completed = 1,
  declined = 2,
  error = 3,
}

export enum ReleaseType {
  /** The native app. */
  APP = 0,
  /** The web client, which runs in browsers and inside the native app. */
  ASSET = 1,
}
