import type { MemberOf, ReportTypeBodyRequestReportTypeEnum } from '../enumerations'

export type ReportType = MemberOf<typeof ReportTypeBodyRequestReportTypeEnum>

export type ReportBody = { reportType?: ReportType }

/** `report` is a PDF document in base64. */
export type ReportDocument = { report: string }
