using System;
using System.Collections;
using System.Numerics;
using Client.Activities.Activities2D;
using Client.Assets.Activities.Storybook;
using Client.Layouts.Activities.Storybook.Misc.Button;
using Client.Learning;
using GameEngine;
using Tech.Engine;
using Tech.FMOD;

namespace Client.Activities.Storybook.Physicals;

/// <summary>A picture button that answers a page's question, and says its word when it is tapped.</summary>
public sealed class Button(Scope scope) : Physical(scope)
{
    // The distances between the centres of buttons, in world units of the perspective canvas.
    public const float Xspacing = 19;
    public const float Yspacing = 23;

    /// <summary>The height of the buttons' centre above the usual place of the sentence.</summary>
    public const float TextHeight = 3.5f;

    private const int MaxButtonsInRow = 4;
    private const float SecondsBetweenArrivals = 0.1f;

    private object? _correctAnswer;
    private bool _isSpeechRecButton;

    /// <summary>Raised when the word has been said.</summary>
    public event Action<Button>? Clicked;

    public static object QuestMarkTexKey => Misc.QuestionMark;

    public override object PrefabKey => Misc.Button;

    public override bool CanvasObject => true;

    /// <summary>The asset key of the picture.</summary>
    public object Picture { get; private set; } = null!;

    /// <summary>Whether this button is the answer. Another button with the same picture is not.</summary>
    public bool IsCorrectButton => ReferenceEquals(Picture, _correctAnswer);

    /// <summary>Whether the page accepts any picture as the answer.</summary>
    internal bool AnyAnswerCounts => _correctAnswer == null;

    internal ButtonLayout Layout { get; private set; } = null!;

    /// <summary>Returns a button's offset from the usual place of the sentence. All rows have the same length, but the last may be shorter.</summary>
    public static Vector2 PlaceOf(int index, int count)
    {
        var rows = (count + MaxButtonsInRow - 1) / MaxButtonsInRow;
        var perRow = (count + rows - 1) / rows;
        var (row, column) = Math.DivRem(index, perRow);
        var inThisRow = row == rows - 1 ? count - perRow * row : perRow;
        var x = (column - (inThisRow - 1) / 2f) * Xspacing;
        var y = ((rows - 1) / 2f - row) * Yspacing + TextHeight;
        return new Vector2(x, y);
    }

    /// <summary>Creates a button from this master.</summary>
    /// <inheritdoc cref="Initialize"/>
    public Button Spawn(object picture, object? answer, int index, int count, Vector3 centre, bool isSpeechQuestion)
    {
        var button = this.Clone();
        button.Initialize(picture, answer, index, count, centre, isSpeechQuestion);
        return button;
    }

    /// <param name="picture">The asset key of a picture that the scope has loaded with its sound.</param>
    /// <param name="answer">The key of the right picture; null if any counts.</param>
    /// <param name="index">The index of the button among all buttons.</param>
    /// <param name="count">The number of buttons.</param>
    /// <param name="centre">The usual place of the sentence, in the world.</param>
    /// <param name="isSpeechQuestion">Whether the button hides its picture behind a question mark until it is tapped.</param>
    public void Initialize(object picture, object? answer, int index, int count, Vector3 centre, bool isSpeechQuestion)
    {
        Picture = picture;
        _correctAnswer = answer;
        _isSpeechRecButton = isSpeechQuestion;
        SceneObjectName = picture + "_button";
        Position = centre + Vector3.Transform(new Vector3(PlaceOf(index, count), 0), Rotation);

        Layout = new ButtonLayout(SceneObject);
        Layout.RawImage.Texture = Scope.Assets.Get<Texture>(isSpeechQuestion ? QuestMarkTexKey : picture);
        Layout.TickImage.SceneObject.Active = false;
        var sound = LearningDataAssetRetriever.PictureToSound(picture);
        Layout.Button.Clicked += () => OnButtonClick(picture, sound);
        Flourish.Arrive(SceneObject, delay: SecondsBetweenArrivals * index);
    }

    public void OnButtonClick(object picture, object sound)
    {
        NewCoroutine(() => SayWord(sound));
        if (_isSpeechRecButton)
            Layout.RawImage.Texture = Scope.Assets.Get<Texture>(picture);
        Layout.TickImage.SceneObject.Active = IsCorrectButton;
        if (IsCorrectButton || AnyAnswerCounts)
            Flourish.Bounce(SceneObject);
    }

    protected override IEnumerator LoadInternalPost()
    {
        yield return LoadAsync<Texture>(QuestMarkTexKey);
    }

    private IEnumerator SayWord(object sound)
    {
        Layout.Button.Interactable = false;
        yield return FMODEvent.PlayOneShotWithAudioClip(Scope, Scope.Assets.Get<AudioClip>(sound)!);
        Layout.Button.Interactable = true;
        Clicked?.Invoke(this);
    }
}
