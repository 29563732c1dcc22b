using Client.Account;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Screens.Common;

/// <summary>The play time that parents have allowed, stored with the account.</summary>
public static class FreePlaySettings
{
    /// <summary>The play time of an account without a setting, in minutes.</summary>
    public const int DefaultFreePlayDuration = 15;

    /// <summary>The time that the child may play before a parent has to extend it, in minutes.</summary>
    public static int FreePlayDuration
    {
        get => Pellora.WorldService?.FlagStore.GetValue(InGameFlags.HomePlayDuration, DefaultFreePlayDuration) ?? DefaultFreePlayDuration;
        set => Pellora.WorldService!.FlagStore.Set(InGameFlags.HomePlayDuration, value);
    }
}
