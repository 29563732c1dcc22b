using System;
using System.Numerics;
using Client.Layouts.Screens.BedroomCustomisation.BedroomCustomisationUI;
using GameEngine;
using Tech.Engine;

namespace Client.Screens.BedroomCustomisation;

/// <summary>The brush icons that mark the parts of the bedroom that can be decorated, and the button that closes the screen.</summary>
public sealed class BedroomCustomisationUI(Scope scope) : Physical(scope)
{
    private BedroomCustomisationUILayout _layout = null!;

    public event Action? OnDoneButtonClick;

    public override object PrefabKey => Assets.Screens.BedroomCustomisation.BedroomCustomisationUI;

    public override bool CanvasObject => true;

    public SceneObject DoneButton => _layout.DoneButtonButton.SceneObject;

    public SceneObject FindBrush(string name) => SceneObject.Require(name);

    /// <summary>Keeps one of the brush icons over a point of the room.</summary>
    public void PinBrush(string name, Vector3 point)
    {
        var brush = FindBrush(name).Transform;
        Tick += () => brush.LocalPosition = new Vector3(GameCanvas.WorldToCanvas(point), 0);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new BedroomCustomisationUILayout(SceneObject);
        _layout.DoneButtonButton.Clicked += () => OnDoneButtonClick?.Invoke();
    }
}
