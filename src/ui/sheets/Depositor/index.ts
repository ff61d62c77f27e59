export {
  LocalDepositorAttachDocument,
  LocalDepositorImage,
  LocalDepositorPaymentConfirmation,
  type Proof,
  ProofSheet,
} from './pictures';
export { RichGreetingText } from './RichGreetingText';
