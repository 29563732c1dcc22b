using Client.Account;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Screens.BedroomCustomisation;

/// <summary>The looks that the child has chosen for its bedroom, each counted from 0 and kept with its account.</summary>
public sealed class BedroomCustomisationData
{
    /// <summary>There once the world has begun to load.</summary>
    public static BedroomCustomisationData Instance { get; private set; } = null!;

    public int Floor { get; set; }

    public int Walls { get; set; }

    public int BedBlankets { get; set; }

    private static IInGameFlagStore Flags => Pellora.WorldService!.FlagStore;

    public static void Initialise() => Instance = Create();

    public static BedroomCustomisationData Create() => new()
    {
        Floor = Flags.GetValue(InGameFlags.Floor, 0),
        Walls = Flags.GetValue(InGameFlags.Walls, 0),
        BedBlankets = Flags.GetValue(InGameFlags.BedBlankets, 0),
    };

    public void Save()
    {
        Flags.Set(InGameFlags.Floor, Floor);
        Flags.Set(InGameFlags.Walls, Walls);
        Flags.Set(InGameFlags.BedBlankets, BedBlankets);
    }

    public override string ToString() => $"Floor={Floor}, Walls={Walls}, BedBlankets={BedBlankets}";
}
