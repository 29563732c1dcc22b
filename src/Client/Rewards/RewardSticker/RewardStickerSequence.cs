using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Entities.ActivityLauncher;
using Client.Screens;
using Client.Screens.Common;
using Client.Sequences.RewardSticker.Physicals;
using Client.StickerBook;
using Client.TeacherPlatform;
using GameEngine;
using GameWorld.Learning.Core;
using Tech.Engine;
using Tech.Flow;
using Tech.General;
using Velmont.Curriculum.Data.Documents;
using Velmont.Wrenfold.Shared.Learning;
using Sticker = Client.Sequences.RewardSticker.Physicals.RewardSticker;

namespace Client.Sequences.RewardSticker;

/// <summary>Counts the right answers of an activity word by word, and afterwards shows how they make the child's stickers grow.</summary>
public sealed class RewardStickerSequence(List<RewardStickerData> sequenceDataList, bool revertCommonUI)
    : SequenceScope<RewardStickerSequence>(keepScreenActive: true)
{
    public const string LogPrefix = "#RewardStickerSequence#[RewardStickerSequence] ";
    public const int MaxStickerDisplay = 6;

    private const int BookClosingMs = 250;
    private const float DimmingSeconds = 0.4f;

    private static readonly Color Shade = Color.FromHex("#FFF6E080");
    private static readonly string[] PreviewWordIds = ["d0dba17f-0be8-438f-9dbf-ae0b63bdb6da", "2355844c-a98e-4ce0-91e1-fbb1d5866139"];
    private static readonly Dictionary<string, int> NewStickerPoints = [];

    private Sticker _stickerMaster = null!;

    /// <summary>Gives a point for the first word of the curriculum after an activity that has earned none.</summary>
    public static bool DEBUG_GiveMeSomeSticker { get; set; }

    /// <summary>Counts until the activity is gone.</summary>
    public static void StartMonitoringNewStickerPoints(ActivitySequence activity)
    {
        ResetNewStickerPoints();
        var learning = AdaptiveLearning.GetInstance();
        learning.ResultRegistered -= OnResultRegistered;
        learning.ResultRegistered += OnResultRegistered;
        activity.Deleted -= OnActivityDeleted;
        activity.Deleted += OnActivityDeleted;
    }

    public static void ResetNewStickerPoints() => NewStickerPoints.Clear();

    /// <summary>Counts a right answer.</summary>
    public static void OnResultRegistered(DocumentID documentId, LearningCategory learningCategory, bool success)
    {
        if (!success)
            return;
        var id = documentId.ToString() ?? "";
        if (PlayerStickerTracker.FindWord(id) == null)
            Log.Error($"{LogPrefix}Weird! A curriculum word for {id} can't be found.");
        else
            NewStickerPoints[id] = NewStickerPoints.GetValueOrDefault(id) + 1;
    }

    public static void OnActivityDeleted(Transient activity)
    {
        AdaptiveLearning.GetInstance().ResultRegistered -= OnResultRegistered;
        ResetNewStickerPoints();
    }

    /// <summary>Gives the child the points that were counted, and ends when they have been shown.</summary>
    public static IEnumerator TryRun(ActivitySequence activity)
    {
        if (NewStickerPoints.Count == 0 && DEBUG_GiveMeSomeSticker)
            NewStickerPoints[CollectionManager.CurriculumWordCollection.First().ID.ToString()!] = 1;
        if (NewStickerPoints.Count > 0)
            yield return Award(NewStickerPoints, activity, revertCommonUI: false);
    }

    /// <summary>Gives the child one point each for two fixed words and four random ones, and shows them.</summary>
    public static void DebugPreview()
    {
        var others = CollectionManager.CurriculumWordCollection.Select(static word => word.ID.ToString()!);
        var ids = PreviewWordIds.Concat(Rand.RandomItem(others, MaxStickerDisplay - PreviewWordIds.Length, [.. PreviewWordIds]));
        var runtime = RuntimeInstance.Runtime!;
        runtime.NewCoroutine(() => Award(ids.ToDictionary(static id => id, static _ => 1), runtime, revertCommonUI: true));
    }

    public static Vector2[] FindStickerLandingPositions(int nItems) => nItems switch
    {
        1 => [new(0, 0)],
        2 => [new(-200, 0), new(200, 0)],
        3 => [new(-300, 0), new(0, 0), new(300, 0)],
        4 => [new(-200, 150), new(200, 150), new(-200, -150), new(200, -150)],
        5 => [new(-170, 150), new(170, 150), new(-300, -150), new(0, -150), new(300, -150)],
        6 => [new(-300, 150), new(0, 150), new(300, 150), new(-300, -150), new(0, -150), new(300, -150)],
        _ => throw new InvalidOperationException("Unsupport number of items received!"),
    };

    protected override void CreatePhysicals() => _stickerMaster = new Sticker(this, new RewardStickerProgression(this));

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        var materials = NewBarrier();
        foreach (var sticker in sequenceDataList)
            sticker.LoadAssets(this, materials, StickerOptions.GetStickerLevelMaterials());
        materials.DeleteIfEmpty();
        yield return materials;
    }

    protected override IEnumerator Run()
    {
        var mode = CommonUI.CurrentDisplayMode;
        CommonUI.Instance!.SetModeVisible(CommonUI.DisplayMode.MainWithoutBottom);
        DimTheWorld();
        foreach (var batch in sequenceDataList.Chunk(MaxStickerDisplay))
            yield return Show([.. batch.Select(Make)]);
        if (revertCommonUI)
            CommonUI.Instance.SetModeVisible(mode);
    }

    private static IEnumerator Award(Dictionary<string, int> points, Scope owner, bool revertCommonUI)
    {
        var mapping = Asset.LoadAsync<CustomStickerMapping>(Client.Assets.Screens.StickerBook.CustomStickerMapping, owner);
        yield return mapping;
        var stickers = PlayerStickerTracker.GetInstance();
        var changes = stickers.GetRewardStickerSequenceDataList(points, mapping.Value);
        yield return changes;
        stickers.AddProgression(points);
        if (changes.Value.Count > 0)
            yield return owner.SetDependant(new RewardStickerSequence(changes.Value, revertCommonUI));
    }

    private void DimTheWorld()
    {
        var sheet = NewSceneObject("Sticker Shade");
        var rect = sheet.Add<UiRect>();
        GameCanvas.ParentToCanvas(sheet.Transform, parentToMainContainer: true, worldPositionStays: false);
        rect.AnchorMin = Vector2.Zero;
        rect.AnchorMax = Vector2.One;
        rect.SizeDelta = Vector2.Zero;
        var shade = sheet.Add<UiImage>();
        AnimateFor(DimmingSeconds, share => shade.Color = Shade.WithAlpha(Shade.A * share));
    }

    private Sticker Make(RewardStickerData data)
    {
        var sticker = (Sticker)_stickerMaster.CloneInstantiate();
        sticker.SetupByData(data);
        return sticker;
    }

    private IEnumerator Show(List<Sticker> stickers)
    {
        var places = FindStickerLandingPositions(stickers.Count);
        yield return NewBarrier([.. stickers.Select((sticker, i) => sticker.Enter(new Vector3(places[i], 0)))]);
        foreach (var sticker in stickers)
            yield return sticker.Progress();

        var book = stickers.Exists(static sticker => sticker.IsLevelUp) ? CommonUI.Instance!.UIStickers : null;
        book?.OpenBook();
        yield return NewBarrier([.. stickers.Select(static sticker => sticker.Exit())]);
        stickers.ForEach(static sticker => sticker.Delete());
        if (book == null)
            yield break;
        book.CloseBook();
        yield return BookClosingMs;
    }
}
