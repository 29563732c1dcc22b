using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.StickerBook;

/// <summary>Tells the sticker book which stickers lie on its pages and in its tray, and keeps where the child puts them. Pages count from 1.</summary>
public abstract class StickerDataSource(Scope scope)
{
    public int NumberOfUnusedStickersPerPage { get; set; } = StickerTray.NItemsPerPage;

    public abstract int TotalPages { get; }

    protected Scope Scope { get; } = scope;

    /// <summary>A routine that has to end before anything is asked.</summary>
    public abstract IEnumerator LoadData();

    /// <summary>Gathers the stickers anew, and with them the pages and the tray.</summary>
    public abstract Future<List<StickerToCreate>> GetEarnedStickers();

    /// <summary>The pages of the tray; none while it is empty.</summary>
    public abstract int GetTotalPanelPages();

    /// <param name="pageNumber">A page of the tray.</param>
    /// <param name="totalPages">How many pages the tray has.</param>
    public abstract List<StickerToCreate> GetUnusedStickersToCreate(int pageNumber, out int totalPages);

    /// <summary>Replaces one page of the tray. What is too much moves on to the next page, and what lacks comes from there.</summary>
    /// <param name="pageNumber">A page of the tray.</param>
    /// <param name="stickers">What lies on it now.</param>
    /// <param name="totalPages">How many pages the tray had before.</param>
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

    /// <summary>All that it takes to show a sticker.</summary>
    public readonly record struct StickerToCreate(
        string StickerId, StickerOptions.StickerLevel Level, Vector2 Position, int PanelOrder, Texture? Texture, AudioClip? Audio, object MaterialEnum);
}
