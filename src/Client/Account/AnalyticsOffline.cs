using Tech.Engine;

namespace Client.Account;

/// <summary>Counts nothing: what a guest does stays on the machine.</summary>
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
