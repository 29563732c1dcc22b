using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities.Activities2D;
using Client.Layouts.Screens.StickerBook.StickerBook;
using GameEngine;
using Tech.Engine;

namespace Client.StickerBook;

/// <summary>The tray with the stickers that have not been placed in the book, six on each page.</summary>
/// <remarks>Every change of the tray is passed on to the data source immediately.</remarks>
public sealed class StickerTray(
    Scope scope, StickerBookLayout layout, StickerDataSource source, Func<StickerDataSource.StickerToCreate, StickerPhysical> createSticker)
    : Physical(layout.TraySceneObject, scope, preserveSceneObject: false)
{
    /// <summary>The number of stickers on a page of the tray.</summary>
    public const int NItemsPerPage = 6;

    private readonly List<StickerPhysical> _stickers = [];
    private int _totalPages;

    public override object? PrefabKey => null;

    public int PageNumber { get; private set; }

    public IReadOnlyList<StickerPhysical> Stickers => _stickers;

    /// <summary>The parent of the stickers' objects.</summary>
    public SceneObject ContentParent => layout.TrayContentSceneObject;

    public void Initialize()
    {
        layout.TrayLeftButton.Clicked += () => ShowPage(PageNumber - 1);
        layout.TrayRightButton.Clicked += () => ShowPage(PageNumber + 1);
        ShowPage(1);
    }

    public void CreateStickers(int pageNumber)
    {
        foreach (var description in source.GetUnusedStickersToCreate(pageNumber, out _totalPages))
            CreateSticker(description);
    }

    public void UpdateButtons()
    {
        layout.TrayLeftButton.Interactable = PageNumber > 1;
        layout.TrayRightButton.Interactable = PageNumber < _totalPages;
    }

    /// <summary>Whether a sticker is over the tray.</summary>
    public bool ContainsPosition(StickerPhysical sticker) =>
        layout.TrayContentRectTransform.Rect.Contains(layout.TrayContentSceneObject.Transform.PointToLocal(sticker.Position).AsVector2());

    /// <summary>Returns the index at which a dropped sticker is inserted, which is beside the nearest sticker in the tray.</summary>
    public int FindTargetIndex(StickerPhysical sticker)
    {
        if (_stickers.Count == 0)
            return 0;
        var nearest = _stickers.MinBy(other => Vector2.Distance(other.Position.AsVector2(), sticker.Position.AsVector2()))!;
        var index = _stickers.IndexOf(nearest);
        return sticker.Position.X > nearest.Position.X && index < NItemsPerPage - 1 ? index + 1 : index;
    }

    /// <summary>Adds a sticker. If the page is full, its last sticker moves to the next page.</summary>
    /// <param name="sticker">A sticker whose object is already a child of the tray.</param>
    /// <param name="index">The index at which the player has dropped the sticker, or -1 to add one from the data source at the end.</param>
    public void AddSticker(StickerPhysical sticker, int index)
    {
        if (!_stickers.Contains(sticker))
            _stickers.Insert(index >= 0 && index < _stickers.Count ? index : _stickers.Count, sticker);
        if (index != -1)
        {
            UpdateStickerDataSource();
            while (_stickers.Count > NItemsPerPage)
            {
                _stickers[NItemsPerPage].Delete();
                _stickers.RemoveAt(NItemsPerPage);
            }
        }

        _totalPages = source.GetTotalPanelPages();
        UpdateButtons();
    }

    /// <summary>Removes a sticker. The first sticker of the next page takes the free place.</summary>
    public void RemoveSticker(StickerPhysical sticker)
    {
        _stickers.Remove(sticker);
        UpdateStickerDataSource();
        foreach (var description in source.GetUnusedStickersToCreate(PageNumber, out _totalPages).Skip(_stickers.Count))
            CreateSticker(description);
        UpdateButtons();
    }

    public void UpdateStickerDataSource() => source.UpdateUnusedStickersToCreate(PageNumber, _stickers, out _totalPages);

    private void ShowPage(int page)
    {
        PageNumber = page;
        _stickers.ForEach(static sticker => sticker.Delete());
        _stickers.Clear();
        CreateStickers(page);
        UpdateButtons();
    }

    private void CreateSticker(StickerDataSource.StickerToCreate description)
    {
        var sticker = createSticker(description);
        sticker.SendToTray(updateSiblingIndex: false);
        Flourish.Arrive(sticker.Picture);
    }
}
