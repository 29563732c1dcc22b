using Client.Account;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Stories;

/// <summary>A gift of coins.</summary>
public sealed class AwardableGold : Awardable
{
    public int Value { get; set; }

    public override void Award()
    {
        var flags = Pellora.WorldService!.FlagStore;
        flags.Set(InGameFlags.Coins, flags.GetValue(InGameFlags.Coins, 0) + Value);
    }
}
