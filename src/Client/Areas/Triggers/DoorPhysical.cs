using System.Collections;
using System.Numerics;
using Client.Assets.Common;
using Client.EditorWorldData;
using Client.Screens;
using GameEngine;
using Tech.Engine;
using Tech.FMOD;
using WorldSounds = Client.FMOD.Banks.World.sfx.World._Misc_;

namespace Client.Areas.Triggers;

/// <summary>The door of a doorway, which opens automatically when the player or a classmate comes near.</summary>
public sealed class DoorPhysical(Scope scope, RuntimeObjectTriggerDoorWay data) : Physical(scope)
{
    /// <summary>In seconds.</summary>
    public const float DoorOpenDuration = 0.5f;

    /// <summary>In metres.</summary>
    public const float DistanceToOpen = 1;

    /// <summary>The angle by which a door opens for somebody who walks through, in degrees.</summary>
    public const float AutomaticOpenAngle = -90;

    private const float PauseSeconds = 0.5f;

    private readonly Vector3 _initialRotation = Rotations.ToEuler(data.DoorTransform!.Rotation);
    private FMODEvent _openSound = null!;
    private FMODEvent _closeSound = null!;

    /// <summary>The turn by which a door opens if no custom angle is given, in degrees. Not used at present, because all callers give one.</summary>
    public static Vector3 DoorOpenRotationOffset => new(0, 20, 0);

    /// <summary>Whether doors do not open and close automatically.</summary>
    public static bool AutomateDoorDisabled { get; set; }

    public RuntimeObjectTriggerDoorWay Data { get; } = data;

    public DoorType Type => Data.DoorType;

    /// <summary>Whether the door leads nowhere, and therefore never opens by itself.</summary>
    public bool IsLocked => Data.TargetArea == AreaNames.Undefined || string.IsNullOrEmpty(Data.TargetTriggerName);

    public override object PrefabKey => Type == DoorType.TinyDoor ? Doors.TinyDoor : Doors.GenericDoor;

    public IEnumerator OpenTheDoorFunc(float customOpenAngle = 0)
    {
        _openSound.Play();
        Rotation = Rotations.FromEuler(_initialRotation);
        yield return SwingTo(OpenRotation(customOpenAngle));
    }

    /// <summary>A routine that first puts the door into its open position at once, and then swings it shut.</summary>
    public IEnumerator CloseTheDoorFunc(float customOpenAngle = 0)
    {
        _closeSound.Play();
        KeepDoorOpen(customOpenAngle);
        if (SceneObject.Exists())
            yield return SwingTo(_initialRotation);
    }

    /// <summary>Puts the door into its open position at once. Nothing keeps it there.</summary>
    public void KeepDoorOpen(float customOpenAngle = 0)
    {
        if (SceneObject.Exists())
            Rotation = Rotations.FromEuler(OpenRotation(customOpenAngle));
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _openSound = new FMODEvent(WorldSounds.sfx_DoorOpen, Scope, fadeOutOnStop: true, transform: Transform);
        _closeSound = new FMODEvent(WorldSounds.sfx_DoorClosed, Scope, fadeOutOnStop: true, transform: Transform);
        if (!IsLocked)
            NewCoroutine(Automate);
    }

    private Vector3 OpenRotation(float angle) => _initialRotation + (angle == 0 ? DoorOpenRotationOffset : new Vector3(0, angle, 0));

    private GlidexTransient SwingTo(Vector3 angles) => Glidex.RotateTo(SceneObject, angles, DoorOpenDuration, Glidex.EaseType.linear);

    private IEnumerator Automate()
    {
        var isOpen = false;
        while (true)
        {
            yield return null;
            // Doors of an area that is loaded but not shown would be heard in the current one.
            if (AutomateDoorDisabled || AreaManager.Instance?.Current is not { } area || area != Scope || IsSomebodyNear(area) == isOpen)
                continue;
            isOpen = !isOpen;
            yield return isOpen ? OpenTheDoorFunc(AutomaticOpenAngle) : CloseTheDoorFunc(AutomaticOpenAngle);
            yield return PauseSeconds;
        }
    }

    private bool IsSomebodyNear(Area area)
    {
        foreach (var student in area.StudentManager.AllStudents)
        {
            if (student.IsActive && IsNear(student))
                return true;
        }

        return GameWorldRuntime.PlayerOrNull is { IsInstatiated: true } player && IsNear(player);
    }

    private bool IsNear(Physical somebody) => somebody.Position.Distance2D(Position) <= DistanceToOpen;
}
