using System;
using System.Collections.Generic;
using System.Linq;
using Client.Activities.Fishing.Physicals;
using Tech.General;

namespace Client.Activities.Fishing;

/// <summary>Lets in the fish of each round: one with the pelican's word, two with others, and seldom one for the otter.</summary>
public sealed class FishManager : ActivityBeat<FishingActivity>
{
    public const int FishMax = 3;

    private readonly PelicanManager _pelicanManager;
    private readonly List<FishLane> _lanes = [];
    private readonly List<FishBase> _genericBag = [];
    private readonly List<FishBase> _specialBag = [];

    public FishManager(FishingActivity activity, PelicanManager pelicanManager) : base(activity)
    {
        _pelicanManager = pelicanManager;
        _ = new Bubble(activity);
        FishMasterCollection =
        [
            new GoalFish(activity), new EelFish(activity),
            .. Enum.GetValues(activity.ActivityVariant.GenericFishGroup).Cast<object>().Select(key => new GenericFish(activity, key)),
        ];
    }

    public IReadOnlyList<FishBase> FishMasterCollection { get; }

    public List<FishBase> SpecialFishList { get; } = [];

    public List<FishBase> GetAllFish() => [.. _lanes.SelectMany(static lane => lane.FishList)];

    public void CreateFishLanes()
    {
        foreach (var (left, right) in Activity.AreaDetail.LeftSpawnPoints.Objects!.Zip(Activity.AreaDetail.RightSpawnPoints.Objects!))
            _lanes.Add(new FishLane(Activity, left.Position, right.Position, _lanes.Count % 2 == 0 ? FishLane.Direction.Left : FishLane.Direction.Right));
    }

    public void SpawnAllFish()
    {
        _lanes.ForEach(static lane => lane.ClearGenericFish());
        for (var i = 0; i < FishMax; i++)
            SpawnGenericFish();
        if (Rand.NextBool(FishingActivitySettings.SpecialFishChance) && SpecialFishList.Count == 0)
            SpawnSpecialFish();
    }

    public void SpawnSpecialFish()
    {
        var fish = Draw(_specialBag, special: true);
        SpecialFishList.Add(fish);
        fish.Deleted += _ => SpecialFishList.Remove(fish);
        AddToFishLane(fish);
    }

    public void MakeOtherGenericFishLeave(FishBase excludedFish) => OthersThan(excludedFish).ForEach(static fish => fish.Leaves());

    public void SetOtherGenericFishTapable(bool tapable, FishBase excludedFish) => OthersThan(excludedFish).ForEach(fish => fish.SetTapable(tapable));

    private List<FishBase> OthersThan(FishBase excluded) => GetAllFish().FindAll(fish => fish != excluded && !fish.IsSpecialFish && !fish.IsLeaving);

    private void SpawnGenericFish()
    {
        var fish = (GenericFish)Draw(_genericBag, special: false);
        var wanted = _pelicanManager.CurrentPelican!.Data.Word;
        var carried = GetAllFish().ConvertAll(static other => other.Answer);
        var answer = carried.Contains(wanted) ? Rand.RandomItem(_pelicanManager.CurriculumWords.FindAll(word => !carried.Contains(word))) : wanted;
        fish.Set(Activity.ActivityData.AnswerType, answer, Activity.AssetsOf(answer));
        AddToFishLane(fish);
    }

    /// <summary>Each kind comes once before any comes again.</summary>
    private FishBase Draw(List<FishBase> bag, bool special)
    {
        if (bag.Count == 0)
            bag.AddRange(FishMasterCollection.Where(master => master.IsSpecialFish == special));
        return (FishBase)Rand.PopRandom(bag).CloneInstantiate();
    }

    private void AddToFishLane(FishBase fish)
    {
        var empty = _lanes.FindAll(static lane => lane.FishList.Count == 0);
        Rand.RandomItem(empty.Count > 0 ? empty : _lanes).Add(fish);
    }
}
