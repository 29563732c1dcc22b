using System.Collections;
using Tech.Engine;
using Tech.Flow;
using static Client.Activities.Storybook2.Storybook2ActivitySettings;

namespace Client.Activities.Storybook2;

/// <summary>Reads a level book line by line and turns its pages, continuing wherever the player taps or turns to.</summary>
/// <remarks>The reading pauses while the page overview is open or a speech bubble is playing, but <see cref="IsAutoplaying"/> stays true.</remarks>
public sealed class Storybook2Autoplay : Transient
{
    private const int LeftSide = 0;
    private const int RightSide = 1;

    private const float SecondsAfterOverview = 0.5f;
    private const float SecondsAfterPageTurn = 1;

    private readonly Storybook2Activity _activity;
    private readonly Storybook2UI _ui;
    private Coroutine? _autoplay;
    private int _currentLine;
    private int _currentSide;
    private bool _isOverviewOpen;

    public Storybook2Autoplay(Scope scope, Storybook2Activity activity, Storybook2UI ui)
    {
        _activity = activity;
        _ui = ui;
        DependsOn(scope);
        activity.PlayerTurnedThePage += OnPlayerTurnedThePage;
        activity.Overview.OverviewOpened += OnOverviewOpened;
        activity.Overview.OverviewClosed += OnOverviewClosed;
        activity.PlayerClickedOnLine += OnPlayerClickedOnLine;
        activity.SpeechBubbleClicked += OnSpeechBubbleClicked;
        activity.InteractableClicked += OnInteractableClicked;
    }

    public bool IsAutoplaying { get; private set; }

    /// <summary>Starts the autoplay, unless it is already running.</summary>
    /// <param name="initialDelay">In seconds.</param>
    public void StartAutoPlay(float initialDelay)
    {
        if (IsNotNullAndNotDeleted(_autoplay))
            return;
        IsAutoplaying = true;
        _autoplay = NewCoroutine(() => Autoplay(initialDelay));
    }

    public void StopAutoPlay()
    {
        IsAutoplaying = false;
        _autoplay?.Delete();
    }

    public void AutoPlayButtonToggle()
    {
        _ui.SetPlayPauseIcon(isPlaying: !IsAutoplaying);
        if (IsAutoplaying)
            StopAutoPlay();
        else
            StartAutoPlay(0);
    }

    /// <summary>Restarts the autoplay at the current line, if it is on.</summary>
    /// <param name="delay">In seconds.</param>
    public void RestartAutoplay(float delay)
    {
        _autoplay?.Delete();
        if (IsAutoplaying)
            StartAutoPlay(delay);
    }

    public bool ShouldContinueAutoplay() => !_activity.IsDeleted && !_activity.ActivitySequence.IsQuiting;

    public void OnPlayerTurnedThePage() => ContinueAt(0, LeftSide, SecondsAfterPageTurn);

    public void OnOverviewOpened()
    {
        _isOverviewOpen = true;
        _autoplay?.Delete();
    }

    public void OnOverviewClosed()
    {
        _isOverviewOpen = false;
        if (IsAutoplaying)
            StartAutoPlay(SecondsAfterOverview);
    }

    public void OnPlayerClickedOnLine(int lineIndex, int pageSide) => ContinueAt(lineIndex, pageSide, delay: 0);

    public void OnSpeechBubbleClicked(Transient playingSpeechBubble)
    {
        _autoplay?.Delete();
        playingSpeechBubble.Deleted += _ =>
        {
            if (IsAutoplaying && !_isOverviewOpen)
                StartAutoPlay(0);
        };
    }

    /// <summary>Does nothing: tapped regions are handled by <see cref="OnSpeechBubbleClicked"/>.</summary>
    public void OnInteractableClicked(Transient playingInteractable)
    {
    }

    private void ContinueAt(int line, int side, float delay)
    {
        _currentLine = line;
        _currentSide = side;
        RestartAutoplay(delay);
    }

    private IEnumerator Autoplay(float initialDelay)
    {
        yield return initialDelay;

        // Until a turned page lies flat, its lines cannot be read.
        yield return _activity.TurningPageCoro;
        if (_activity.IsTitlePage)
        {
            yield return TurnToNextSpread();
            yield return DelayAutoplayLines;
        }

        while (ShouldContinueAutoplay())
        {
            if (_currentSide == LeftSide)
            {
                yield return ReadPage(LeftSide);
                _currentLine = 0;
                _currentSide = RightSide;
            }

            yield return ReadPage(RightSide);
            _currentLine = 0;
            _currentSide = LeftSide;
            yield return TurnToNextSpread();
        }
    }

    // The page goes on turning when the autoplay stops.
    private Coroutine TurnToNextSpread() => NewCoroutine(() => _activity.TurnToSpread(_activity.CurrentSpreadIndex + 1, playerTurnedThePage: false));

    /// <summary>Reads a page from the current line on. A page without text ends the autoplay, which would pass over it at once.</summary>
    private IEnumerator ReadPage(int side)
    {
        var lineCount = _activity.Spreads[_activity.CurrentSpreadIndex].Page(side).Text.Count;
        if (lineCount < 1)
        {
            _ui.SetPlayPauseIcon(isPlaying: false);
            StopAutoPlay();
            yield break;
        }

        while (_currentLine < lineCount)
        {
            // A line that the player tapped before switching the autoplay on is not read twice.
            var reading = _activity.PlayingDialogueCoro;
            if (IsNullOrDeleted(reading))
            {
                if (IsNotNullAndNotDeleted(_activity.SpeechBubblePlayingCoro))
                {
                    yield return _activity.SpeechBubblePlayingCoro;
                    yield return DelayAutoplayLines;
                }

                reading = _activity.PlayDialogue(_currentLine, side, playerClicked: false);
            }

            _autoplay!.SetDependant(reading!);
            yield return reading;
            _currentLine++;
            yield return DelayAutoplayLines;
        }
    }
}
