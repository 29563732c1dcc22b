using Tech.Engine;

namespace Client.Account;

/// <summary>Records usage statistics.</summary>
public interface IAnalytics
{
    /// <summary>Adds elapsed seconds to a statistic for as long as the scope lives.</summary>
    void StartTimePoll(Scope scope, string key);

    void UpdateDailyStatistic(string statisticKey, long incrementAmount);

    void SendAnalyticEvent(string statisticKey);
}
