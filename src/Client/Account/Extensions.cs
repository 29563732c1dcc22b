using Tech.Flow;
using Velmont.Wrenfold.World.API.Models.Shared;

namespace Client.Account;

/// <summary>Extension methods for account records.</summary>
public static class Extensions
{
    /// <summary>
    /// Marks the learning journey as complete on the backend. The result ends when this is accepted, refused or replaced by a later call, and at once for a
    /// guest.
    /// </summary>
    public static Transient SetLearningJourneyComplete(this WorldUser worldUser)
    {
        if (Pellora.BaseService!.Outbox is not { } outbox)
            return Transient.DeletedTransient();
        var reply = outbox.Post<LearningJourney>("learningjourney", worldUser.LearningJourney, key: "");
        reply.Deleted += _ =>
        {
            if (reply.Succeeded(out var journey) && Pellora.WorldService?.Account is { } account)
                account.LearningJourney = journey;
        };
        return reply;
    }
}
