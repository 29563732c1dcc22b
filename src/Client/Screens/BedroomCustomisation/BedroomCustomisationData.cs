using System.Collections.Generic;
using Client.Account;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Screens.BedroomCustomisation;

/// <summary>The indices of the materials that the child has chosen for the bedroom. They are stored with the account.</summary>
/// <remarks>The account's flags can load after the world, so they are read whenever they are needed, and only the child's own changes are saved.</remarks>
public sealed class BedroomCustomisationData
{
    private readonly Dictionary<InGameFlags, int> _changes = [];

    /// <summary>The choices of the signed-in child, available once the world has begun to load.</summary>
    public static BedroomCustomisationData Instance { get; private set; } = null!;

    public int Floor
    {
        get => Get(InGameFlags.Floor);
        set => _changes[InGameFlags.Floor] = value;
    }

    public int Walls
    {
        get => Get(InGameFlags.Walls);
        set => _changes[InGameFlags.Walls] = value;
    }

    public int BedBlankets
    {
        get => Get(InGameFlags.BedBlankets);
        set => _changes[InGameFlags.BedBlankets] = value;
    }

    private static IInGameFlagStore Flags => Pellora.WorldService!.FlagStore;

    public static void Initialise() => Instance = Create();

    public static BedroomCustomisationData Create() => new();

    /// <summary>Saves what the child has changed since the last call.</summary>
    public void Save()
    {
        foreach (var (part, material) in _changes)
            Flags.Set(part, material);
        _changes.Clear();
    }

    public override string ToString() => $"Floor={Floor}, Walls={Walls}, BedBlankets={BedBlankets}";

    private int Get(InGameFlags part) => _changes.TryGetValue(part, out var changed) ? changed : Flags.GetValue(part, 0);
}
