using System;
using System.Collections.Generic;
using System.Linq;
using Client.Activities.Fishing.Physicals;
using Client.Learning;
using Tech.Engine;
using Tech.General;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities.Fishing;

/// <summary>Sends in the fish of each round: one with the pelican's word, two with other words, and rarely a special fish.</summary>
public sealed class FishManager : ActivityBeat<FishingActivity>
{
    /// <summary>The number of fish with an answer in each round.</summary>
    public const int FishMax = 3;

    private readonly PelicanManager _pelicanManager;
    private readonly List<FishLane> _lanes = [];

    // Each kind is drawn once before any kind is drawn again.
    private readonly List<object> _genericFishTypesToBeRandomised = [];
    private readonly List<object> _specialFishTypesToBeRandomised = [];

    public FishManager(FishingActivity activity, PelicanManager pelicanManager) : base(activity)
    {
        _pelicanManager = pelicanManager;

        // The game may be quit while fish are flying. The static lists would then keep it in memory.
        activity.Deleted += static _ =>
        {
            FishBase.FishListOnTheWayToPelican.Clear();
            FishBase.FishListOnTheWayBack.Clear();
        };
        FishMasterCollection[typeof(GoalFish)] = new GoalFish(activity);
        FishMasterCollection[typeof(EelFish)] = new EelFish(activity);
        SpecialFishTypes.AddRange([typeof(GoalFish), typeof(EelFish)]);
        foreach (var key in Enum.GetValues(activity.ActivityVariant.GenericFishGroup))
        {
            FishMasterCollection[key] = new GenericFish(activity, key);
            GenericFishTypes.Add(key);
        }

        Sparkles.Prepare(activity);
        EelEffect.Prepare(activity);
    }

    /// <summary>The special fish that are alive.</summary>
    public List<FishBase> SpecialFishList { get; } = [];

    /// <summary>The asset keys of the kinds of fish that carry answers.</summary>
    public List<object> GenericFishTypes { get; } = [];

    public List<Type> SpecialFishTypes { get; } = [];

    /// <summary>The masters: of a special fish by its type, and of any other by its asset key.</summary>
    public Dictionary<object, FishBase> FishMasterCollection { get; } = [];

    public List<FishBase> GetAllFish()
    {
        var all = new List<FishBase>();
        foreach (var lane in _lanes)
            all.AddRange(lane.FishList);
        return all;
    }

    public void CreateFishLanes()
    {
        var left = Activity.AreaDetail.LeftSpawnPoints.Objects!;
        var right = Activity.AreaDetail.RightSpawnPoints.Objects!;
        for (var i = 0; i < Math.Min(left.Length, right.Length); i++)
        {
            var direction = i % 2 == 0 ? FishLane.Direction.Left : FishLane.Direction.Right;
            _lanes.Add(new FishLane(Activity, left[i].Position, right[i].Position, direction));
        }
    }

    /// <summary>Sends all fish away, and lets in new ones with answers and sometimes a special one.</summary>
    public void SpawnAllFish()
    {
        _lanes.ForEach(static lane => lane.ClearGenericFish());
        for (var i = 0; i < FishMax; i++)
            SpawnGenericFish();
        if (IsAppropriateTimeForSpecialFish())
            SpawnSpecialFish();
    }

    public void SpawnGenericFish() => AddToFishLane(CreateGenericFish());

    public void SpawnSpecialFish() => AddToFishLane(CreateSpecialFish());

    public bool IsAppropriateTimeForSpecialFish() =>
        Rand.NextFloat() <= FishingActivitySettings.SpecialFishChance && !GetAllFish().Exists(static fish => fish.IsSpecialFish);

    /// <summary>Puts a fish into an empty lane, or into any if there is none.</summary>
    public void AddToFishLane(FishBase fish)
    {
        var empty = _lanes.FindAll(static lane => lane.FishList.Count == 0);
        Rand.RandomItem(empty.Count > 0 ? empty : _lanes).Add(fish);
    }

    public FishBase CreateGenericFish()
    {
        var fish = CloneMaster(Draw(_genericFishTypesToBeRandomised, GenericFishTypes));
        AssignLearningContent(fish);
        return fish;
    }

    public FishBase CreateSpecialFish()
    {
        var fish = CloneMaster(Draw(_specialFishTypesToBeRandomised, SpecialFishTypes));
        SpecialFishList.Add(fish);
        fish.Deleted += _ => SpecialFishList.Remove(fish);
        return fish;
    }

    /// <summary>Gives a fish the word of the current pelican, or another one if a fish already carries that.</summary>
    public void AssignLearningContent(FishBase fish)
    {
        var answer = _pelicanManager.CurrentPelican!.Data.Word;
        if (GetAllFish().Exists(other => other.Answer == answer))
            answer = ChooseWrongWord(answer);
        fish.Set(Activity.ActivityData.AnswerType, answer, Activity.AssetsOf(answer));
    }

    public void MakeOtherGenericFishLeave(FishBase excludedFish) => OthersThan(excludedFish).ForEach(static fish => fish.Leaves(stopAll: true));

    public void SetOtherGenericFishTapable(bool tapable, FishBase excludedFish) => OthersThan(excludedFish).ForEach(fish => fish.SetTapable(tapable));

    private static object Draw<T>(List<object> bag, List<T> kinds) where T : class
    {
        if (bag.Count == 0)
            bag.AddRange(kinds);
        return Rand.PopRandom(bag);
    }

    /// <summary>Chooses a word whose picture can't be right as well. If all of these are taken, two fish get the same one.</summary>
    private CurriculumWord ChooseWrongWord(CurriculumWord right)
    {
        var carried = GetAllFish().ConvertAll(static fish => fish.Answer);
        return Rand.ToRandomizedOrder(_pelicanManager.CurriculumWords.FindAll(word => word != right))
            .OrderBy(word => SimilarWords.AreSimilar(word, right))
            .ThenBy(carried.Contains)
            .First();
    }

    private FishBase CloneMaster(object kind) => FishMasterCollection[kind].Clone();

    /// <summary>Returns the other fish with answers, except those that are leaving.</summary>
    private List<FishBase> OthersThan(FishBase excluded) => GetAllFish().FindAll(fish => fish != excluded && !fish.IsSpecialFish && !fish.IsLeaving);
}
