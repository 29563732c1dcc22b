/*
 * Runs a level book from loading to closing. CreatePhysicals builds the objects, LoadAllContent
 * fills the spreads and the title's picture and audio, PostLoad lays out the interface and
 * connects its buttons, and ReadBook starts the autoplay and waits. That order matters: SetSpreads
 * needs Overview to exist, and PostLoad needs the loaded title and spreads. Buttons and autoplay
 * both turn pages through TurnToSpread, which calls StorybookComplete when asked to go past the
 * last spread.
 */
using System.Collections;
using System.Collections.Generic;
using Client.Areas.Transitions;
using Client.Entities.ActivityLauncher;
using Client.Screens.Common;
using GameEngine;
using Tech.Engine;
using Tech.FMOD;
using Sounds = Client.FMOD.Banks.Storybook.sfx.Activities.Storybook;

namespace Client.Activities.Storybook2;

/// <summary>A level book that reads its lines aloud. Lines, speech bubbles and things in the picture can be tapped to hear them.</summary>
public partial class Storybook2Activity(ActivityData? data, ActivitySequence sequence) : ActivityMainLoop<Storybook2ActivityData>(data, sequence)
{
    private const float SecondsBeforeTitleAudio = 0.5f;
    private const float SecondsBeforeAutoplayWithoutTitleAudio = 0.5f;

    /// <summary>
    /// Both masters serve only as patterns: each opened spread clones them for its bubbles and
    /// regions, and deletes the clones of the spread before.
    /// </summary>
    private Storybook2SpeechBubble _speechBubbleMaster = null!;
    private Storybook2InvisibleButton _invisibleButtonMaster = null!;
    private BookPageCurl _pageCurl = null!;
    private Storybook2UI _ui = null!;
    private Storybook2Autoplay _autoplay = null!;
    private FMODEvent _pageTurnSound = null!;

    /// <summary>The authored book; not set for a book from the web.</summary>
    public Storybook2Book Book { get; private set; } = null!;

    /// <summary>The spreads in reading order.</summary>
    public List<Storybook2Data> Spreads { get; private set; } = [];

    public override bool DisplayGMSequenceOnExit => false;

    public override CommonUI.DisplayMode CommonUIDisplayMode => CommonUI.DisplayMode.HIDDEN;

    public override object BackgroundMusicFMODKey => FMOD.Banks.Master_Bank.sfx.Utility.bgmMute;

    internal Storybook2Overview Overview { get; private set; } = null!;

    protected Sprite? TitleImage { get; set; }

    /// <summary>The narration of the title page, or null.</summary>
    protected AudioClip? TitleAudio { get; set; }

    public override Transition CreateEnterTransition(Scope scope) => new TransitionFade(scope);

    public override Transition CreateExitTransition(Scope scope) => CreateEnterTransition(scope);

    public void OpenPageOverview()
    {
        // Ending the line's routine also fades out its sounds and removes the green from its text.
        PlayingDialogueCoro?.Delete();
        Overview.Enable(CurrentSpreadIndex);
    }

    /// <summary>Ends the activity as completed.</summary>
    public void StorybookComplete()
    {
        // Set before quitting, so that the sequence already finds the activity completed when it
        // begins to quit.
        Completed = true;
        QuitStorybook();
    }

    public void QuitStorybook()
    {
        // A second request, such as a tap on the quit button after the last page has ended the
        // book, does nothing.
        if (!ActivitySequence.IsQuiting)
            ActivitySequence.Quit();
    }

    protected override void CreatePhysicals()
    {
        _speechBubbleMaster = new Storybook2SpeechBubble(this);
        _invisibleButtonMaster = new Storybook2InvisibleButton(this);
        _pageCurl = new BookPageCurl(this, canvasMainContainer: true);
        // The interface takes the page curl, which therefore has to be created first.
        _ui = new Storybook2UI(this, _pageCurl);
        Overview = new Storybook2Overview(this, this);
        _pageTurnSound = new FMODEvent(Sounds.single_page_flip, this, fadeOutOnStop: true);
    }

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        yield return LoadAllContentInternal();

        // The book must not be seen before the fade has covered the world.
        yield return ActivitySequence.EnteringTransitionStart;
    }

    /// <summary>Loads the spreads and the title page.</summary>
    protected virtual IEnumerator LoadAllContentInternal()
    {
        // A subclass that gets its book elsewhere can replace this method, but must still call
        // SetSpreads; Book then stays unset.
        var book = Storybook2Book.LoadBook(this, ActivityData.StorybookSubLevel);
        yield return book;
        Book = book.Value;
        var spreads = Storybook2Data.LoadBookSpreads(this, Book, ActivityData.Simplified);
        yield return spreads;
        yield return Book.LoadTitleImage(this);
        SetSpreads(spreads.Value);
        TitleImage = Book.TitleImage;
        TitleAudio = Book.BookData.TitleAudio;
    }

    /// <summary>Sets the spreads of the book and of its overview; to be called while loading.</summary>
    protected void SetSpreads(List<Storybook2Data> spreads)
    {
        Spreads = spreads;
        Overview.Initialize(spreads);
    }

    protected override void PostLoad()
    {
        // The constructor subscribes to events of Overview, so that must exist by now, and
        // WireControls below needs the autoplay for its button.
        _autoplay = new Storybook2Autoplay(this, this, _ui);
        _pageCurl.Instantiate();
        _ui.Instantiate();
        _ui.Transform.MoveToFirst();
        _ui.SetTitlePage(TitleImage);
        _ui.SetTitleAudioButtonEnabled(TitleAudio != null);
        // Zero stands for the title page; ApplySpread later shows the spread's index plus one.
        _ui.SetPageOverviewText(0, Spreads.Count);
        PlacePageCurl();
        Overview.Instantiate();
        Overview.SetParent(_ui);
        WireControls();
    }

    protected override IEnumerator RunActivityInternal()
    {
        yield return base.RunActivityInternal();
        yield return ReadBook();
    }

    /// <summary>Reads the title aloud and starts the autoplay, and then waits until the book is closed.</summary>
    protected virtual IEnumerator ReadBook()
    {
        if (TitleAudio != null)
            NewCoroutine(() => PlayTitleAudio(SecondsBeforeTitleAudio));
        // StartAutoPlay leaves the icon alone, so it is set here to match.
        _ui.SetPlayPauseIcon(isPlaying: true);
        // Without title audio the sum is null and the fallback of 0.5 seconds applies. With a clip
        // of 6 seconds the autoplay starts after 7; the clip itself begins at 0.5 and ends at 6.5,
        // which leaves half a second of silence.
        var titleSeconds = TitleAudio?.Length + Storybook2ActivitySettings.DelayAutoplayLines;
        _autoplay.StartAutoPlay(titleSeconds ?? SecondsBeforeAutoplayWithoutTitleAudio);
        yield return _ui;
    }

    // The last child of the interface, which holds the buttons around the book, stays in front of the curl.
    private void PlacePageCurl()
    {
        _pageCurl.AlwaysLastSibling = false;
        _pageCurl.SetRectTransform(_ui.BookRectTransform);
        _pageCurl.SetEnabled(false);
        _pageCurl.SetParent(_ui);
        // The count already includes the curl, so it must be parented first. With five children
        // the curl gets index 3, just behind the last one at index 4.
        _pageCurl.Transform.SiblingIndex = _ui.Transform.ChildCount - 2;
    }

    private void WireControls()
    {
        _ui.QuitButtonOnClick += QuitStorybook;
        _ui.TitleAudioOnClick += () => NewCoroutine(() => PlayTitleAudio(0));
        // From the title page, at index -1, this opens spread 0; from the last spread it asks for
        // an index equal to Spreads.Count, which completes the book.
        _ui.RightButtonOnClick += () => NewCoroutine(() => TurnToSpread(CurrentSpreadIndex + 1, playerTurnedThePage: true));
        // On the first spread this asks for -1, which TurnToSpread ignores, so the reader cannot
        // go back to the title page.
        _ui.LeftButtonOnClick += () => NewCoroutine(() => TurnToSpread(CurrentSpreadIndex - 1, playerTurnedThePage: true));
        _ui.AutoPlayOnClick += _autoplay.AutoPlayButtonToggle;
        _ui.TextLeftClickHandlerOnLinkClicked += line => ClickDialogue(line, pageSide: 0);
        _ui.TextRightClickHandlerOnLinkClicked += line => ClickDialogue(line, pageSide: 1);
        if (Storybook2ActivitySettings.EnablePageOverview)
            _ui.PageOverviewOnClick += OpenPageOverview;
        else
            _ui.DisableOverviewFeature();
        if (Storybook2ActivitySettings.EnableFullscreen)
        {
            _ui.EnterFullscreenOnClick += () => _ui.SetFullscreen(isFullscreen: true, doButtons: true, doTweening: true);
            _ui.ExitFullscreenOnClick += () => _ui.SetFullscreen(isFullscreen: false, doButtons: true, doTweening: true);
        }
        else
        {
            _ui.DisableFullscreenFeature();
        }
    }
}
