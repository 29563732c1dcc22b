using System;
using Client.Physicals;
using Client.Physicals.Characters;
using Client.UIs;
using GameEngine;
using Tech.Engine;

namespace Client.Activities.RobotTalk;

/// <summary>Lets the player set a pitch with the lever of the <see cref="RobotButtons"/>. Robot talk keeps the lever hidden.</summary>
public sealed class RobotBody(Scope scope)
{
    /// <summary>The distance that the lever can move up or down from its middle, in metres.</summary>
    private const float TravelMetres = 0.1f;

    /// <summary>The distance from the middle level within which the pitch stays normal.</summary>
    private const float DeadZone = 0.15f;

    private Robot _robot = null!;
    private RobotButtons? _buttons;
    private float _middle;
    private bool _isDragging;

    /// <summary>The scope of the robot. Not used at present.</summary>
    public Scope Scope { get; } = scope;

    /// <summary>The factor that the player has chosen. Not used at present.</summary>
    public float Pitch { get; private set; } = 1;

    /// <summary>The pitch factor for a position of the lever.</summary>
    /// <param name="level">From 0 at the bottom of the lever to 1 at its top.</param>
    public static float PitchAt(float level) => float.Lerp(
        1,
        level < 0.5f ? RobotTalkActivitySettings.MinPitch : RobotTalkActivitySettings.MaxPitch,
        Math.Clamp((Math.Abs(level - 0.5f) - DeadZone) / (0.5f - DeadZone), 0, 1));

    /// <summary>Called by the robot when its scene object exists.</summary>
    public void PostInstantiate(Robot robot) => _robot = robot;

    public void StartActivity(RobotButtons buttons)
    {
        _buttons = buttons;
        buttons.EquipOn(_robot);
        _middle = buttons.Layout.SliderSceneObject.Transform.Position.Y;
    }

    public void EndActivity()
    {
        DisplayPitchLever(false);
        _buttons = null;
    }

    public void DisplayPitchLever(bool display)
    {
        if (_buttons is { IsDeleted: false })
            _buttons.SetActivated(display);
    }

    /// <summary>Lets the pointer drag the lever.</summary>
    public void HandleInput()
    {
        if (_buttons is not { IsDeleted: false, Layout.SliderSceneObject: { Active: true } knob })
            return;
        if (!DialogueHud.HasControlOfMouse && VelmontInput.GetMouseButtonDown(0))
            _isDragging = HeightUnderPointer(knob) != null;
        _isDragging &= !VelmontInput.GetMouseButtonUp(0);
        if (!_isDragging || HeightUnderPointer(knob) is not { } touched)
            return;

        var height = Math.Clamp(touched, _middle - TravelMetres, _middle + TravelMetres);
        knob.Transform.Position = knob.Transform.Position with { Y = height };
        Pitch = PitchAt(0.5f + (height - _middle) / (2 * TravelMetres));
    }

    /// <summary>The height at which the pointer touches the lever's knob; null if it does not.</summary>
    private static float? HeightUnderPointer(SceneObject knob)
    {
        foreach (var hit in Physics.RayCastAll(GameCamera.GetMainCamera().RayThrough(VelmontInput.mousePosition)))
        {
            if (hit.Collider.SceneObject == knob)
                return hit.Point.Y;
        }

        return null;
    }
}
