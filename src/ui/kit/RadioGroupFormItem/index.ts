export { RadioGroupFormItem } from './RadioGroupFormItem';
