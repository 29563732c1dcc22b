using System;
using System.Numerics;
using Client.Layouts.Screens.BedroomCustomisation.BedroomCustomisationUI;
using Tech.Engine;

namespace Client.Screens.BedroomCustomisation;

/// <summary>The brush icons that mark the parts of the bedroom that can be decorated, and the button that closes the screen.</summary>
public sealed class BedroomCustomisationUI(Scope scope) : Physical(scope)
{
    public event Action? OnDoneButtonClick;

    public override object PrefabKey => Assets.Screens.BedroomCustomisation.BedroomCustomisationUI;

    public override bool CanvasObject => true;

    /// <summary>Keeps one of the brush icons over a point of the room.</summary>
    public void PinBrush(string name, Vector3 point)
    {
        var brush = SceneObject.Require(name).Transform;
        Tick += () => brush.LocalPosition = new Vector3(GameCanvas.WorldToCanvas(point), 0);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        new BedroomCustomisationUILayout(SceneObject).DoneButtonButton.Clicked += () => OnDoneButtonClick?.Invoke();
    }
}
