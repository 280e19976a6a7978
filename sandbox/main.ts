/*
 * Starts a bank, serves it on port 4000 unless PORT says otherwise, and prints the demo
 * credentials.
 */
import { Bank } from './Bank.ts'
import { describeCustomers } from './customers.ts'
import { serve } from './server.ts'

const bank = new Bank()
const { url } = await serve(bank, { port: Number(process.env.PORT ?? 4000), host: '0.0.0.0', sendSms: console.log })
console.log(`Sandbox bank at ${url}\n\n${describeCustomers(bank.state.customers)}`)
