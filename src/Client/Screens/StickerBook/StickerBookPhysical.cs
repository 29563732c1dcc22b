using System.Collections;
using System.Collections.Generic;
using Client.Activities;
using Client.Layouts.Screens.StickerBook.StickerBook;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Sounds = Client.FMOD.Banks.Storybook.sfx.Activities.Storybook;

namespace Client.StickerBook;

/// <summary>The open book with its tray. A page is saved when it is turned, and when the book goes.</summary>
public sealed class StickerBookPhysical(Screen screen, StickerPhysical stickerMaster) : Physical(screen)
{
    private readonly StickerDataCurriculumWordSource _source = new(screen);
    private readonly BookPageCurl _pageCurl = new(screen, canvasMainContainer: true);
    private readonly List<StickerPhysical> _stickers = [];
    private StickerBookLayout _layout = null!;
    private Coroutine? _turning;

    public override object PrefabKey => Assets.Screens.StickerBook.StickerBook;

    public override bool CanvasObject => true;

    public int CurrentPage { get; private set; } = 1;

    public StickerTray Tray { get; private set; } = null!;

    public void NextPage() => TurnTo(CurrentPage + 1, BookPageCurl.PageTurnDirection.Right);

    public void PreviousPage() => TurnTo(CurrentPage - 1, BookPageCurl.PageTurnDirection.Left);

    public void CloseButtonSelected() => ScreenManager.Back(screen);

    protected override IEnumerator LoadInternal()
    {
        yield return NewBarrier(_source.LoadData(), LoadDecal(CurrentPage));
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new StickerBookLayout(SceneObject);
        _layout.CloseButton.Clicked += CloseButtonSelected;
        _layout.NextPageButton.Clicked += NextPage;
        _layout.PreviousPageButton.Clicked += PreviousPage;
        Tray = new StickerTray(Scope, _layout, _source, CreateSticker);
        _pageCurl.Instantiate();
        _pageCurl.SetEnabled(false);
        ShowPage();
    }

    protected override void Destroy()
    {
        _source.SaveStickersInPage(CurrentPage, _stickers);
        _source.SaveUnusedStickerOrders();
        base.Destroy();
    }

    private Future<Sprite> LoadDecal(int page) => LoadAsync<Sprite>(_source.GetPageDecalAssetKey(page));

    private void TurnTo(int page, BookPageCurl.PageTurnDirection direction)
    {
        if (page >= 1 && page <= _source.TotalPages && IsNullOrDeleted(_turning))
            _turning = NewCoroutine(() => Turn(page, direction));
    }

    private IEnumerator Turn(int page, BookPageCurl.PageTurnDirection direction)
    {
        // Or a sticker could leave the tray for a page that is only a picture.
        var hands = SceneObject.Get<UiGroup>()!;
        hands.TakesPointer = false;
        FMODEvent.PlayOneShot(Scope, Sounds.single_page_flip);
        yield return LoadDecal(page);

        _pageCurl.SetRectTransform(_layout.MainPageParent);
        CapturePages("stickerbook", isNext: false);
        _source.SaveStickersInPage(CurrentPage, _stickers);
        CurrentPage = page;
        ShowPage();
        CapturePages("stickerbook_next", isNext: true);
        yield return _pageCurl.TurnPage(direction);
        _pageCurl.SetEnabled(false);
        hands.TakesPointer = true;
    }

    private void CapturePages(string name, bool isNext)
    {
        _layout.RenderTextureCanvas.SetLayerRecursively((int)Layers.RenderTexture);
        _pageCurl.SetAndApplyMaterialsToPages(_pageCurl.CapturePageToRenderTexture(_layout.MainPageParent, name), isNext);
    }

    private void ShowPage()
    {
        foreach (var sticker in _stickers)
        {
            // An object that is destroyed stays to the end of the frame, and would be in the picture of the next page.
            sticker.SetActive(false);
            sticker.Delete();
        }

        _stickers.Clear();
        _layout.PageDecals.Sprite = Scope.Assets.Get<Sprite>(_source.GetPageDecalAssetKey(CurrentPage));
        _layout.PreviousPageButton.Interactable = _layout.PageCornerLeftImage.Enabled = CurrentPage > 1;
        _layout.NextPageButton.Interactable = _layout.PageCornerRightImage.Enabled = CurrentPage < _source.TotalPages;
        foreach (var description in _source.GetUsedStickersToCreateInPage(CurrentPage))
        {
            var sticker = CreateSticker(description);
            sticker.SetParentAndReset(_layout.StickerParent.Transform);
            sticker.SetLocalPosition(description.Position);
            sticker.ClampTo(_layout.StickerSafeRect, isInstant: true);
            _stickers.Add(sticker);
        }
    }

    private StickerPhysical CreateSticker(StickerDataSource.StickerToCreate description)
    {
        var sticker = (StickerPhysical)stickerMaster.CloneInstantiate();
        sticker.Init(description, OnPickedUp, OnDropped);
        return sticker;
    }

    private void OnPickedUp(StickerPhysical sticker)
    {
        sticker.SetParent(_layout.StickerParent.SceneObject);
        sticker.Transform.MoveToLast();
        // In the hand it counts as on the page, and is kept there if the book closes now.
        _stickers.Remove(sticker);
        _stickers.Add(sticker);
        Tray.RemoveSticker(sticker);
    }

    private void OnDropped(StickerPhysical sticker)
    {
        if (!Tray.ContainsPosition(sticker))
        {
            sticker.ClampTo(_layout.StickerSafeRect, isInstant: false);
            return;
        }

        _stickers.Remove(sticker);
        Tray.AddSticker(sticker);
    }
}
