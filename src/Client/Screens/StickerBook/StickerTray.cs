using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities.Activities2D;
using Client.Layouts.Screens.StickerBook.StickerBook;
using GameEngine;
using Tech.Engine;

namespace Client.StickerBook;

/// <summary>The stickers that are not in the book yet, six at a time. The data source always knows what the tray shows.</summary>
public sealed class StickerTray(
    Scope scope, StickerBookLayout layout, StickerDataSource source, Func<StickerDataSource.StickerToCreate, StickerPhysical> createSticker)
    : Physical(layout.TraySceneObject, scope, preserveSceneObject: false)
{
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

    public bool ContainsPosition(StickerPhysical sticker) =>
        layout.TrayContentRectTransform.Rect.Contains(layout.TrayContentSceneObject.Transform.PointToLocal(sticker.Position).AsVector2());

    /// <summary>The place in the tray that a sticker takes when it is dropped: that of the nearest one, or the place to its right.</summary>
    public int FindTargetIndex(StickerPhysical sticker)
    {
        if (_stickers.Count == 0)
            return 0;
        var nearest = _stickers.Take(NItemsPerPage).MinBy(other => Vector2.Distance(other.Position.AsVector2(), sticker.Position.AsVector2()))!;
        var index = _stickers.IndexOf(nearest);
        return sticker.Position.X > nearest.Position.X && index < NItemsPerPage - 1 ? index + 1 : index;
    }

    /// <summary>Takes a sticker in. From a full page the last one moves on to the next.</summary>
    /// <param name="sticker">A sticker whose object is in the tray already.</param>
    /// <param name="index">Its place; -1 for a sticker that the child has not dropped, which goes to the end.</param>
    public void AddSticker(StickerPhysical sticker, int index)
    {
        if (!_stickers.Contains(sticker))
            _stickers.Insert(index >= 0 && index < _stickers.Count ? index : _stickers.Count, sticker);
        if (index != -1)
        {
            UpdateStickerDataSource();
            for (; _stickers.Count > NItemsPerPage; _stickers.RemoveAt(NItemsPerPage))
                _stickers[NItemsPerPage].Delete();
        }

        _totalPages = source.GetTotalPanelPages();
        UpdateButtons();
    }

    /// <summary>Lets a sticker go. The first of the next page moves up.</summary>
    public void RemoveSticker(StickerPhysical sticker)
    {
        _stickers.Remove(sticker);
        UpdateStickerDataSource();
        // An emptied last page would be a dead end.
        if (_stickers.Count == 0 && PageNumber > 1 && PageNumber > source.GetTotalPanelPages())
            PageNumber--;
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
