/*
 * Shows the broadcasts of an artist and handles applications to attend them. The plan is made once
 * at set-up and carries its participants with it, keyed by e-mail address. A new application is
 * checked but not stored, so it does not appear under the person's own application; confirming
 * works on the participants of the plan.
 */
import {
  isOpenForApplications,
  type FormEvent,
  type FormEventApplication,
  type FormEventDetail,
} from '@/domain/formEvents';
import type { Feature } from '../feature';
import { ApiError } from '../http/errors';
import { requireArtist } from '../world/artists';
import { planBroadcasts } from '../world/seed/formEvents';

const FORM_EVENTS = '/bff/v3/form-events';

/** Broadcasts that fans apply to attend. */
const formEvents: Feature = ({ routes }) => {
  const broadcasts = planBroadcasts();
  const find = (id?: string) => {
    // Ids are compared as numbers, so a missing or unreadable id becomes NaN, equals nothing and
    // ends in the 404.
    const broadcast = broadcasts.find((one) => one.id === Number(id));
    if (!broadcast) throw new ApiError(404, 'NOT_FOUND');
    return broadcast;
  };

  routes.get(FORM_EVENTS, ({ query }): { result: FormEvent[] } => {
    const artist = requireArtist(query.get('artistId'));
    const ofArtist = broadcasts.filter(({ artistId }) => artistId === artist.id);
    return { result: ofArtist.map(({ id, title, status }) => ({ id, title, status })) };
  });

  routes.get(`${FORM_EVENTS}/:id`, ({ params }): { result: FormEventDetail } => {
    const { title, content, status, needFanclubMembership } = find(params.id);
    return { result: { title, content, status, needFanclubMembership } };
  });

  routes.get(
    `${FORM_EVENTS}/:id/applications/me`,
    ({ params, person }): { result: FormEventApplication | null } => ({
      result: find(params.id).participants[person.email] ?? null,
    }),
  );

  routes.post(
    `${FORM_EVENTS}/:id/applications`,
    ({ params, body }) => {
      const broadcast = find(params.id);
      if (!isOpenForApplications(broadcast)) throw new ApiError(400, 'BAD_REQUEST');
      const asked = ['name', 'birthDate', 'phoneNumber'];
      // Three fields are asked for, or four if the broadcast is for fanclub members.
      if (broadcast.needFanclubMembership) asked.push('fanclubMembershipNumber');
      const isComplete = asked.every((name) => typeof body[name] === 'string' && body[name] !== '');
      // With all asked fields present, an equal count proves that there are no others: three asked
      // and four sent is refused, as is a membership number nobody asked for.
      if (!isComplete || Object.keys(body).length !== asked.length) {
        throw new ApiError(400, 'VALIDATION_ERROR');
      }
      // Nobody is drawn while the sandbox runs, so there is nothing to keep.
    },
    { encrypted: true },
  );

  routes.put(`${FORM_EVENTS}/:id/applications/:applicationId/confirm`, ({ params, person }) => {
    const application = find(params.id).participants[person.email];
    // Someone without an application fails here too, since undefined differs from any number; so
    // does the id of another person's application.
    if (application?.id !== Number(params.applicationId)) throw new ApiError(404, 'NOT_FOUND');
    application.isAdminConfirmed = true;
  });
};

export default formEvents;
