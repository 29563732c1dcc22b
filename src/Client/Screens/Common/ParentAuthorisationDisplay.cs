/*
 * Asks for the product of two random factors and compares the typed text with it when the button
 * is pressed. Ask keeps the expected product in _answer and empties the field. A match invokes
 * OnQuestionCorrectCallback and leaves the question as it is, so hiding or closing the display is
 * up to the callback.
 */
using System;
using System.Globalization;
using Client.Layouts.Screens.ParentDashboard.Internals.ParentAuthorisationDisplay;
using Client.Localisation;
using GameEngine;
using Tech.Engine;
using Tech.General;

namespace Client.Screens.Common;

/// <summary>A multiplication question for parents, with a field for the answer. A wrong answer brings a new question.</summary>
public sealed class ParentAuthorisationDisplay : Physical
{
    private const int SmallestFactor = 6;
    private const int LargestFactor = 9;

    private readonly ParentAuthorisationDisplayLayout _layout;
    private string _answer = "";

    public ParentAuthorisationDisplay(SceneObject sceneObject, Scope scope) : base(sceneObject, scope, preserveSceneObject: true)
    {
        _layout = new ParentAuthorisationDisplayLayout(sceneObject);
        _layout.IncorrectAnswerMessage.Active = false;
        Ask();
        _layout.SaveSettingsButton.OnClick += OnConfirmButtonPressed;
        // The scene object is preserved, so its button may outlive this display and must stop
        // calling it.
        Deleted += _ => _layout.SaveSettingsButton.OnClick -= OnConfirmButtonPressed;
    }

    public override object? PrefabKey => null;

    public Action? OnQuestionCorrectCallback { get; set; }

    internal ParentAuthorisationDisplayLayout Layout => _layout;

    internal string Answer => _answer;

    public void SetCallback(Action action) => OnQuestionCorrectCallback = action;

    public void SetButtonText(string text)
    {
        _layout.SaveSettingsText.LocalisationKey = "";
        _layout.SaveSettingsText.Text = text;
    }

    public void ResetAnswerText() => _layout.AnswerInputField.Text = "";

    private void Ask()
    {
        var previousAnswer = _answer;
        // Draws again while the product is unchanged: after 6 x 9 = 54, neither 6 x 9 nor 9 x 6
        // can follow.
        do
        {
            // The + 1 makes room for 9 under an exclusive upper bound, so products lie between 36
            // and 81.
            var a = Rand.NextInt(SmallestFactor, LargestFactor + 1);
            var b = Rand.NextInt(SmallestFactor, LargestFactor + 1);
            _answer = (a * b).ToString(CultureInfo.InvariantCulture);
            _layout.QuestionText.Text = string.Format(Strings.HomePlay.BlockerScreen.Question, $"{a} x {b}");
        }
        while (_answer == previousAnswer);

        ResetAnswerText();
    }

    private void OnConfirmButtonPressed()
    {
        // Compares text, not numbers, so "054" is wrong for 54.
        var isCorrect = _layout.AnswerInputField.Text == _answer;
        _layout.IncorrectAnswerMessage.Active = !isCorrect;
        if (isCorrect)
        {
            OnQuestionCorrectCallback?.Invoke();
            return;
        }

        Ask();
    }
}
