/*
 * Extends the dummy model with a canvas that is loaded along with it and then hung on its head
 * bone with a fixed text.
 */
using System.Collections;
using Client.Assets.World.Physicals;
using Client.Layouts.World.Physicals.Actors.Robot;
using Client.Physicals.Characters;
using Tech.Engine;

/// <summary>The model of the robot for the intro, with the screen on its head.</summary>
public sealed class DummyRobot(Scope scope) : DummyNPC(Actors.Robot, scope)
{
    private RobotWorldCanvas _robotWorldCanvas = null!;

    public RobotLayout RobotLayout { get; private set; } = null!;

    protected override IEnumerator LoadInternal()
    {
        _robotWorldCanvas = SetDependant(new RobotWorldCanvas(Scope));
        return _robotWorldCanvas.Load();
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        RobotLayout = new RobotLayout(SceneObject);
        // The order matters: the layout above provides the head bone, and the canvas must be
        // instantiated before it can be given a parent and a text.
        _robotWorldCanvas.Instantiate();
        _robotWorldCanvas.SetParent(RobotLayout.HeadBoneTransform.SceneObject, worldPositionStays: false);
        _robotWorldCanvas.Layout.PromptText.Text = "Mmm... pi";
    }
}
