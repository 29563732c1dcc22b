using System;
using System.Numerics;
using Client.Layouts.Screens.BedroomCustomisation.BedroomCustomisationUI;
using Tech.Engine;

namespace Client.Screens.BedroomCustomisation;

/// <summary>The brushes that show what can be painted, and the button that ends the painting.</summary>
public sealed class BedroomCustomisationUI(Scope scope) : Physical(scope)
{
    public event Action? OnDoneButtonClick;

    public override object PrefabKey => Assets.Screens.BedroomCustomisation.BedroomCustomisationUI;

    public override bool CanvasObject => true;

    /// <summary>Keeps one of the brushes over a point of the room.</summary>
    public void PinBrush(string name, Vector3 point)
    {
        var brush = SceneObject.Find(name)!.Transform;
        Tick += () => brush.LocalPosition = new Vector3(GameCanvas.WorldToCanvas(point), 0);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        new BedroomCustomisationUILayout(SceneObject).DoneButtonButton.Clicked += () => OnDoneButtonClick?.Invoke();
    }
}
