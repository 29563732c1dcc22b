using System.Numerics;
using Client.Layouts.World.Physicals.Actors.Robot.RobotButtons;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Physicals.Characters;

/// <summary>A flap at the side of the robot's head, with a lever behind it.</summary>
public sealed class RobotButtons(Scope scope) : Physical(scope)
{
    private const float FlapSeconds = 0.5f;

    private static readonly Quaternion RotationOnHead = Rotations.FromEuler(270, 90, 0);
    private static readonly Quaternion OpenFlap = Rotations.FromEuler(0, -140, 0);

    private Timer? _turn;

    public RobotButtonsLayout Layout => field ??= new RobotButtonsLayout(SceneObject);

    public override object PrefabKey => Assets.World.Physicals.Actors_.Robot.RobotButtons;

    public void EquipOn(Robot robot)
    {
        SetParentAndReset(robot.RobotLayout.HeadBoneTransform);
        LocalRotation = RotationOnHead;
        Layout.SliderSceneObject.Active = false;
    }

    /// <summary>Opens or closes the flap. The lever is visible unless the flap is closed.</summary>
    public void SetActivated(bool activated)
    {
        var flap = Layout.SliderFlapSceneObject.Transform;
        var from = flap.LocalRotation;
        var to = activated ? OpenFlap : Quaternion.Identity;
        Layout.SliderSceneObject.Active |= activated;
        _turn?.Delete();
        _turn = AnimateFor(FlapSeconds, share => flap.LocalRotation = Quaternion.Slerp(from, to, share));
        _turn.Elapsed += () => Layout.SliderSceneObject.Active = activated;
    }
}
