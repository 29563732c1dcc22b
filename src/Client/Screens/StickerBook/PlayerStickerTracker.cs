using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Account;
using Client.Learning;
using Client.Sequences.RewardSticker;
using Client.TeacherPlatform;
using Tech.Flow;
using Velmont.Curriculum.Data.Objects;
using static Client.StickerBook.StickerOptions;

namespace Client.StickerBook;

/// <summary>The child's stickers: each right answer is a point for the sticker of its word, and points make levels.</summary>
public sealed class PlayerStickerTracker
{
    private static PlayerStickerTracker? _instance;

    private readonly IStickerbookEntryStore _store;

    internal PlayerStickerTracker(IStickerbookEntryStore store)
    {
        _store = store;
        foreach (var sticker in store.StickerbookEntries)
            All[sticker.Id ?? ""] = sticker;
    }

    public Dictionary<string, PlayerSticker> All { get; set; } = [];

    public static void Initialise() => _instance = new PlayerStickerTracker(Pellora.WorldService!.StickerBooks);

    public static PlayerStickerTracker GetInstance() => _instance ?? throw new InvalidOperationException("Player Sticker Tracker is not initialised!");

    public void SavePlayerStickers(Dictionary<string, PlayerSticker> stickers)
    {
        foreach (var sticker in stickers.Values)
            _store.Save(sticker);
    }

    /// <param name="progressions">The new points, by the ids of the words.</param>
    public void AddProgression(Dictionary<string, int> progressions)
    {
        foreach (var (id, points) in progressions)
        {
            if (!All.TryGetValue(id, out var sticker))
                All[id] = sticker = new PlayerSticker { Id = id, PanelOrder = -1 };
            sticker.Progression += points;
        }

        SavePlayerStickers(All.Where(sticker => progressions.ContainsKey(sticker.Key)).ToDictionary());
    }

    /// <summary>The level that a sticker would have with some more points.</summary>
    public StickerLevel FindStickerLevel(string stickerId, int newProgressPoints, Dictionary<StickerLevel, int>? thresholds = null) =>
        FindBand(Total(stickerId, newProgressPoints), thresholds).Level;

    /// <summary>How far a sticker would be through its level. One that just reaches the next level shows a full bar.</summary>
    public float FindFillValue(string stickerId, int newProgressPoints, Dictionary<StickerLevel, int>? thresholds = null)
    {
        var total = Total(stickerId, newProgressPoints);
        var (_, from, to) = FindBand(total, thresholds);
        return total >= to || (total == from && newProgressPoints > 0) ? 1 : (float)(total - from) / (to - from);
    }

    /// <summary>What new points will do to the stickers: wait for it before they are added.</summary>
    public Future<List<RewardStickerData>> GetRewardStickerSequenceDataList(Dictionary<string, int> progressions, CustomStickerMapping customStickerMapping)
    {
        var result = new Future<List<RewardStickerData>>();
        _ = new Coroutine(Gather);
        return result;

        IEnumerator Gather()
        {
            List<RewardStickerData> rewards = [];
            foreach (var (id, points) in progressions.ToList())
            {
                if (FindWord(id) is not { } word || FindStickerLevel(id, 0) == StickerLevel.Level5)
                    continue;
                var assets = word.LoadAssets<CurriculumWordAssetMapping, WordAssets>(null);
                yield return assets;
                rewards.Add(new RewardStickerData
                {
                    Name = word.Text ?? "",
                    Texture = customStickerMapping.PictureOf(assets.Value),
                    InitialFill = FindFillValue(id, 0),
                    TargetFill = FindFillValue(id, points),
                    InitalLevel = FindStickerLevel(id, 0),
                    TargetLevel = FindStickerLevel(id, points),
                });
            }

            result.SetValue(rewards);
        }
    }

    /// <summary>Forgets all stickers until the next start; the account keeps them.</summary>
    public void DEBUG_Reset() => All.Clear();

    /// <summary>An account may hold stickers of words that the curriculum has no more.</summary>
    internal static CurriculumWord? FindWord(string stickerId) =>
        CollectionManager.CurriculumObjects.TryGet(stickerId, out var document) ? document as CurriculumWord : null;

    private static (StickerLevel Level, int From, int To) FindBand(int total, Dictionary<StickerLevel, int>? thresholds)
    {
        (StickerLevel Level, int From, int To) band = default;
        foreach (var (level, end) in thresholds ?? GetStickerLevelThresholds())
        {
            band = (level, band.To, end);
            if (total >= band.From && total < band.To)
                break;
        }

        return band;
    }

    private int Total(string stickerId, int newPoints) => Math.Max((All.GetValueOrDefault(stickerId)?.Progression ?? 0) + newPoints, 0);
}
