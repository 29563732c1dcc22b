using System;
using System.Collections;
using Tech.Flow;
using static Client.Activities.Storybook2.Storybook2ActivitySettings;

namespace Client.Activities.Storybook2;

/// <summary>Reads a book line by line and turns its pages. It goes on from wherever the child taps or turns to.</summary>
public sealed class Storybook2Autoplay : Transient
{
    private const float DelayAfterOverview = 0.5f;

    private readonly Storybook2Activity _activity;
    private readonly Storybook2UI _ui;
    private Coroutine? _routine;
    private Coroutine? _reading;
    private int _line;
    private int _side;

    public Storybook2Autoplay(Storybook2Activity activity, Storybook2UI ui, Storybook2Overview overview)
    {
        _activity = activity;
        _ui = ui;
        DependsOn(activity);
        activity.PlayerTurnedThePage += () => GoOnAt(0, 0, DelayAutoplayLines);
        activity.PlayerClickedOnLine += (line, side) => GoOnAt(line, side, 0);
        activity.SpeechBubbleClicked += playback => RestartAutoplay(playback);
        overview.OverviewOpened += Rest;
        overview.OverviewClosed += () =>
        {
            if (IsAutoplaying)
                StartAutoPlay(DelayAfterOverview);
        };
    }

    /// <summary>Stays on while it rests for a bubble or the overview.</summary>
    public bool IsAutoplaying
    {
        get;
        private set => _ui.SetPlayPauseIcon(field = value);
    }

    public void StartAutoPlay(float initialDelay) => Start(initialDelay);

    public void StopAutoPlay()
    {
        IsAutoplaying = false;
        Rest();
    }

    public void AutoPlayButtonToggle()
    {
        if (IsAutoplaying)
            StopAutoPlay();
        else
            StartAutoPlay(0);
    }

    /// <param name="wait">Seconds, or what has to end first.</param>
    private void Start(object wait)
    {
        IsAutoplaying = true;
        if (IsNullOrDeleted(_routine))
            _routine = NewCoroutine(() => Run(wait));
    }

    private void Rest()
    {
        _routine?.Delete();
        _reading?.Delete();
    }

    private void RestartAutoplay(object wait)
    {
        Rest();
        if (IsAutoplaying)
            Start(wait);
    }

    private void GoOnAt(int line, int side, float delay)
    {
        _line = line;
        _side = side;
        RestartAutoplay(delay);
    }

    private IEnumerator Run(object wait)
    {
        yield return wait;
        while (!_activity.ActivitySequence.IsQuiting)
        {
            if (_activity.IsTitlePage || _side > 1)
            {
                _line = 0;
                _side = 0;
                yield return _activity.TurnToSpread(_activity.CurrentSpreadIndex + 1, playerTurnedThePage: false);
                yield return DelayAutoplayLines;
                continue;
            }

            // A page without words is for looking at.
            var lines = _activity.Spreads[_activity.CurrentSpreadIndex].Page(_side).Text.Count;
            if (lines == 0)
            {
                StopAutoPlay();
                yield break;
            }

            yield return _reading = _activity.PlayDialogue(Math.Min(_line, lines - 1), _side);
            (_line, _side) = _line + 1 < lines ? (_line + 1, _side) : (0, _side + 1);
            yield return DelayAutoplayLines;
        }
    }
}
