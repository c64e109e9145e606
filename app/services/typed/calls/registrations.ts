/*
 * Describes the POST that registers a person by email, password and mobile number, with a scenario
 * for each refusal that it knows. Several refusals share a status, so the errorCode literal in
 * each schema tells them apart.
 */
import * as z from 'zod';
import { createCall } from '../createCall';
import { createScenario, success } from '../createScenario';

/**
 * The code has to match exactly. A 412 with invalid_phone_number fails the schemas of the three
 * 412 scenarios before it and fits the fourth; a 412 with a code that is not in the list fits none
 * of these. In the sample, name serves as the message too.
 */
const failure = (name: string, status: number, errorCode: string) =>
  createScenario({
    name,
    schema: z.object({
      errorCode: z.literal(errorCode),
      errorId: z.string(),
      message: z.string(),
    }),
    response: { status, body: { errorCode, errorId: 'c1a5e6f0', message: name } },
  });

export const registrations = createCall({
  name: 'registrations',
  url: '/registrations',
  method: 'POST',
  requestSchema: z.object({
    deviceId: z.string(),
    email: z.string(),
    password: z.string(),
    mobile: z.string(),
    countryCode: z.string(),
    notificationToken: z.string().nullish(),
    preferredLocale: z.string().nullish(),
  }),
  scenarios: [
    failure('Email Used', 409, 'conflict'),
    failure('Email Used In Other Region', 412, 'email_exists_in_another_region'),
    failure('Phone Used', 412, 'existing_phone_number'),
    failure('invalid email address', 412, 'invalid_email_address'),
    failure('invalid phone number', 412, 'invalid_phone_number'),
    failure('Only AU and NZ are allowed', 422, 'declined_due_to_country_origin'),
    failure('Password is not acceptable', 422, 'weak_password'),
    failure('Failed to send SMS verification code', 412, 'failed_to_send_sms_verification_code'),
    failure('invalid object', 422, 'invalid_object'),
    failure('Too many requests', 429, 'too_many_requests'),
    success(z.object({ id: z.string(), countryCode: z.string() }), 201, {
      id: '6789',
      countryCode: 'NZ',
    }),
  ],
});
