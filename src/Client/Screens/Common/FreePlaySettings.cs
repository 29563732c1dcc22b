using Client.Account;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Screens.Common;

/// <summary>How long a child may play at a time, kept with its account.</summary>
public static class FreePlaySettings
{
    public const int DefaultFreePlayDuration = 15;

    /// <summary>In minutes.</summary>
    public static int FreePlayDuration
    {
        get => Pellora.WorldService?.FlagStore.GetValue(InGameFlags.HomePlayDuration, DefaultFreePlayDuration) ?? DefaultFreePlayDuration;
        set => Pellora.WorldService!.FlagStore.Set(InGameFlags.HomePlayDuration, value);
    }
}
