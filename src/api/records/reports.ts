import type { ValueOf } from '@/utils/valueOf'
import type { ReportTypeBodyRequestReportTypeEnum } from '../enumerations'

export type ReportType = ValueOf<typeof ReportTypeBodyRequestReportTypeEnum>

export type ReportBody = { reportType?: ReportType }

/** `report` is a PDF document in base64. */
export type ReportDocument = { report: string }

/** The terms of a savings product. `file` is a PDF document in base64. */
export type ConditionsDocument = { file: string }
