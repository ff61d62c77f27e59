export {
  LocalDepositorAttachDocument,
  LocalDepositorImage,
  LocalDepositorPaymentConfirmation,
  ProofSheet,
  type Proofs,
} from './pictures';
export { RichGreetingText } from './RichGreetingText';
