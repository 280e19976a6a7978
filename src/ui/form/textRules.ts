import type { IntlShape } from 'react-intl'
import { string } from 'yup'
import { validationMessages } from '@/utils/validationMessages'

/** It may stay empty. */
export const emailRule = (intl: IntlShape) => string().email(validationMessages(intl).email())

/** Spaces alone don't count. */
export const requiredRule = (intl: IntlShape) => string().trim().required(validationMessages(intl).required())
