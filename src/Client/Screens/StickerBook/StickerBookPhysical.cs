/*
 * Shows one page of the sticker book at a time, together with the tray, and animates the change to
 * another page. LoadInternal fills the data source, PostInstantiate builds the layout and the tray
 * and opens page 1 while the book is hidden, and later changes run through OpenPage into the Turn
 * coroutine. _stickers holds the objects on the current page, while those in the tray are left to
 * Tray. The callbacks that CreateSticker gives to each sticker move it between the two.
 */
using System.Collections;
using System.Collections.Generic;
using Client.Account;
using Client.Activities;
using Client.Layouts.Screens.StickerBook.StickerBook;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Sounds = Client.FMOD.Banks.Storybook.sfx.Activities.Storybook;

namespace Client.StickerBook;

/// <summary>The UI of the sticker book, with its pages and the tray. A page is saved when it is turned, and when the book is closed.</summary>
public sealed class StickerBookPhysical(Screen screen, StickerPhysical stickerMaster) : Physical(screen)
{
    private readonly StickerDataCurriculumWordSource _stickerDataSource = new(screen, classify: true);
    private readonly BookPageCurl _pageCurl = new(screen, canvasMainContainer: false);
    private readonly List<StickerPhysical> _stickers = [];
    private StickerBookLayout _layout = null!;
    private BookPageCurl.PageTurnDirection _pageTurnDirection;
    /// <summary>
    /// While this is set, Turn skips the cover and the curl, because there is no earlier page to
    /// turn away from.
    /// </summary>
    private bool _isOpeningStickerBook;
    private bool _isTurningAPage;

    public override object PrefabKey => Assets.Screens.StickerBook.StickerBook;

    public override bool CanvasObject => true;

    public int CurrentPage { get; private set; } = 1;

    public StickerTray Tray { get; private set; } = null!;

    public void NextPage()
    {
        if (CurrentPage >= _stickerDataSource.TotalPages)
            return;
        _pageTurnDirection = BookPageCurl.PageTurnDirection.Right;
        OpenPage(1);
    }

    public void PreviousPage()
    {
        if (CurrentPage <= 1)
            return;
        _pageTurnDirection = BookPageCurl.PageTurnDirection.Left;
        OpenPage(-1);
    }

    public void CloseButtonSelected() => ScreenManager.Back(screen);

    /// <summary>Turns to another page. Does nothing while a page is being turned.</summary>
    /// <param name="pageChange">The number of pages to turn. 0 shows the current page.</param>
    public Transient OpenPage(int pageChange) => NewCoroutine(() => Turn(pageChange));

    protected override IEnumerator LoadInternal()
    {
        yield return _stickerDataSource.LoadData();
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        SetActive(false);
        _layout = new StickerBookLayout(SceneObject);
        _layout.CloseButton.Clicked += CloseButtonSelected;
        _layout.NextPageButton.Clicked += NextPage;
        _layout.PreviousPageButton.Clicked += PreviousPage;
        // CreateSticker reads the Tray property, so Tray must be assigned before any sticker is
        // created, for the tray or for a page.
        Tray = new StickerTray(Scope, _layout, _stickerDataSource, CreateSticker);
        Tray.Initialize();
        _pageCurl.Instantiate();
        _pageCurl.SetEnabled(false);
        Pellora.WorldService!.RegisterOpenWork(this, Save);
        _isOpeningStickerBook = true;
        // The flag above must be set first, since Turn reads it. The book becomes active only when
        // this coroutine has ended, so the first page is not seen half built.
        OpenPage(0).Deleted += _ =>
        {
            _isOpeningStickerBook = false;
            SetActive(true);
        };
    }

    protected override void Destroy()
    {
        base.Destroy();
        Save();
    }

    private void Save()
    {
        // The first call stores the moved stickers of the open page. The second stores the order
        // in the tray and marks the stickers there as unused, which covers those dragged out of
        // the book.
        _stickerDataSource.SaveStickersInPage(CurrentPage, _stickers);
        _stickerDataSource.SaveUnusedStickerOrders();
    }

    private IEnumerator Turn(int pageChange)
    {
        // A request during a turn is dropped, not queued. Two turns at once would both change
        // CurrentPage and _stickers.
        if (_isTurningAPage)
            yield break;
        _isTurningAPage = true;
        // The old page must be captured before GoToPage deletes its stickers.
        if (!_isOpeningStickerBook)
            CoverPage();
        GoToPage(CurrentPage + pageChange);
        ShowPageButtons(false);
        yield return LoadAsync<Sprite>(_stickerDataSource.GetPageDecalAssetKey(CurrentPage));
        _layout.PageDecals.Sprite = Scope.Assets.Get<Sprite>(_stickerDataSource.GetPageDecalAssetKey(CurrentPage));
        // The new stickers must exist before the capture below, or the picture of the new page
        // would lack them.
        yield return CreatePageStickers();

        if (!_isOpeningStickerBook)
        {
            CapturePage("stickerbook_next", isNext: true);
            yield return _pageCurl.TurnPage(_pageTurnDirection);
            _pageCurl.SetEnabled(false);
        }

        // This also sets whether the buttons can be used, now for the new CurrentPage.
        ShowPageButtons(true);
        _isTurningAPage = false;
    }

    /// <summary>Covers the page with a picture of itself, behind which its content can change.</summary>
    private void CoverPage()
    {
        FMODEvent.PlayOneShot(Scope, Sounds.single_page_flip);
        _pageCurl.SetRectTransform(_layout.MainPageParent);
        CapturePage("stickerbook", isNext: false);
        _pageCurl.SetEnabled(true);
    }

    /// <summary>Saves and removes the stickers of the old page, and changes the page number. The stickers of the new page are not created yet.</summary>
    private void GoToPage(int page)
    {
        // Saving reads the positions of the live stickers, so it comes before RemoveStickers and
        // before CurrentPage changes. It is skipped for the same page: on opening, page 1 has no
        // objects yet, and saving would replace its loaded list with an empty one.
        if (page != CurrentPage)
            _stickerDataSource.SaveStickersInPage(CurrentPage, _stickers);
        CurrentPage = page;
        RemoveStickers();
        _layout.MainPageParent.SceneObject.Active = true;
        _layout.PageCornerLeftImage.Enabled = page > 1;
        _layout.PageCornerRightImage.Enabled = page < _stickerDataSource.TotalPages;
    }

    private void CapturePage(string name, bool isNext)
    {
        _layout.RenderTextureCanvas.SetLayerRecursively((int)Layers.RenderTexture);
        _pageCurl.SetAndApplyMaterialsToPages(_pageCurl.CapturePageToRenderTexture(_layout.MainPageParent, name), isNext);
    }

    private void ShowPageButtons(bool shown)
    {
        _layout.PreviousPageButton.SceneObject.Active = shown;
        _layout.NextPageButton.SceneObject.Active = shown;
        // On the first page the previous button is shown but can't be used, and the next button
        // likewise on the last page.
        _layout.PreviousPageButton.Interactable = CurrentPage > 1;
        _layout.NextPageButton.Interactable = CurrentPage < _stickerDataSource.TotalPages;
    }

    private void RemoveStickers()
    {
        // Stickers in the tray are not in this list, because OnSentToTray has removed them, so
        // they survive the turn.
        _stickers.ForEach(static sticker => sticker.Delete());
        _stickers.Clear();
    }

    private IEnumerator CreatePageStickers()
    {
        var descriptions = _stickerDataSource.GetUsedStickersToCreateInPage(CurrentPage);
        // StickerPhysical.Init fetches its material from the scope without waiting, so the
        // materials must be loaded before the loop.
        yield return _stickerDataSource.PreloadStickerAssets(descriptions);
        foreach (var description in descriptions)
            CreateSticker(description).SendToBook(description.Position);
    }

    private StickerPhysical CreateSticker(StickerDataSource.StickerToCreate description)
    {
        var sticker = stickerMaster.Clone();
        sticker.Init(description, _layout.StickerSafeRect, Tray, OnSentToBook, OnSentToTray, Tray.RemoveSticker);
        sticker.SetParentAndReset(_layout.StickerParent.Transform);
        // Each new sticker counts as being on the page at first. If it is then sent to the tray,
        // OnSentToTray takes it out again.
        _stickers.Add(sticker);
        return sticker;
    }

    private void OnSentToBook(StickerPhysical sticker)
    {
        // A sticker dragged within the page is still listed, and one from the tray is not. A
        // double entry would be saved twice in the page's list and create two objects on the next
        // visit.
        if (!_stickers.Contains(sticker))
            _stickers.Add(sticker);
    }

    private void OnSentToTray(StickerPhysical sticker, int index)
    {
        // The index is -1 for a sticker added at the end. Without the removal below, the sticker
        // would be saved as part of the page and deleted at the next turn.
        Tray.AddSticker(sticker, index);
        _stickers.Remove(sticker);
    }
}
