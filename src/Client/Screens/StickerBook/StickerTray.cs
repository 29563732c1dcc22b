using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities.Activities2D;
using Client.Layouts.Screens.StickerBook.StickerBook;
using Tech.Engine;

namespace Client.StickerBook;

/// <summary>The stickers that are not in the book yet, a few at a time. After each change it shows what the source has for its page.</summary>
public sealed class StickerTray : Physical
{
    public const int NItemsPerPage = 6;

    private readonly StickerBookLayout _layout;
    private readonly StickerDataSource _source;
    private readonly Func<StickerDataSource.StickerToCreate, StickerPhysical> _createSticker;
    private readonly List<StickerPhysical> _stickers = [];

    public StickerTray(Scope scope, StickerBookLayout layout, StickerDataSource source, Func<StickerDataSource.StickerToCreate, StickerPhysical> createSticker)
        : base(layout.TraySceneObject, scope, preserveSceneObject: true)
    {
        _layout = layout;
        _source = source;
        _createSticker = createSticker;
        layout.TrayLeftButton.Clicked += () => ShowPage(PageNumber - 1);
        layout.TrayRightButton.Clicked += () => ShowPage(PageNumber + 1);
        ShowPage(1);
    }

    public override object? PrefabKey => null;

    public int PageNumber { get; private set; }

    public IReadOnlyList<StickerPhysical> Stickers => _stickers;

    public bool ContainsPosition(StickerPhysical sticker) =>
        _layout.TrayContentRectTransform.Rect.Contains(_layout.TrayContentSceneObject.Transform.PointToLocal(sticker.Position).AsVector2());

    /// <summary>Takes a sticker in where it was dropped. From a full page the last one moves on to the next.</summary>
    public void AddSticker(StickerPhysical sticker)
    {
        var index = Math.Min(_stickers.Count(other => other.Position.X < sticker.Position.X), NItemsPerPage - 1);
        Insert(sticker, index);
        _source.UpdateUnusedStickersToCreate(PageNumber, _stickers);
        KeepFirst(NItemsPerPage);
        FillUp();
    }

    /// <summary>Lets a sticker go, if it is here. The first of the next page moves up.</summary>
    public void RemoveSticker(StickerPhysical sticker)
    {
        if (!_stickers.Remove(sticker))
            return;
        _source.UpdateUnusedStickersToCreate(PageNumber, _stickers);
        if (PageNumber > Math.Max(_source.GetTotalPanelPages(), 1))
            PageNumber--;
        FillUp();
    }

    private void ShowPage(int page)
    {
        PageNumber = page;
        KeepFirst(0);
        FillUp();
    }

    private void KeepFirst(int count)
    {
        for (; _stickers.Count > count; _stickers.RemoveAt(count))
            _stickers[count].Delete();
    }

    private void FillUp()
    {
        foreach (var description in _source.GetUnusedStickersToCreate(PageNumber).Skip(_stickers.Count))
        {
            var sticker = _createSticker(description);
            Insert(sticker, _stickers.Count);
            Flourish.Arrive(sticker.Picture);
        }

        _layout.TrayLeftButton.Interactable = PageNumber > 1;
        _layout.TrayRightButton.Interactable = PageNumber < _source.GetTotalPanelPages();
    }

    private void Insert(StickerPhysical sticker, int index)
    {
        _stickers.Insert(index, sticker);
        sticker.SetParentAndReset(_layout.TrayContentSceneObject);
        foreach (var inOrder in _stickers)
            inOrder.Transform.MoveToLast();
    }
}
