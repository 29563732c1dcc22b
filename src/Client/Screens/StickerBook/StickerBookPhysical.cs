using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Account;
using Client.Activities;
using Client.Activities.Common.UITutorial;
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
    /// <summary>The time to look at the book before the hand shows a child without stickers the way out.</summary>
    private const float NothingToDoSeconds = 2;

    /// <summary>The time after which a child who has placed a sticker, but no other since, seems to have finished.</summary>
    private const float FinishedSeconds = 25;

    /// <summary>The time after which a child who has not placed any sticker is shown the way out.</summary>
    private const float OnlyLookingSeconds = 40;

    /// <summary>The time for which the child is shown how to drag a sticker that she has tapped, even if she seemed to have finished.</summary>
    private const float AfterTapSeconds = 10;

    /// <summary>The time in which the hand drags a sticker twice.</summary>
    private const float DraggingSeconds = 3.2f;

    /// <summary>The time without the hand before it drags again, in which the child sees the stickers that it covers.</summary>
    private const float BetweenDraggingSeconds = 1.6f;

    private readonly StickerDataCurriculumWordSource _stickerDataSource = new(screen, classify: true);
    private readonly BookPageCurl _pageCurl = new(screen, canvasMainContainer: false);
    private readonly List<StickerPhysical> _stickers = [];
    private StickerBookLayout _layout = null!;
    private HesitationHand _hand = null!;
    private BookPageCurl.PageTurnDirection _pageTurnDirection;
    private bool _isOpeningStickerBook;
    private bool _isTurningAPage;
    private StickerPhysical? _tappedSticker;

    /// <summary>The time from which the hand shows the way out, although there are loose stickers.</summary>
    private double _finishTime;

    /// <summary>The time from which the hand may show again how to drag.</summary>
    private double _nextDragging;

    public override object PrefabKey => Assets.Screens.StickerBook.StickerBook;

    public override bool CanvasObject => true;

    public int CurrentPage { get; private set; } = 1;

    public StickerTray Tray { get; private set; } = null!;

    private bool HasFinished => Tray.Stickers.Count == 0 || Clock.Game > _finishTime;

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
        Tray = new StickerTray(Scope, _layout, _stickerDataSource, CreateSticker);
        Tray.Initialize();
        _pageCurl.Instantiate();
        _pageCurl.SetEnabled(false);
        var hasStickers = _stickerDataSource.HasStickers;
        _hand = SetDependant(new HesitationHand(
            screen,
            isWaitingForChild: () => ScreenManager.Current == screen && !_isTurningAPage,
            point: hand => HasFinished ? ShowHowToClose(hand) : ShowHowToDrag(hand))
        {
            Delay = () => hasStickers ? GlobalActivitySettings.HesitationSeconds : NothingToDoSeconds,
            IgnoresTaps = !hasStickers,
        });
        Pellora.WorldService!.RegisterOpenWork(this, Save);
        _isOpeningStickerBook = true;
        OpenPage(0).Deleted += _ =>
        {
            _isOpeningStickerBook = false;
            _finishTime = Clock.Game + OnlyLookingSeconds;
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
        _stickerDataSource.SaveStickersInPage(CurrentPage, _stickers);
        _stickerDataSource.SaveUnusedStickerOrders();
    }

    private IEnumerator Turn(int pageChange)
    {
        if (_isTurningAPage)
            yield break;
        _isTurningAPage = true;
        // During the animation the page is only a picture, on which no sticker can be placed.
        var group = SceneObject.Get<UiGroup>()!;
        group.TakesPointer = false;
        if (!_isOpeningStickerBook)
            CoverPage();
        GoToPage(CurrentPage + pageChange);
        ShowPageButtons(false);
        yield return LoadAsync<Sprite>(_stickerDataSource.GetPageDecalAssetKey(CurrentPage));
        _layout.PageDecals.Sprite = Scope.Assets.Get<Sprite>(_stickerDataSource.GetPageDecalAssetKey(CurrentPage));
        yield return CreatePageStickers();

        if (!_isOpeningStickerBook)
        {
            CapturePage("stickerbook_next", isNext: true);
            yield return _pageCurl.TurnPage(_pageTurnDirection);
            _pageCurl.SetEnabled(false);
        }

        ShowPageButtons(true);
        group.TakesPointer = true;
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
        _layout.PreviousPageButton.Interactable = CurrentPage > 1;
        _layout.NextPageButton.Interactable = CurrentPage < _stickerDataSource.TotalPages;
    }

    private void RemoveStickers()
    {
        _stickers.ForEach(static sticker => sticker.Delete());
        _stickers.Clear();
    }

    private IEnumerator CreatePageStickers()
    {
        var descriptions = _stickerDataSource.GetUsedStickersToCreateInPage(CurrentPage);
        yield return _stickerDataSource.PreloadStickerAssets(descriptions);
        foreach (var description in descriptions)
            CreateSticker(description).SendToBook(description.Position);
    }

    private StickerPhysical CreateSticker(StickerDataSource.StickerToCreate description)
    {
        var sticker = stickerMaster.Clone();
        sticker.Init(description, _layout.StickerSafeRect, Tray, OnSentToBook, OnSentToTray, OnRemovedFromTray);
        sticker.SetParentAndReset(_layout.StickerParent.Transform);
        _stickers.Add(sticker);
        return sticker;
    }

    private void OnSentToBook(StickerPhysical sticker)
    {
        ShowDraggingAgain();
        if (!sticker.WasHardlyMoved)
            _finishTime = Clock.Game + FinishedSeconds;
        if (!_stickers.Contains(sticker))
            _stickers.Add(sticker);
    }

    private void OnSentToTray(StickerPhysical sticker, int index)
    {
        Tray.AddSticker(sticker, index);
        _stickers.Remove(sticker);
        if (!sticker.WasHardlyMoved)
            return;
        _tappedSticker = sticker;
        _finishTime = Math.Max(_finishTime, Clock.Game + AfterTapSeconds);
        _hand.PointNow();
    }

    private void OnRemovedFromTray(StickerPhysical sticker)
    {
        ShowDraggingAgain();
        Tray.RemoveSticker(sticker);
    }

    /// <summary>Lets the hand start again with the dragging once the child hesitates.</summary>
    private void ShowDraggingAgain()
    {
        _nextDragging = 0;
        _hand.Withdraw();
    }

    /// <summary>Lets the hand drag the sticker that was tapped, or else the first one of the tray, towards the page, again and again with pauses.</summary>
    /// <returns>Null during a pause.</returns>
    private Transient? ShowHowToDrag(TutorialHand hand)
    {
        if (Clock.Game < _nextDragging)
            return null;
        _nextDragging = Clock.Game + DraggingSeconds + BetweenDraggingSeconds;
        var sticker = Tray.Stickers.FirstOrDefault(loose => loose == _tappedSticker) ?? Tray.Stickers[0];
        var gesture = hand.Gesture2D(TutorialHand.GestureType.Swipe, sticker.SceneObject, follow: true);
        gesture.NewScheduleOncef(DraggingSeconds, gesture.Delete);
        return gesture;
    }

    /// <summary>Shows the way out to a child who has no stickers, or who has finished with them.</summary>
    private Transient ShowHowToClose(TutorialHand hand) =>
        hand.Gesture2D(TutorialHand.GestureType.Tapping, _layout.CloseButton.SceneObject, follow: true);
}
