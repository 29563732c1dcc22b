using System;
using System.Collections;
using System.Collections.Generic;
using Client.Activities.Common.UITutorial;
using Client.Activities.Songs.Selection;

namespace Client.Activities.Songs.Tutorials;

/// <summary>The tutor's introduction to the selection board, which is the same for all kinds of song.</summary>
/// <remarks>The derived steps find the board, and wait for it to appear.</remarks>
public abstract class SongsBaseTutorial(UITutorialSpots tutorial, SongsActivity activity) : TutorialMonkeySequence(tutorial, activity)
{
    private const int GreetingLine = 1;
    private const int ChooseLine = 2;
    private const int ChooseMoreLine = 3;
    private const int PressPlayLine = 4;

    private bool _isSkipped;

    protected SongsActivity Activity { get; } = activity;

    /// <summary>The board whose play button the step listens to; null while none is known.</summary>
    protected SelectionUI? Board { get; private set; }

    protected override bool HideCommonUI => false;

    /// <summary>Whether the tutor asks for a picture once the board has appeared.</summary>
    protected virtual bool AsksForPicture => !IsSkipped;

    /// <summary>Whether play has been pressed. Also true for a board that was confirmed before the step could listen to it.</summary>
    private bool IsSkipped => _isSkipped || Board is { IsDeleted: true } or { DidPressPlay: true };

    public void SkipTheRest() => _isSkipped = true;

    public void RemovePlayButtonListener()
    {
        if (Board is { IsInstatiated: true })
            Board.Layout.PlayButton.Clicked -= SkipTheRest;
    }

    /// <summary>Queues a step unless there is one already or the child does not need it.</summary>
    protected static bool TryAdd(UITutorialSpots tutorial, Func<SongsBaseTutorial> createStep)
    {
        if (tutorial.SequenceAny() || !ApplyTutorialForceSetting(MonkeyIntroducesSongsActivityHello.IsEligible))
            return false;
        tutorial.AddSequence(createStep());
        return true;
    }

    protected override IEnumerator Begin()
    {
        yield return base.Begin();
        Activity.ActivitySequence.CommonUIBlockers.Add(MonkeyTutorial);
        yield return LoadScript(Assets.Common.Data.SongMonkeyScript);
        yield return PlayMonkeyTutorials(Script, [GreetingLine], fadeBackground: false, monkeyExits: false);
        yield return WaitForBoard();
        yield return GuideChoice();
        if (!IsSkipped && Board != null)
            yield return PointAtPlayButton(Board);
        yield return MonkeyExits(fadeBackground: true);
    }

    protected override IEnumerator End()
    {
        if (!AlwaysShowTutorial)
            MonkeyIntroducesSongsActivityHello.SetToDone();
        yield return base.End();
    }

    /// <summary>Waits until the board has appeared, and hands it to <see cref="ListenTo"/>.</summary>
    protected abstract IEnumerator WaitForBoard();

    /// <summary>Lets the play button of a board end the step early.</summary>
    protected void ListenTo(SelectionUI? board)
    {
        Board = board;
        if (board is { IsInstatiated: true })
            board.Layout.PlayButton.Clicked += SkipTheRest;
    }

    private IEnumerator GuideChoice()
    {
        if (AsksForPicture)
            yield return MonkeySpeaks(Script, ChooseLine);
        AwaitingInput();
        yield return WaitForPictures(static chosen => chosen.Exists(static item => item != SelectionUI.NoItem));
        if (!IsSkipped)
            yield return MonkeySpeaks(Script, ChooseMoreLine);
        yield return WaitForPictures(static chosen => !chosen.Contains(SelectionUI.NoItem));
        RemovePlayButtonListener();
        ReceivedInput();
    }

    /// <summary>Waits until the child has chosen enough pictures, or has pressed play.</summary>
    /// <param name="isEnough">Whether these <see cref="SelectionUI.ChosenItems"/> are enough.</param>
    private IEnumerator WaitForPictures(Predicate<List<int>> isEnough)
    {
        while (!IsSkipped && Board != null && !isEnough(Board.ChosenItems))
            yield return null;
    }

    private IEnumerator PointAtPlayButton(SelectionUI board)
    {
        var button = board.Layout.PlayButton;
        Tutorial.MakeMeOnTopOfEverything();
        var hand = Tutorial.Hand.Gesture2D(TutorialHand.GestureType.Tapping, button.SceneObject);

        // A board can also be confirmed without its button.
        hand.DependsOn(board);
        button.Clicked += hand.Delete;
        yield return Tutorial.NewBarrier(MonkeySpeaks(Script, PressPlayLine), hand);
        button.Clicked -= hand.Delete;
    }
}
