using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Account;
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
using Sticker = Client.Sequences.RewardSticker.Physicals.RewardSticker;

namespace Client.Sequences.RewardSticker;

/// <summary>The sequence that shows how the stickers of an activity's words have progressed. It also counts the correct answers for each word.</summary>
/// <param name="sequenceDataList">The stickers to show.</param>
/// <param name="revertCommonUI">
/// Whether to show the previous controls again at the end. After an activity they appear when the activity has finished.
/// </param>
public sealed class RewardStickerSequence(List<RewardStickerData> sequenceDataList, bool revertCommonUI)
    : SequenceScope<RewardStickerSequence>(keepScreenActive: true)
{
    public const string LogPrefix = "#RewardStickerSequence#[RewardStickerSequence] ";
    public const int MaxStickerDisplay = 6;

    private const int BookClosingMs = 250;
    private const float DimmingSeconds = 0.4f;

    private static readonly Color OverlayColour = Color.FromHex("#FFF6E080");
    private static readonly string[] PreviewWordIds = ["d0dba17f-0be8-438f-9dbf-ae0b63bdb6da", "2355844c-a98e-4ce0-91e1-fbb1d5866139"];
    private static readonly Dictionary<string, int> NewStickerPoints = [];

    private Sticker _stickerMaster = null!;

    /// <summary>Whether an activity without points earns one for the first word of the curriculum, for debugging.</summary>
    public static bool DEBUG_GiveMeSomeSticker { get; set; }

    /// <summary>Starts to count correct answers, until the activity is deleted.</summary>
    public static void StartMonitoringNewStickerPoints(ActivitySequence activity)
    {
        ResetNewStickerPoints();
        var learning = AdaptiveLearning.GetInstance();
        learning.ResultRegistered -= OnResultRegistered;
        learning.ResultRegistered += OnResultRegistered;
        activity.Deleted -= OnActivityDeleted;
        activity.Deleted += OnActivityDeleted;
        Pellora.WorldService?.RegisterOpenWork(activity, AddPointsWithoutSequence);
    }

    public static void ResetNewStickerPoints() => NewStickerPoints.Clear();

    /// <summary>Adds a point for the word if the answer was correct.</summary>
    public static void OnResultRegistered(DocumentID documentId, TrackedLearningCategory learningCategory, bool success)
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

    /// <summary>A routine that adds the counted points to the stickers and plays the sequence.</summary>
    public static IEnumerator TryRun(ActivitySequence activity)
    {
        if (NewStickerPoints.Count == 0 && DEBUG_GiveMeSomeSticker)
            NewStickerPoints[CollectionManager.CurriculumWordCollection.First().ID.ToString()!] = 1;
        if (NewStickerPoints.Count > 0)
            yield return Award(NewStickerPoints, activity, revertCommonUI: false);
    }

    /// <summary>Adds a point for two fixed and four random words, and plays the sequence.</summary>
    public static void DebugPreview()
    {
        var others = CollectionManager.CurriculumWordCollection.Select(static word => word.ID.ToString()!);
        var ids = PreviewWordIds.Concat(Rand.RandomItem(others, MaxStickerDisplay - PreviewWordIds.Length, exclude: [.. PreviewWordIds]));
        var runtime = RuntimeInstance.Runtime!;
        runtime.NewCoroutine(() => Award(ids.ToDictionary(static id => id, static _ => 1), runtime, revertCommonUI: true));
    }

    /// <summary>Returns the positions of up to six stickers on the canvas.</summary>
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
            yield return Show([.. batch.Select(CreateSticker)]);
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
        // They must not be added again if the program ends during the sequence.
        points.Clear();
        if (changes.Value.Count > 0)
            yield return owner.SetDependant(new RewardStickerSequence(changes.Value, revertCommonUI));
    }

    /// <summary>Adds the points of an activity that the end of the program interrupts.</summary>
    private static void AddPointsWithoutSequence()
    {
        PlayerStickerTracker.GetInstance().AddProgression(NewStickerPoints);
        ResetNewStickerPoints();
    }

    private void DimTheWorld()
    {
        var overlay = NewSceneObject("Sticker Shade");
        var rect = overlay.Add<UiRect>();
        GameCanvas.ParentToCanvas(overlay.Transform, parentToMainContainer: true, worldPositionStays: false);
        rect.FillToParent();
        var image = overlay.Add<UiImage>();
        AnimateFor(DimmingSeconds, progress => image.Color = OverlayColour.WithAlpha(OverlayColour.A * progress));
    }

    private Sticker CreateSticker(RewardStickerData data)
    {
        var sticker = _stickerMaster.Clone();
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
