using Tech.Engine;
using Tech.Pellora;
using Velmont.Tech.Pellora;
using Velmont.Wrenfold.World.API.Models.Shared;

namespace Client.Account;

/// <summary>Posts usage statistics for a signed-in account. Posts are not awaited or retried.</summary>
public sealed class Analytics(SecuredHttpClient client) : IAnalytics
{
    private const float SecondsBetweenPolls = 30;

    public void StartTimePoll(Scope scope, string key)
    {
        var timer = scope.NewTimerf(SecondsBetweenPolls, ongoing: true);
        timer.Name = "PlaytimeCounterPoll";
        timer.Elapsed += () => UpdateDailyStatistic(key, (long)SecondsBetweenPolls);
    }

    public void UpdateDailyStatistic(string statisticKey, long incrementAmount) => client
        .Post<string>("Analytics/IncrementDailyStatistic", new DailyStatistic { Key = statisticKey, Amount = incrementAmount })
        .AsFuture();

    // The body is an empty text, because a missing body would arrive as the text "null".
    public void SendAnalyticEvent(string statisticKey) => client
        .Post<string>("Analytics/CreateAnalyticsEvent", "", new ParameterBuilder().With("key", statisticKey).BuildParams())
        .AsFuture();
}
