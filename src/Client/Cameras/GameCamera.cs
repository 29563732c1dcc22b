using System.Collections.Generic;
using System.Numerics;
using Client.Areas;
using Client.Cinecameras;
using Client.Dialogue;
using Client.EditorWorldData;
using Client.Enums;
using Client.Screens;
using GameEngine;
using Tech.Engine;
using Tech.Engine.Easing;
using Tech.Flow;

namespace Client.Physicals;

/// <summary>The camera of the world. It goes back to the current area's own shot whenever nobody wants to show something else.</summary>
public sealed class GameCamera : Service
{
    private readonly Transform _target;
    private RuntimeObjectCamera? _defaultCamera;
    private Cinecamera? _dialogVirtualCamera;

    /// <param name="targetTransform">Whom the cameras follow.</param>
    public GameCamera(Transform targetTransform)
    {
        Instance = this;
        VirtualCameraRender = GetMainCamera();
        DefaultCullingMask = VirtualCameraRender.LayerMask;
        var runtime = RuntimeInstance.Runtime!;
        CameraStack = new CameraStack(runtime, VirtualCameraRender);
        CameraStack.Deleted += static stack =>
        {
            if (CameraStack == stack)
                CameraStack = null;
        };
        Cinecamera = new Cinecamera(runtime, "Game Camera", VirtualCameraRender, LerpMode.Snap);
        _target = targetTransform;
        if (DialogueManager.Instance is { } dialogues)
        {
            dialogues.OnDialogueStarted += DialogueStarted;
            dialogues.OnDialogueFinished += DialogueFinished;
            Deleted += _ =>
            {
                dialogues.OnDialogueStarted -= DialogueStarted;
                dialogues.OnDialogueFinished -= DialogueFinished;
            };
        }

        if (AreaManager.Instance is { } areas)
        {
            areas.AreaEntered += EnteredArea;
            Deleted += _ => areas.AreaEntered -= EnteredArea;
        }
    }

    /// <summary>The youngest one.</summary>
    public static GameCamera? Instance { get; private set; }

    /// <summary>What draws the world.</summary>
    public static Camera VirtualCameraRender { get; private set; } = null!;

    /// <summary>From the feet of whom the cameras follow to where they look.</summary>
    [EditorField]
    public static Vector3 MountOffset { get; } = new(0, 0.8f, 0);

    /// <summary>The shot below all others.</summary>
    public static Cinecamera Cinecamera { get; private set; } = null!;

    /// <summary>Null once the runtime has ended.</summary>
    public static CameraStack? CameraStack { get; private set; }

    /// <summary>The layers that the render camera draws unless somebody changes them.</summary>
    public int DefaultCullingMask { get; }

    public Vector3 LookAtPosition => TargetPosition + MountOffset;

    public SceneObject SceneObject => Cinecamera.SceneObject;

    /// <summary>Where the current area wants the camera.</summary>
    public Vector3 ControllerPosition => Cinecamera.Controller?.GetPosition() ?? _defaultCamera!.Position;

    public RuntimeObjectCamera? DefaultCamera => _defaultCamera;

    public float NearClipPlane
    {
        get => VirtualCameraRender.NearPlane;
        set => Cinecamera.NearClipPlane = value;
    }

    public float FarClipPlane
    {
        get => VirtualCameraRender.FarPlane;
        set => Cinecamera.FarClipPlane = value;
    }

    internal Vector3 TargetPosition => _target.Position;

    public static Camera GetMainCamera() => SceneObject.FindActive("MainCamera")!.Get<Camera>()!;

    /// <summary>A shot that shows places on the ground, and gets there by moving, not by zooming. The caller deletes it.</summary>
    public static Cinegroup CreateCloseUpOfPositions(IEnumerable<Vector3> positions, float minDistance, LerpMode lerpMode)
    {
        var group = Cinegroup.Spawn(AreaManager.Instance!.Current!, positions, null, "Close Up", GroupCentre.Average, lerpMode);
        var framing = group.LookTransposer;
        group.Cinecamera.FieldOfView = framing.MinFieldOfView = framing.MaxFieldOfView = Instance!.DefaultCamera!.Fov;
        framing.MinDistance = minDistance;
        group.Cinecamera.VirtualCamera.PreviousStateIsValid = false;
        group.Cinecamera.VirtualCamera.UpdateState(Vector3.UnitY, 1000);
        return group;
    }

    /// <summary>A shot of the child; the caller deletes it.</summary>
    public static Cinegroup SetCameraCloseupWithPlayer(float minDistance, LerpMode lerpMode) =>
        CreateCloseUpOfPositions([GameWorldRuntime.Player.Position], minDistance, lerpMode);

    /// <summary>Changes where the camera goes back to, without moving it.</summary>
    public void SetDefaultCamera(RuntimeObjectCamera record) => _defaultCamera = record;

    /// <summary>Shows an area as it wants to be seen.</summary>
    public void EnteredArea(Area area)
    {
        SetDefaultCamera(area.DefaultCamera);
        RevertToDefaultCameraForArea(LerpMode.Snap);
    }

    public void RevertToDefaultCameraForArea(LerpMode lerpMode) => RevertToDefaultCameraForArea(
        lerpMode, Cinecamera.LerpDuration, Easings.Functions.QuadraticEaseInOut, Easings.Functions.QuadraticEaseInOut);

    public void RevertToDefaultCameraForArea(
        LerpMode lerpMode, float lerpDuration, Easings.Functions positionEasing, Easings.Functions rotationEasing) =>
        Cinecamera.SetCamera(_defaultCamera!, lerpMode, lerpDuration, null, positionEasing, rotationEasing);

    /// <param name="orthographic">Whether things far away look as large as near ones.</param>
    /// <param name="size">Half the visible height, in metres.</param>
    public void SetOrthographic(bool orthographic, float size)
    {
        Cinecamera.Orthographic = VirtualCameraRender.Orthographic = orthographic;
        Cinecamera.OrthographicSize = VirtualCameraRender.Size = size;
    }

    public void DialogueStarted(DialogueSequence dialogue)
    {
        if (AreaManager.Instance?.Current?.NPCManager.Get(dialogue.Owner) is { } npc)
            SetCameraCloseupWithNPC(npc);
    }

    public void DialogueFinished(DialogueSequence dialogue) => UnsetCameraCloseup();

    /// <summary>Cuts to the shot in which the child talks with an animal.</summary>
    public void SetCameraCloseupWithNPC(NPC npc)
    {
        if (npc.DialogueCamera.GetDialogueCamera() is not { } shot)
            return;
        UnsetCameraCloseup();
        _dialogVirtualCamera = new Cinecamera(npc.Actor.Scope, "Dialog Camera", shot, LerpMode.Snap);
    }

    public void UnsetCameraCloseup()
    {
        _dialogVirtualCamera?.Delete(LerpMode.Snap);
        _dialogVirtualCamera = null;
    }

    public void SetActive(bool active) => SceneObject.Active = active;
}
