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

/// <summary>Keeps track of the child's stickers. Each correct answer adds a point to the word's sticker, whose level depends on its points.</summary>
public sealed class PlayerStickerTracker
{
    private static PlayerStickerTracker? _instance;

    private readonly IStickerbookEntryStore _store;

    internal PlayerStickerTracker(IStickerbookEntryStore store)
    {
        _store = store;
        ReadStickers();
        store.WhenLoadedLate(ReadStickers);
    }

    /// <summary>All stickers, by the document ids of their words.</summary>
    public Dictionary<string, PlayerSticker> All { get; set; } = [];

    public static void Initialise() => _instance = new PlayerStickerTracker(Pellora.WorldService!.StickerBooks);

    public static PlayerStickerTracker GetInstance() => _instance ?? throw new InvalidOperationException("Player Sticker Tracker is not initialised!");

    public void SavePlayerStickers(Dictionary<string, PlayerSticker> stickers)
    {
        foreach (var sticker in stickers.Values)
            _store.Save(sticker);
    }

    /// <summary>Adds points to stickers, and creates those that do not exist yet.</summary>
    /// <param name="progressions">The new points, by the ids of the words.</param>
    public void AddProgression(Dictionary<string, int> progressions)
    {
        foreach (var (id, points) in progressions)
        {
            if (!All.TryGetValue(id, out var sticker))
            {
                sticker = new PlayerSticker { Id = id, PanelOrder = PlayerSticker.NeverOrdered };
                All[id] = sticker;
            }

            sticker.Progression += points;
        }

        SavePlayerStickers(All.Where(sticker => progressions.ContainsKey(sticker.Key)).ToDictionary());
    }

    /// <summary>Returns the level that a sticker would have after gaining some points.</summary>
    public StickerLevel FindStickerLevel(string stickerId, int newProgressPoints, Dictionary<StickerLevel, int>? thresholds = null) =>
        FindBand(Total(stickerId, newProgressPoints), thresholds).Level;

    /// <summary>Returns the share of its level, from 0 to 1, that a sticker would have completed after gaining some points.</summary>
    /// <remarks>If the new points just reach the next level, the result is 1 instead of 0, so that the progress bar is full.</remarks>
    public float FindFillValue(string stickerId, int newProgressPoints, Dictionary<StickerLevel, int>? thresholds = null)
    {
        var total = Total(stickerId, newProgressPoints);
        var (_, from, to) = FindBand(total, thresholds);
        return total >= to || (total == from && newProgressPoints > 0) ? 1 : (float)(total - from) / (to - from);
    }

    /// <summary>Describes how new points will change the stickers. Wait for the result before you add the points.</summary>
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

    /// <summary>Removes all stickers from memory. The account keeps each one until its word earns new points, which then replace the old ones.</summary>
    public void DEBUG_Reset() => All.Clear();

    /// <summary>Returns the word of a sticker, or null if the curriculum no longer contains it.</summary>
    internal static CurriculumWord? FindWord(string stickerId) => CollectionManager.CurriculumObjects.Find<CurriculumWord>(stickerId);

    /// <summary>Returns the level for a number of points, with the points at which it begins and ends.</summary>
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

    private void ReadStickers()
    {
        foreach (var sticker in _store.StickerbookEntries)
            All[sticker.Id ?? ""] = sticker;
    }

    private int Total(string stickerId, int newPoints) => Math.Max((All.GetValueOrDefault(stickerId)?.Progression ?? 0) + newPoints, 0);
}
