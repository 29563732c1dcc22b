/*
 * Each pass of DoActivity stores the open page, lets ChooseAnswer pick a button into _myAnswer,
 * clicks it and clears it, so that no choice outlives its pass.
 */
using Client.Activities.Storybook;
using GameEngine;

namespace Client.UIs.DebugMenu;

/// <summary>Plays the topic storybooks: turns the pages and always picks the correct picture.</summary>
public sealed class AutoStorybook : AutoActivity
{
    private UiButton? _myAnswer;
    private StoryBookPage? _currentPage;

    private StorybookActivity act => (StorybookActivity)Activity!;

    public override void DoActivity()
    {
        if (!cheats[DebugCheat.StoryAuto])
            return;
        CheckActivityStatus();
        if (_currentPage == null)
            return;
        ChooseAnswer();
        if (_myAnswer != null)
            ClickOnObject(_myAnswer.SceneObject);
        _myAnswer = null;
    }

    public override void ChooseAnswer(bool? answerIsCorrect = null)
    {
        // The turn button is only the fallback: a suitable picture found below replaces it, so
        // right answers come before turning the page.
        if (act.TurnButton.Interactable)
            _myAnswer = act.TurnButton;
        foreach (var picture in _currentPage?.PictureButtons ?? [])
        {
            var isRight = picture.IsCorrectButton || picture.AnyAnswerCounts;
            // Pictures already ticked are passed over, so with two right ones a later pass takes
            // the second once the first shows its tick.
            if (!isRight || picture is not { IsDeleted: false, Layout: { Button.Interactable: true, TickImage.SceneObject.Active: false } })
                continue;
            _myAnswer = picture.Layout.Button;
            return;
        }
    }

    public override void ResetTracking()
    {
        _myAnswer = null;
        _currentPage = null;
    }

    public override void CheckActivityStatus() => _currentPage = act.CurrentPage;
}
