export { AdditionalKYCScreen } from './additional/AdditionalKYCScreen';
export { ProveAddressScreen } from './documents/ProveAddressScreen';
export { ProveIdentityScreen } from './documents/ProveIdentityScreen';
export { FaceVerificationScreen } from './face/FaceVerificationScreen';
export { SumSubVerificationScreen } from './outside-service/SumSubVerificationScreen';
export { PersonalDetailsScreen } from './personal-details/PersonalDetailsScreen';
export { ProveQuestionsScreen } from './questions/ProveQuestionsScreen';
