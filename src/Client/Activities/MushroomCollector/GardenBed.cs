using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities.MushroomCollector.Mushrooms;
using Client.Activities.MushroomCollector.Particles;
using Client.Activities.MushroomCollector.Physicals;
using Client.EditorWorldData;
using Client.Physicals;
using Client.Screens;
using Tech.Engine;
using Tech.Flow;
using Tech.General;
using Velmont.Curriculum.Data.Objects;
using Settings = Client.Activities.MushroomCollector.MushroomActivitySettings;

namespace Client.Activities.MushroomCollector;

/// <summary>One of the three answers: a round bed with a sign, in which mushrooms grow if it is the right one.</summary>
/// <remarks>A run constructs one bed as a template, and spawns the others from it.</remarks>
public sealed class GardenBed : ActivityBeat<MushroomActivity>
{
    /// <summary>The index that stands for no bed.</summary>
    public const int None = -1;

    /// <summary>The greatest distance in metres, along each axis, of a random point near the bed.</summary>
    private const float NearbyRange = 2;

    /// <summary>The greatest distance in metres from there to the navmesh.</summary>
    private const float NearbyGroundReach = 4;

    /// <summary>The shares of the special kinds in each of the first games. Each game adds one kind, and has mostly mushrooms of that kind.</summary>
    private static readonly float[][] SharesOfFirstGames = [[1], [0.3f, 0.7f], [0.1f, 0.2f, 0.7f], [0.1f, 0.1f, 0.1f, 0.7f]];

    private static readonly Dictionary<Type, Func<GardenBed, double, int, bool, Mushroom>> SpecialSpawners = new()
    {
        [typeof(BoostMushroom)] = BoostMushroom.Spawn,
        [typeof(MagnetMushroom)] = MagnetMushroom.Spawn,
        [typeof(IceMushroom)] = IceMushroom.Spawn,
        [typeof(BombMushroom)] = BombMushroom.Spawn,
    };

    /// <summary>Constructs the template and the masters of everything that a bed shows, which load with the activity, and empties <see cref="All"/>.</summary>
    public GardenBed(MushroomActivity activity) : base(activity)
    {
        All = [];
        GenericMushroom.Prepare(activity);
        BoostMushroom.Prepare(activity);
        MagnetMushroom.Prepare(activity);
        IceMushroom.Prepare(activity);
        BombMushroom.Prepare(activity);
        PowerupParticle.Prepare(activity);
        Signpost.Prepare(activity);
    }

    /// <summary>Raised when the last mushroom of a bed has been spawned.</summary>
    public static event Action? OnSpawnMushroomsFinished;

    /// <summary>The spawned beds, without the template.</summary>
    public static List<GardenBed> All { get; private set; } = [];

    public static List<Type> SpecialMushroomTypes { get; } = [typeof(BoostMushroom), typeof(MagnetMushroom), typeof(IceMushroom), typeof(BombMushroom)];

    /// <summary>The kinds of the next special mushrooms, in any order. When the list is empty, kinds are chosen at random.</summary>
    public static List<Type> SpecialMushrooms { get; private set; } = [];

    /// <summary>The kind of all special mushrooms, if development tools have chosen one.</summary>
    public static Type? OverrideSpecialMushroom { get; set; }

    /// <summary>Whether only plain mushrooms grow, as while the tutor explains the game.</summary>
    public static bool AbortSpecialMushroom { get; set; }

    public GeTransform Transform { get; private set; } = new();

    public int Index { get; private set; }

    public Vector3 Position => Transform.Position;

    public Signpost Signpost { get; private set; } = null!;

    /// <summary>Ends when all mushrooms of the latest reveal have grown and been taken; null before the first.</summary>
    public Barrier? MushroomCollected { get; private set; }

    /// <summary>Whether mushrooms of the latest reveal are still coming up.</summary>
    public bool IsSpawning { get; private set; }

    /// <summary>
    /// Chooses the kinds of special mushrooms for one of the first games. Later games first use up what is left of these, and then grow random kinds.
    /// </summary>
    public static void SetupSpecialMushroomChances(int playCount, int totalRound)
    {
        if (playCount >= SharesOfFirstGames.Length)
            return;
        SpecialMushrooms = [];
        if (playCount < 0)
            return;
        foreach (var (share, kind) in SharesOfFirstGames[playCount].Zip(SpecialMushroomTypes))
            SpecialMushrooms.AddRange(Enumerable.Repeat(kind, (int)MathF.Ceiling(totalRound * share)));
    }

    /// <summary>Returns the index of the bed in which the child stands, or <see cref="None"/>.</summary>
    public static int CheckGardenProximity() => GetGardenBedThatWeAreNextTo(GameWorldRuntime.Player.Position);

    public static bool InGardenBed(Vector3 position) => GetGardenBedThatWeAreNextTo(position) != None;

    public static int GetGardenBedThatWeAreNextTo(Vector3 studentPosition)
    {
        var nearest = None;
        var least = Settings.PrimaryMushroomRadius;
        for (var i = 0; i < All.Count; i++)
        {
            var distance = Vector3.Distance(All[i].Position, studentPosition);
            if (distance < least)
            {
                nearest = i;
                least = distance;
            }
        }

        return nearest;
    }

    public static GardenBed GetOtherGardenBed(GardenBed notThisOne) => All.Count > 1
        ? Rand.RandomItem(All.FindAll(bed => bed != notThisOne))
        : throw new InvalidOperationException("No other MushroomBed! Please ensure that there're more than one mushroom are spawned.");

    /// <summary>Creates a bed from this template.</summary>
    public GardenBed Spawn(RuntimeObject worldData, RuntimeObject signData)
    {
        var bed = (GardenBed)MemberwiseClone();
        bed.InitializeClone();
        bed.DependsOn(Activity);
        bed.SetUp(worldData, signData);
        return bed;
    }

    public void PresentSigns(CurriculumWord word, ActivityAssetLoader<MushroomActivityData> assetContainer) => Signpost.PresentContent(word, assetContainer);

    /// <summary>Hides the sign.</summary>
    public void Reset() => Signpost.Hide();

    /// <summary>A routine in which two rings of mushrooms come up, half as many for a child that was wrong.</summary>
    /// <param name="callback">Called with <see cref="MushroomCollected"/> when all have come up.</param>
    public IEnumerator Reveal(bool comeInACorrectBed, bool canSpawnSpecialMushroom, Action<Barrier> callback)
    {
        var divisor = comeInACorrectBed ? 1 : 2;
        var primaryCount = Rand.NextInt(Settings.PrimaryMushroomMin, Settings.PrimaryMushroomMax + 1) / divisor;
        var secondaryCount = Rand.NextInt(Settings.SecondaryMushroomMin, Settings.SecondaryMushroomMax + 1) / divisor;
        var specialIndex = canSpawnSpecialMushroom ? Rand.NextInt(primaryCount + secondaryCount) : None;

        IsSpawning = true;
        MushroomCollected = NewBarrier();
        // Keeps the barrier open until the last mushroom has come up, even if all others have been picked.
        var spawning = NewTransient();
        MushroomCollected.Add(spawning);
        yield return SpawnRing(0, primaryCount, specialIndex, primary: true);
        yield return SpawnRing(primaryCount, secondaryCount, specialIndex, primary: false);
        callback(MushroomCollected);
        spawning.Delete();
        IsSpawning = false;
        OnSpawnMushroomsFinished?.Invoke();
    }

    /// <summary>Spawns the next special mushroom that is due.</summary>
    /// <returns>The mushroom; null if development tools have chosen a kind that is not special.</returns>
    public Mushroom? GetRandomSpecialMushroom(double radiansPerSpawnArea, int index, bool primary)
    {
        var kind = OverrideSpecialMushroom ?? (SpecialMushrooms.Count > 0 ? Rand.PopRandom(SpecialMushrooms) : Rand.RandomItem(SpecialMushroomTypes));
        return SpecialSpawners.TryGetValue(kind, out var spawn) ? spawn(this, radiansPerSpawnArea, index, primary) : null;
    }

    /// <summary>Returns a random point of the navmesh near the bed, or the bed's position if there is none. Not used at present.</summary>
    public Vector3 GetRandomPositionNearObject() => MushroomCollectorBot.GetRandomPosition(Position, NearbyRange, NearbyGroundReach);

    private void SetUp(RuntimeObject worldData, RuntimeObject signData)
    {
        Transform = worldData.Transform;
        Signpost = Signpost.Spawn(Activity, signData);
        Signpost.OnPreInteract += SendToBed;
        Index = All.Count;
        All.Add(this);
        Deleted += _ => All.Remove(this);
    }

    /// <param name="first">The index of the ring's first mushroom; the indices of the rings are consecutive.</param>
    private IEnumerator SpawnRing(int first, int count, int specialIndex, bool primary)
    {
        var radiansPerSpawnArea = Math.Tau / count;
        for (var i = first; i < first + count; i++)
        {
            var mushroom = i == specialIndex && !AbortSpecialMushroom
                ? GetRandomSpecialMushroom(radiansPerSpawnArea, i, primary)
                : GenericMushroom.Spawn(this, radiansPerSpawnArea, i, primary);
            if (mushroom?.Collected is { } collected)
                MushroomCollected!.Add(collected);
            yield return Settings.MushroomSpawnRate;
        }
    }

    private void SendToBed(Actor actor)
    {
        if (!actor.ActorController.IsStatic)
            actor.ActorController.WalkToWorldPoint(Position, allowPartialPath: true);
    }
}
