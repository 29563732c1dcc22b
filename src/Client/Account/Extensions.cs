using Tech.Flow;
using Tech.Pellora;
using Velmont.Wrenfold.World.API.Models.Shared;

namespace Client.Account;

/// <summary>Extension methods for account records.</summary>
public static class Extensions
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
