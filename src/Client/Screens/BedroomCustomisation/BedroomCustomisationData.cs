using Client.Account;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Screens.BedroomCustomisation;

/// <summary>The indices of the materials that the child has chosen for the bedroom. They are stored with the account.</summary>
public sealed class BedroomCustomisationData
{
    /// <summary>The choices of the signed-in child, available once the world has begun to load.</summary>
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
