using Tech.Flow;
using Velmont.Wrenfold.World.API.Models.Shared;

namespace Client.Account;

/// <summary>Sends the state of the learning journey to the backend.</summary>
public static class LearningJourneyRequests
{
    /// <summary>Marks the learning journey as complete on the backend. The result ends when the backend has accepted that, and at once for a guest.</summary>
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
