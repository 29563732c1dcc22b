using System.Collections.Generic;
using Client.Physicals;
using Client.Stories;
using Tech.General;
using Velmont.Wrenfold.Shared.Account;

namespace Client.GameData.Common;

/// <summary>Provides the preset appearances of named students and teachers, and random ones for other students.</summary>
public sealed class ActorOutfit
{
    public static ActorOutfit Instance { get; private set; } = new();

    public IReadOnlyDictionary<ActorNames, StudentData> All => ActorOutfitData.Data;

    public static void Initialize() => Instance = new ActorOutfit();

    /// <param name="gender">The gender of a random appearance; null for a random one. A preset keeps its own.</param>
    /// <returns>The shared preset of a named character, or a new random appearance.</returns>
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
