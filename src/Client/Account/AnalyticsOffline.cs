using Tech.Engine;

namespace Client.Account;

/// <summary>Discards a guest's usage statistics, because they are recorded only for signed-in users.</summary>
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
