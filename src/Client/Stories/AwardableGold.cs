using Client.Account;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Stories;

/// <summary>A reward of coins that a story can give. Not used at present.</summary>
public sealed class AwardableGold : Awardable
{
    /// <summary>The number of coins.</summary>
    public int Value { get; set; }

    public override void Award()
    {
        var flags = Pellora.WorldService!.FlagStore;
        flags.Set(InGameFlags.Coins, flags.GetValue(InGameFlags.Coins, 0) + Value);
    }
}
