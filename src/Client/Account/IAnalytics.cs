using Tech.Engine;

namespace Client.Account;

/// <summary>Counts what is done with the program.</summary>
public interface IAnalytics
{
    /// <summary>Adds to a counter of seconds for as long as the scope lives.</summary>
    void StartTimePoll(Scope scope, string key);

    void UpdateDailyStatistic(string statisticKey, long incrementAmount);

    void SendAnalyticEvent(string statisticKey);
}
