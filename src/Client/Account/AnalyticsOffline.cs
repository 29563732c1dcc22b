using Tech.Engine;

namespace Client.Account;

/// <summary>Discards usage statistics, because a guest's data never leaves the device.</summary>
public sealed class AnalyticsOffline : IAnalytics
{
    public void StartTimePoll(Scope scope, string key)
    {
    }

    public void UpdateDailyStatistic(string statisticKey, long incrementAmount)
    {
    }

    public void SendAnalyticEvent(string statisticKey)
    {
    }
}
