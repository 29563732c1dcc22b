using System;
using System.Collections;
using System.Numerics;
using Client.Activities.Activities2D;
using Client.Layouts.Activities.Storybook.Misc.Button;
using Client.Learning;
using GameEngine;
using Tech.Engine;
using Tech.FMOD;

namespace Client.Activities.Storybook.Physicals;

/// <summary>One picture among the answers to a page's question. It says its word when it is tapped.</summary>
public sealed class Button(Scope scope) : Physical(scope)
{
    private const int MostInARow = 4;

    /// <summary>From middle to middle, in units of the page.</summary>
    private static readonly Vector2 Spacing = new(140, 150);

    private ButtonLayout _layout = null!;

    /// <summary>Raised when the word has been said.</summary>
    public event Action<Button>? Clicked;

    public override object PrefabKey => Assets.Activities.Storybook.Misc.Button;

    public override bool CanvasObject => true;

    public object Picture { get; private set; } = null!;

    public bool IsCorrectButton { get; private set; }

    internal ButtonLayout Layout => _layout;

    /// <summary>Where one of some buttons stands, from their common middle. Rows are as equal as can be.</summary>
    public static Vector2 PlaceOf(int index, int count)
    {
        var rows = (count + MostInARow - 1) / MostInARow;
        var perRow = (count + rows - 1) / rows;
        var (row, column) = Math.DivRem(index, perRow);
        var inThisRow = row == rows - 1 ? count - perRow * row : perRow;
        return Spacing * new Vector2(column - (inThisRow - 1) / 2f, (rows - 1) / 2f - row);
    }

    /// <summary>Makes a clone for a picture, which must be loaded with its sound.</summary>
    public Button Spawn(object picture, bool isCorrect)
    {
        var button = (Button)CloneInstantiate();
        button.Picture = picture;
        button.IsCorrectButton = isCorrect;
        button.SceneObjectName = picture + "_button";
        var layout = button._layout = new ButtonLayout(button.SceneObject);
        layout.RawImage.Texture = (Texture?)Scope[picture];
        layout.TickImage.SceneObject.Active = false;
        layout.Button.Clicked += () => button.NewCoroutine(button.Answer);
        return button;
    }

    private IEnumerator Answer()
    {
        _layout.TickImage.SceneObject.Active = IsCorrectButton;
        if (IsCorrectButton)
            Flourish.Bounce(SceneObject);
        else
            Flourish.Shake(SceneObject);
        _layout.Button.Interactable = false;
        yield return FMODEvent.PlayOneShotWithAudioClip(Scope, (AudioClip)Scope[LearningDataAssetRetriever.PictureToSound(Picture)]!);
        _layout.Button.Interactable = true;
        Clicked?.Invoke(this);
    }
}
