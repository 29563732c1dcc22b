/*
 * Builds the sticker descriptions from the tracker's points and the curriculum's words, and keeps
 * them as one list for each book page and one list for the whole tray. LoadData must finish first,
 * because it loads the special pictures and, through Gather and Classify, fills these lists. The
 * book and tray then read and replace parts of the lists. The two save methods copy the changes
 * into the tracker's shared PlayerSticker instances and store just those that changed.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Assets.Screens.StickerBook_;
using Client.Learning;
using Client.TeacherPlatform;
using Tech.Engine;
using Tech.Flow;

namespace Client.StickerBook;

/// <summary>Provides a sticker for each word that the child has answered correctly often enough.</summary>
public sealed class StickerDataCurriculumWordSource : StickerDataSource
{
    /// <summary>
    /// Each decal stands for one page of the book, so their number sets TotalPages, and page 1 uses
    /// index 0.
    /// </summary>
    private readonly PageDecals[] _decals = Enum.GetValues<PageDecals>();
    private readonly PlayerStickerTracker _tracker = PlayerStickerTracker.GetInstance();
    private readonly bool _classify;
    /// <summary>
    /// The keys run from 1 to TotalPages. The dictionary stays empty until Classify has run, which
    /// needs classify to be true.
    /// </summary>
    private readonly Dictionary<int, List<StickerToCreate>> _pages = [];
    /// <summary>
    /// The stickers of all tray pages in order. A tray page is just a range of this list, found by
    /// StartOf.
    /// </summary>
    private readonly List<StickerToCreate> _tray = [];
    private CustomStickerMapping _customStickers = null!;

    /// <param name="scope">The owner of the loaded assets.</param>
    /// <param name="classify">Whether to sort the stickers into the book's pages and the tray.</param>
    public StickerDataCurriculumWordSource(Scope scope, bool classify) : base(scope)
    {
        if (_decals.Length == 0)
            throw new InvalidOperationException("Can't find any decals! Ensure there are some, and don't forget to run asset mapper!");
        _classify = classify;
    }

    public override int TotalPages => _decals.Length;

    public override IEnumerator LoadData()
    {
        // This comes first because Describe takes the pictures from the mapping.
        yield return Asset.LoadAsync<CustomStickerMapping>(Assets.Screens.StickerBook.CustomStickerMapping, Scope, mapping => _customStickers = mapping);
        yield return GetEarnedStickers();
        // New stickers come first, even before negative orders, which OrderBefore can produce:
        // orders 3, -1 and -2 are sorted as -1, -2, 3. Several new stickers keep their relative
        // order, because OrderBy is stable.
        var sorted = _tray.OrderBy(static sticker => sticker.PanelOrder == PlayerSticker.NeverOrdered ? int.MinValue : sticker.PanelOrder).ToList();
        _tray.Clear();
        _tray.AddRange(sorted);
        yield return PreloadStickerAssets(_tray);
    }

    public override Future<List<StickerToCreate>> GetEarnedStickers()
    {
        var earned = Scope.NewFuture<List<StickerToCreate>>();
        Scope.NewCoroutine(() => Gather(earned));
        return earned;
    }

    /// <summary>
    /// Rounds up. With 6 stickers per page, 13 stickers give 18 / 6 = 3 pages, 12 give 17 / 6 = 2,
    /// and 0 give 5 / 6 = 0.
    /// </summary>
    public override int GetTotalPanelPages() => (_tray.Count + NumberOfUnusedStickersPerPage - 1) / NumberOfUnusedStickersPerPage;

    public override List<StickerToCreate> GetUnusedStickersToCreate(int pageNumber, out int totalPages)
    {
        totalPages = GetTotalPanelPages();
        return [.. _tray.Skip(StartOf(pageNumber)).Take(NumberOfUnusedStickersPerPage)];
    }

    public override void UpdateUnusedStickersToCreate(int pageNumber, List<StickerPhysical> stickers, out int totalPages)
    {
        // The old page is cut out and the new one inserted at the same index. With 6 per page and
        // 10 stickers, passing 5 for page 1 leaves 9, and the first sticker of page 2 moves up to
        // page 1. totalPages is still 2, counted before the cut.
        _tray.RemoveRange(StartOf(pageNumber), GetUnusedStickersToCreate(pageNumber, out totalPages).Count);
        _tray.InsertRange(StartOf(pageNumber), stickers.Select(static sticker => sticker.StickerToCreate));
    }

    public override List<StickerToCreate> GetUsedStickersToCreateInPage(int pageNumber) => _pages[pageNumber];

    public override void SaveStickersInPage(int pageNumber, List<StickerPhysical> stickers)
    {
        // Replaces the whole list, so stickers that left the page drop out and the rest reappear
        // where they were left.
        _pages[pageNumber] = stickers.ConvertAll(static sticker => sticker.StickerToCreate with { Position = sticker.LocalPosition.AsVector2() });
        Dictionary<string, PlayerSticker> moved = [];
        // A sticker that was not picked up has nothing new to store.
        foreach (var sticker in stickers.Where(static sticker => sticker.IsDirty))
        {
            var id = sticker.StickerToCreate.StickerId;
            var stored = _tracker.All[id];
            stored.Page = pageNumber;
            stored.Position = sticker.LocalPosition.AsVector2();
            moved[id] = stored;
        }

        _tracker.SavePlayerStickers(moved);
    }

    public override void SaveUnusedStickerOrders()
    {
        Dictionary<string, PlayerSticker> moved = [];
        // The numbers need only ascend. From the end, a new first sticker changes none of the others.
        int? following = null;
        foreach (var sticker in Enumerable.Reverse(_tray))
        {
            var stored = _tracker.All[sticker.StickerId];
            // A number is kept if it is below that of the sticker after it. Orders 4, 9, 6 become
            // 4, 5, 6, and just the middle one changes. If all of three stickers are new, they get
            // 0, 1, 2, counted down from the tray's length.
            var isInOrder = stored.PanelOrder != PlayerSticker.NeverOrdered && (following == null || stored.PanelOrder < following);
            var order = isInOrder ? stored.PanelOrder : OrderBefore(following ?? _tray.Count);
            following = order;
            // A sticker that came from the book is stored even if its old order still fits,
            // because its page must be reset.
            if (stored.Page == PlayerSticker.Unused && stored.PanelOrder == order)
                continue;
            stored.Page = PlayerSticker.Unused;
            stored.PanelOrder = order;
            moved[sticker.StickerId] = stored;
        }

        _tracker.SavePlayerStickers(moved);
    }

    public override object GetPageDecalAssetKey(int pageNumber) => _decals[Math.Clamp(pageNumber - 1, 0, _decals.Length - 1)];

    /// <summary>
    /// Skips -1, which would mark the sticker as new: the order before 0 is -2.
    /// </summary>
    private static int OrderBefore(int order) => order - 1 == PlayerSticker.NeverOrdered ? order - 2 : order - 1;

    /// <summary>Returns the index of the first sticker on a page of the tray.</summary>
    private int StartOf(int trayPage) => Math.Min((trayPage - 1) * NumberOfUnusedStickersPerPage, _tray.Count);

    private IEnumerator Gather(Future<List<StickerToCreate>> earned)
    {
        List<(string Id, Future<WordAssets> Word)> loads = [];
        foreach (var id in _tracker.All.Keys)
        {
            // Locked stickers, and those whose word has left the curriculum, get no description
            // but stay in the tracker.
            if (_tracker.FindStickerLevel(id, 0) != StickerOptions.StickerLevel.Locked && PlayerStickerTracker.FindWord(id) is { } word)
                loads.Add((id, word.LoadAssets<CurriculumWordAssetMapping, WordAssets>(Scope)));
        }

        // The loads already run side by side. All must be complete before their values are read
        // below.
        yield return Scope.NewBarrier([.. loads.Select(static load => load.Word)]);
        var materials = StickerOptions.GetStickerLevelMaterials();
        var stickers = loads.ConvertAll(load => Describe(load.Id, load.Word.Value, materials));
        // The lists must be filled before the future gets its value, since LoadData sorts the tray
        // as soon as it resumes.
        if (_classify)
            Classify(stickers);
        earned.SetValue(stickers);
    }

    private StickerToCreate Describe(string id, WordAssets word, Dictionary<StickerOptions.StickerLevel, object> materials)
    {
        var stored = _tracker.All[id];
        var level = _tracker.FindStickerLevel(id, 0);
        return new StickerToCreate(id, level, stored.Position, stored.PanelOrder, _customStickers.PictureOf(word), word.AudioClip, materials[level]);
    }

    /// <summary>Distributes the stickers to their pages in the book, and those that have not been placed to the tray.</summary>
    private void Classify(List<StickerToCreate> stickers)
    {
        _tray.Clear();
        for (var page = 1; page <= TotalPages; page++)
            _pages[page] = [];
        // A page number without a list falls back to the tray. That covers Unused, and also a page
        // above TotalPages, such as 7 in a book of 5.
        foreach (var sticker in stickers)
            _pages.GetValueOrDefault(_tracker.All[sticker.StickerId].Page, _tray).Add(sticker);
    }
}
