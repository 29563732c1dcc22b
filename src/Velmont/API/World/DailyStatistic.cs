namespace Velmont.Wrenfold.World.API.Models.Shared;

/// <summary>An amount to add to one of today's counters.</summary>
public sealed class DailyStatistic
{
    public string? Key { get; set; }

    public long Amount { get; set; }
}
