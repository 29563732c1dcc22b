using System.Collections;
using Client.Activities.DigitalActivities.Common.UIs;
using Client.Layouts.Activities.CountingSheep.Physicals.CountingSheepUI;
using Client.Layouts.Activities.CountingSheep.Physicals.Themes;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Templates = Client.Assets.Activities.CountingSheep.Physicals;

namespace Client.Activities.Activities2D.CountingSheep.Physicals;

/// <summary>The question above the field, the picture of the win, and the button for another game.</summary>
public sealed class CountingSheepUI(Scope scope, CountingTheme theme) : CanvasPiece(scope, Templates.CountingSheepUI)
{
    private CountingSheepUILayout _layout = null!;
    private Future<ObjectTemplate> _winTemplate = null!;
    private SceneObject _win = null!;
    private Transient? _playAgain;

    public void ShowHeader(string title)
    {
        _layout.Header.Active = true;
        _win.Active = false;
        _layout.HeaderText.Text = title;
        Flourish.Bounce(_layout.Header);
    }

    public void ShowWin(Sprite animal)
    {
        _layout.Header.Active = false;
        _win.Active = true;
        foreach (var image in new WowLayout(_win).AnimalsRectTransform.SceneObject.GetBelow<UiImage>(inactiveToo: true))
            image.Sprite = animal;
    }

    /// <summary>Shows the button until it is pressed.</summary>
    public IEnumerator OfferPlayAgain()
    {
        _layout.PlayAgainSceneObject.Transform.MoveToLast();
        _layout.PlayAgainSceneObject.Active = true;
        yield return _playAgain = NewTransient();
        _layout.PlayAgainSceneObject.Active = false;
    }

    protected override IEnumerator LoadInternal()
    {
        yield return _winTemplate = LoadAsync<ObjectTemplate>(theme.Wow);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new CountingSheepUILayout(SceneObject);
        _layout.PlayAgainButton.Clicked += () => _playAgain?.Delete();
        _win = _winTemplate.Value.Instantiate();
        _win.Transform.SetParent(Transform, keepWorld: false);
        _win.Active = false;
    }
}
