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

/// <summary>The stickers of the words that the child has got right often enough.</summary>
public sealed class StickerDataCurriculumWordSource(Scope scope) : StickerDataSource(scope)
{
    private static readonly PageDecals[] Decals = Enum.GetValues<PageDecals>();

    private readonly PlayerStickerTracker _tracker = PlayerStickerTracker.GetInstance();
    private readonly Dictionary<int, List<StickerToCreate>> _pages =
        Enumerable.Range(1, Decals.Length).ToDictionary(static page => page, static _ => new List<StickerToCreate>());
    private readonly List<StickerToCreate> _tray = [];

    public override int TotalPages => Decals.Length;

    public override IEnumerator LoadData()
    {
        var earned = GetEarnedStickers();
        yield return earned;
        foreach (var sticker in earned.Value.OrderBy(static sticker => sticker.PanelOrder))
            _pages.GetValueOrDefault(_tracker.All[sticker.StickerId].Page, _tray).Add(sticker);
        yield return PreloadStickerAssets(earned.Value);
    }

    public override Future<List<StickerToCreate>> GetEarnedStickers()
    {
        var earned = Scope.NewFuture<List<StickerToCreate>>();
        Scope.NewCoroutine(() => Gather(earned));
        return earned;
    }

    public override int GetTotalPanelPages() => (_tray.Count + NumberOfUnusedStickersPerPage - 1) / NumberOfUnusedStickersPerPage;

    public override List<StickerToCreate> GetUnusedStickersToCreate(int pageNumber) => [.. _tray.Skip(StartOf(pageNumber)).Take(NumberOfUnusedStickersPerPage)];

    public override void UpdateUnusedStickersToCreate(int pageNumber, List<StickerPhysical> stickers)
    {
        _tray.RemoveRange(StartOf(pageNumber), GetUnusedStickersToCreate(pageNumber).Count);
        _tray.InsertRange(StartOf(pageNumber), stickers.Select(static sticker => sticker.StickerToCreate));
    }

    public override List<StickerToCreate> GetUsedStickersToCreateInPage(int pageNumber) => _pages[pageNumber];

    public override void SaveStickersInPage(int pageNumber, List<StickerPhysical> stickers)
    {
        _pages[pageNumber] = stickers.ConvertAll(static sticker => sticker.StickerToCreate with { Position = sticker.LocalPosition.AsVector2() });
        Dictionary<string, PlayerSticker> moved = [];
        foreach (var sticker in stickers.Where(static sticker => sticker.IsDirty))
        {
            var stored = moved[sticker.StickerToCreate.StickerId] = _tracker.All[sticker.StickerToCreate.StickerId];
            stored.Page = pageNumber;
            stored.Position = sticker.LocalPosition.AsVector2();
        }

        _tracker.SavePlayerStickers(moved);
    }

    public override void SaveUnusedStickerOrders()
    {
        Dictionary<string, PlayerSticker> moved = [];
        foreach (var (order, sticker) in _tray.Index())
        {
            var stored = _tracker.All[sticker.StickerId];
            if (stored.Page == PlayerSticker.Unused && stored.PanelOrder == order)
                continue;
            stored.Page = PlayerSticker.Unused;
            stored.PanelOrder = order;
            moved[sticker.StickerId] = stored;
        }

        _tracker.SavePlayerStickers(moved);
    }

    public override object GetPageDecalAssetKey(int pageNumber) => Decals[Math.Clamp(pageNumber - 1, 0, Decals.Length - 1)];

    private int StartOf(int trayPage) => Math.Min((trayPage - 1) * NumberOfUnusedStickersPerPage, _tray.Count);

    private IEnumerator Gather(Future<List<StickerToCreate>> earned)
    {
        var pictures = Asset.LoadAsync<CustomStickerMapping>(Assets.Screens.StickerBook.CustomStickerMapping, Scope);
        List<(string Id, Future<WordAssets> Word)> loads = [];
        foreach (var id in _tracker.All.Keys)
        {
            if (_tracker.FindStickerLevel(id, 0) != StickerOptions.StickerLevel.Locked && PlayerStickerTracker.FindWord(id) is { } word)
                loads.Add((id, word.LoadAssets<CurriculumWordAssetMapping, WordAssets>(Scope)));
        }

        yield return Scope.NewBarrier([pictures, .. loads.Select(static load => load.Word)]);
        var materials = StickerOptions.GetStickerLevelMaterials();
        earned.SetValue(loads.ConvertAll(load =>
        {
            var stored = _tracker.All[load.Id];
            var level = _tracker.FindStickerLevel(load.Id, 0);
            var word = load.Word.Value;
            return new StickerToCreate(load.Id, level, stored.Position, stored.PanelOrder, pictures.Value.PictureOf(word), word.AudioClip, materials[level]);
        }));
    }
}
