using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.StickerBook;

/// <summary>The data source of the sticker book: the stickers on each page and in the tray, and their positions. Pages are counted from 1.</summary>
public abstract class StickerDataSource(Scope scope)
{
    public int NumberOfUnusedStickersPerPage { get; set; } = StickerTray.NItemsPerPage;

    public abstract int TotalPages { get; }

    protected Scope Scope { get; } = scope;

    /// <summary>A routine that loads the data. It must have finished before any other member is used.</summary>
    public abstract IEnumerator LoadData();

    /// <summary>Loads all stickers that have been earned, and updates the pages and the tray.</summary>
    public abstract Future<List<StickerToCreate>> GetEarnedStickers();

    /// <summary>Returns the number of pages in the tray, which is 0 if it is empty.</summary>
    public abstract int GetTotalPanelPages();

    /// <summary>Returns the stickers on a page of the tray.</summary>
    /// <param name="pageNumber">The page of the tray.</param>
    /// <param name="totalPages">The number of pages in the tray.</param>
    public abstract List<StickerToCreate> GetUnusedStickersToCreate(int pageNumber, out int totalPages);

    /// <summary>Replaces the stickers on a page of the tray. Those on the following pages move up or down accordingly.</summary>
    /// <param name="pageNumber">The page of the tray.</param>
    /// <param name="stickers">The new stickers on the page.</param>
    /// <param name="totalPages">The number of pages in the tray before the change.</param>
    public abstract void UpdateUnusedStickersToCreate(int pageNumber, List<StickerPhysical> stickers, out int totalPages);

    public abstract List<StickerToCreate> GetUsedStickersToCreateInPage(int pageNumber);

    public abstract void SaveStickersInPage(int pageNumber, List<StickerPhysical> stickers);

    public abstract void SaveUnusedStickerOrders();

    public abstract object GetPageDecalAssetKey(int pageNumber);

    public IEnumerator PreloadStickerAssets(List<StickerToCreate> stickers)
    {
        var materials = stickers.Select(static sticker => sticker.MaterialEnum).Distinct();
        yield return Scope.NewBarrier([.. materials.Select(key => Asset.LoadAsync<Material>(key, Scope))]);
    }

    /// <summary>The data from which a sticker's object is created.</summary>
    public readonly record struct StickerToCreate(
        string StickerId, StickerOptions.StickerLevel Level, Vector2 Position, int PanelOrder, Texture? Texture, AudioClip? Audio, object MaterialEnum);
}
