using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities.MushroomCollector.Abilities.Physicals;
using Client.Activities.MushroomCollector.Mushrooms;
using Client.Activities.MushroomCollector.Physicals;
using Client.EditorWorldData;
using Client.Physicals;
using Client.Screens;
using Tech.Engine;
using Tech.General;
using Settings = Client.Activities.MushroomCollector.MushroomActivitySettings;

namespace Client.Activities.MushroomCollector;

/// <summary>One of the three answers: a round bed with a sign, in which mushrooms grow if it is the right one.</summary>
public sealed class GardenBed : ActivityBeat<MushroomActivity>
{
    /// <summary>In place of the index of a bed.</summary>
    public const int None = -1;

    /// <summary>How much of each special kind the first runs have: each brings one new kind, and mostly that.</summary>
    private static readonly float[][] SharesOfFirstRuns = [[1], [0.3f, 0.7f], [0.1f, 0.2f, 0.7f], [0.1f, 0.1f, 0.1f, 0.7f]];

    private GardenBed(MushroomActivity activity, RuntimeObject worldData, RuntimeObject signData) : base(activity)
    {
        Position = worldData.Position;
        Index = All.Count;
        Signpost = (Signpost)activity.FindMaster<Signpost>()!.CloneInstantiate(signData);
        Signpost.OnPreInteract += Invite;
        Deleted += _ => All.Remove(this);
    }

    public static List<GardenBed> All { get; private set; } = [];

    public static IReadOnlyList<Type> SpecialMushroomTypes { get; } =
        [typeof(BoostMushroom), typeof(MagnetMushroom), typeof(IceMushroom), typeof(BombMushroom)];

    /// <summary>The kinds that are still to be handed out; after them any kind may come.</summary>
    public static List<Type> SpecialMushrooms { get; private set; } = [];

    /// <summary>Development tools set it: all special mushrooms are of this kind.</summary>
    public static Type? OverrideSpecialMushroom { get; set; }

    /// <summary>Set while the game is being explained.</summary>
    public static bool AbortSpecialMushroom { get; set; }

    public int Index { get; }

    public Vector3 Position { get; }

    public Signpost Signpost { get; }

    /// <summary>Whether more mushrooms are about to come up.</summary>
    public bool IsSprouting { get; private set; }

    /// <summary>Makes the masters of all that a bed shows, to be loaded with the activity.</summary>
    public static void Prepare(MushroomActivity activity)
    {
        All = [];
        _ = new Physical[]
        {
            new GenericMushroom(activity), new BoostMushroom(activity), new MagnetMushroom(activity), new IceMushroom(activity), new BombMushroom(activity),
            new Ice(activity), new Bomb(activity), new Signpost(activity),
        };
    }

    public static void Spawn(MushroomActivity activity, RuntimeObject worldData, RuntimeObject signData) =>
        All.Add(new GardenBed(activity, worldData, signData));

    public static void SetupSpecialMushroomChances(int playCount, int totalRound)
    {
        if (playCount >= SharesOfFirstRuns.Length)
            return;
        SpecialMushrooms = [];
        foreach (var (share, kind) in (playCount < 0 ? [] : SharesOfFirstRuns[playCount]).Zip(SpecialMushroomTypes))
            SpecialMushrooms.AddRange(Enumerable.Repeat(kind, (int)MathF.Ceiling(totalRound * share)));
    }

    /// <summary>The index of the bed in which the child stands.</summary>
    public static int CheckGardenProximity() => GetGardenBedThatWeAreNextTo(GameWorldRuntime.Player.Position);

    public static bool InGardenBed(Vector3 position) => GetGardenBedThatWeAreNextTo(position) != None;

    public static int GetGardenBedThatWeAreNextTo(Vector3 studentPosition)
    {
        var nearest = None;
        var least = Settings.PrimaryMushroomRadius;
        foreach (var bed in All)
        {
            var distance = Vector3.Distance(bed.Position, studentPosition);
            if (distance < least)
            {
                nearest = bed.Index;
                least = distance;
            }
        }

        return nearest;
    }

    /// <summary>A routine in which two rings of mushrooms come up, half as many for a child that was wrong.</summary>
    public IEnumerator Reveal(bool comeInACorrectBed, bool canSpawnSpecialMushroom)
    {
        var divisor = comeInACorrectBed ? 1 : 2;
        var outer = Rand.NextInt(Settings.PrimaryMushroomMin, Settings.PrimaryMushroomMax + 1) / divisor;
        var inner = Rand.NextInt(Settings.SecondaryMushroomMin, Settings.SecondaryMushroomMax + 1) / divisor;
        var special = canSpawnSpecialMushroom ? Rand.NextInt(outer + inner) : None;
        IsSprouting = true;
        for (var i = 0; i < outer + inner; i++)
        {
            var place = i < outer ? OnRing(Settings.PrimaryMushroomRadius, i, outer) : OnRing(Settings.SecondaryMushroomRadius, i, inner);
            Mushroom.Spawn(Activity, i == special && !AbortSpecialMushroom ? NextSpecialKind() : typeof(GenericMushroom), place);
            yield return Settings.MushroomSpawnRate;
        }

        IsSprouting = false;
    }

    static GardenBed() => StaticState.Register(ResetStatics);

    private static void ResetStatics()
    {
        All = [];
        SpecialMushrooms = [];
        OverrideSpecialMushroom = null;
        AbortSpecialMushroom = false;
    }

    private static Type NextSpecialKind() =>
        OverrideSpecialMushroom ?? (SpecialMushrooms.Count > 0 ? Rand.PopRandom(SpecialMushrooms) : Rand.RandomItem(SpecialMushroomTypes.ToList()));

    private Vector3 OnRing(float radius, int index, int count)
    {
        var (sine, cosine) = MathF.SinCos(index * MathF.Tau / count);
        return Position + new Vector3(radius * sine, Mushroom.MushroomHeight, radius * cosine);
    }

    private void Invite(Actor actor)
    {
        if (!actor.ActorController.IsStatic)
            actor.ActorController.WalkToWorldPoint(Position, allowPartialPath: true);
    }
}
