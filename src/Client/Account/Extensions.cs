using Tech.Flow;
using Tech.Pellora;
using Velmont.Wrenfold.World.API.Models.Shared;

namespace Client.Account;

/// <summary>What can be done with the records of an account.</summary>
public static class Extensions
{
    /// <summary>Tells the backend that the child has finished the journey. It ends when the backend has answered.</summary>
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
