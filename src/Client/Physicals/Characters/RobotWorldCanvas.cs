/*
 * Loads the normal face together with the canvas and shows it as the first picture, so the screen
 * has a face before other code changes it.
 */
using System.Collections;
using Client.Layouts.World.Physicals.Actors.Robot.RobotWorldCanvas;
using GameEngine;
using Tech.Engine;
using Faces = Client.Assets.Activities.RobotTalk.UI;

namespace Client.Physicals.Characters;

/// <summary>The canvas on the robot's screen, which shows a face or a picture.</summary>
public sealed class RobotWorldCanvas(Scope scope) : Physical(scope)
{
    public RobotWorldCanvasLayout Layout { get; private set; } = null!;

    public override object PrefabKey => Assets.World.Physicals.Actors_.Robot.RobotWorldCanvas;

    protected override IEnumerator LoadInternal()
    {
        yield return LoadAsync<Sprite>(Faces.NormalFace);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Layout = new RobotWorldCanvasLayout(SceneObject);
        // Relies on LoadInternal having loaded this key; an asset of another type would give a
        // null sprite.
        Layout.FaceImage.Sprite = Scope[Faces.NormalFace] as Sprite;
    }
}
