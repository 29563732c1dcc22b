using Tech.Flow;
using Tech.Pellora;
using Velmont.Wrenfold.World.API.Models.Shared;

namespace Client.Account;

/// <summary>Sends the state of the learning journey to the backend.</summary>
public static class LearningJourneyRequests
{
    /// <summary>Marks the learning journey as complete on the backend. The result ends when the backend has answered.</summary>
    public static Transient SetLearningJourneyComplete(this WorldUser worldUser)
    {
        var reply = Pellora.BaseService!.HttpClient.Post<LearningJourney>("learningjourney", worldUser.LearningJourney).AsFuture();
        reply.Deleted += _ =>
        {
            if (reply.Succeeded(out var journey) && Pellora.WorldService?.Account is { } account)
                account.LearningJourney = journey;
        };
        return reply;
    }
}
