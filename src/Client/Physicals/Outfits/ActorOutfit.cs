using System.Collections.Generic;
using Client.Physicals;
using Client.Stories;
using Tech.General;
using Velmont.Wrenfold.Shared.Account;

namespace Client.GameData.Common;

/// <summary>Knows what everybody looks like: those with a name always the same, all others by chance.</summary>
public sealed class ActorOutfit
{
    public static ActorOutfit Instance { get; private set; } = new();

    public IReadOnlyDictionary<ActorNames, StudentData> All => ActorOutfitData.Data;

    public static void Initialize() => Instance = new ActorOutfit();

    /// <returns>The preset itself, which all share, or a new look.</returns>
    public StudentData Get(ActorNames actor, Gender? gender = null)
    {
        if (All.TryGetValue(actor, out var preset))
            return preset;
        var data = new StudentData { Name = actor.ToString(), Gender = gender ?? Rand.RandomEnumVal<Gender>() };
        data.RandomizeLooks();
        data.DefaultOutfits();
        data.RandomizeHat();
        return data;
    }
}
