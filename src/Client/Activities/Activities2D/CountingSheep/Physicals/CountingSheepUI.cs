/*
 * Drives the overlay canvas of the counting game through a layout object that PostInstantiate
 * wraps around the prefab's scene object. SetTheme must come before SetUIStateAndTitle and
 * SetAnimalImageInWoWMoment, because both use the panel it creates. During a run the header is
 * visible and the panel hidden; at the end they swap. The replay button is controlled separately:
 * ShowPlayAgain displays it, its click is passed on as PlayAgainClicked, and FadePlayAgainButton
 * shrinks it.
 */
using System;
using System.Collections;
using System.Numerics;
using Client.Activities.Activities2D;
using Client.Activities.Activities2D.CountingSheep.Physicals;
using Client.Layouts.Activities.CountingSheep.Physicals.CountingSheepUI;
using Client.Layouts.Activities.CountingSheep.Physicals.Themes;
using GameEngine;
using Tech.Engine;
using Templates = Client.Assets.Activities.CountingSheep.Physicals;

namespace Client.Activities.CountingSheep;

/// <summary>The overlay of the counting game, with the question, the final picture and the button for another game.</summary>
public sealed class CountingSheepUI(Scope scope) : Physical2D(scope)
{
    private const float ButtonSecondsIn = 1;
    private const float ButtonSecondsOut = 0.5f;

    private CountingSheepUILayout _layout = null!;
    private SceneObject _winPanel = null!;

    public event Action? PlayAgainClicked;

    public override object PrefabKey => Templates.CountingSheepUI;

    public override bool CanvasObject => true;

    public override bool IgnoreLayerChange => true;

    /// <summary>Creates the theme's final picture, which is hidden at first.</summary>
    public void SetTheme(CountingTheme theme)
    {
        _winPanel = theme.Wow.Instantiate();
        _winPanel.Transform.SetParent(Transform, keepWorld: false);
        _winPanel.Active = false;
    }

    public void EnableHeader(bool enable) => _layout.Header.Active = enable;

    /// <summary>Shows the header with a title, or the final picture if the game is finished.</summary>
    public void SetUIStateAndTitle(string title, bool isFinished)
    {
        EnableHeader(!isFinished);
        _winPanel.Active = isFinished;
        if (isFinished)
            return;
        _layout.HeaderText.Text = title;
        Flourish.Bounce(_layout.Header);
    }

    public void SetAnimalImageInWoWMoment(Sprite sprite)
    {
        // Inactive images are included because the panel stays hidden until the game is finished,
        // so the sprite can be set beforehand.
        foreach (var image in new WowLayout(_winPanel).AnimalsRectTransform.SceneObject.GetBelow<UiImage>(inactiveToo: true))
            image.Sprite = sprite;
    }

    public void ShowPlayAgain(bool enable)
    {
        var button = _layout.PlayAgainSceneObject;
        button.Active = enable;
        if (!enable)
            return;
        // Puts the button after its siblings, so that none of them is drawn over it; its scale
        // then grows from zero over one second.
        button.Transform.MoveToLast();
        button.Transform.LocalScale = Vector3.Zero;
        Glidex.ScaleTo(button, Vector3.One, ButtonSecondsIn, Glidex.EaseType.linear);
    }

    public IEnumerator FadePlayAgainButton()
    {
        // Only the scale reaches zero here; the button stays active until ShowPlayAgain(false) is
        // called.
        yield return Glidex.ScaleTo(_layout.PlayAgainSceneObject, Vector3.Zero, ButtonSecondsOut, Glidex.EaseType.linear);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new CountingSheepUILayout(SceneObject);
        _layout.PlayAgainSceneObject.Active = false;
        _layout.PlayAgainButton.Clicked += () => PlayAgainClicked?.Invoke();
    }
}
