export {
  LocalDepositorAttachDocument,
  LocalDepositorImage,
  LocalDepositorPaymentConfirmation,
} from './pictures';
export { RichGreetingText } from './RichGreetingText';
